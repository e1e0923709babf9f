import { execFile } from 'node:child_process';
import { copyFileSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { after } from 'node:test';
import { promisify } from 'node:util';

/** The toolkit may write into these, so it gets copies. */
const files = ['app.config.ts', 'package.json', 'react-native.config.js'];
const folders = ['assets', 'node_modules', 'src'];

/** Outside of the repository, where the next build would take the project as it is. */
const place = mkdtempSync(join(tmpdir(), 'norvanta-'));
after(() => rmSync(place, { recursive: true }));

const projects = new Map<string, Promise<string>>();

/** The text of a file of the Android project that a build with these settings generates. */
export async function androidFile(path: string, settings: Record<string, string> = {}) {
  const build = JSON.stringify(settings);
  if (!projects.has(build)) projects.set(build, generate(settings));
  return readFileSync(join(await projects.get(build)!, 'android', path), 'utf8');
}

async function generate(settings: Record<string, string>) {
  const project = mkdtempSync(join(place, 'build-'));
  for (const file of files) copyFileSync(file, join(project, file));
  for (const folder of folders) symlinkSync(resolve(folder), join(project, folder));
  await promisify(execFile)(
    resolve('node_modules', '.bin', 'expo'),
    ['prebuild', '--no-install', '--platform', 'android'],
    {
      cwd: project,
      env: { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...settings },
    },
  );
  return project;
}
