import { execFile } from 'node:child_process';
import { copyFileSync, mkdtempSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { promisify } from 'node:util';

/** The toolkit may write into these, so it gets copies. */
const files = ['app.config.ts', 'package.json', 'react-native.config.js'];
const folders = ['assets', 'node_modules', 'src'];

/**
 * A folder outside of the repository with what the toolkit reads of the app, but for the native projects of earlier
 * builds: it would take these as they are.
 */
export function copyProject(): string {
  const place = mkdtempSync(join(tmpdir(), 'norvanta-'));
  process.on('exit', () => rmSync(place, { recursive: true }));
  for (const file of files) copyFileSync(file, join(place, file));
  for (const folder of folders) symlinkSync(resolve(folder), join(place, folder));
  return place;
}

/** Runs a command of the toolkit's in a build with these variables, and gives what it prints. */
export async function runToolkit(args: string[], variables: Record<string, string>, cwd: string) {
  const { stdout } = await promisify(execFile)(resolve('node_modules', '.bin', 'expo'), args, {
    cwd,
    env: { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...variables },
  });
  return stdout;
}

let project: string | undefined;

/** What the toolkit knows of the app, in a build with these variables. */
export const configure = async (variables: Record<string, string> = {}): Promise<any> => {
  project ??= copyProject();
  return JSON.parse(
    await runToolkit(['config', '--type', 'introspect', '--json'], variables, project),
  );
};
