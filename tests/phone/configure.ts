import { execFile } from 'node:child_process';
import { join } from 'node:path';
import { promisify } from 'node:util';

/** What the toolkit knows of the app, in a build with these variables. */
export async function configure(variables: Record<string, string> = {}): Promise<any> {
  const { stdout } = await promisify(execFile)(
    join('node_modules', '.bin', 'expo'),
    ['config', '--type', 'introspect', '--json'],
    { env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...variables } },
  );
  return JSON.parse(stdout);
}
