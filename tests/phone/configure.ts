import { execFile } from 'node:child_process';
import { resolve } from 'node:path';
import { promisify } from 'node:util';

/** Runs a command of the toolkit's in a build with these variables, and gives what it prints. */
export async function runToolkit(args: string[], variables: Record<string, string>, cwd = '.') {
  const { stdout } = await promisify(execFile)(resolve('node_modules', '.bin', 'expo'), args, {
    cwd,
    env: { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...variables },
  });
  return stdout;
}

/** What the toolkit knows of the app, in a build with these variables. */
export const configure = async (variables: Record<string, string> = {}): Promise<any> =>
  JSON.parse(await runToolkit(['config', '--type', 'introspect', '--json'], variables));
