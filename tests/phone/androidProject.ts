import { copyFileSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { after } from 'node:test';

import { runToolkit } from './configure';

/** The toolkit may write into these, so it gets copies. */
const files = ['app.config.ts', 'package.json', 'react-native.config.js'];
const folders = ['assets', 'node_modules', 'src'];

/** Outside of the repository, where the next build would take the project as it is. */
const place = mkdtempSync(join(tmpdir(), 'norvanta-'));
after(() => rmSync(place, { recursive: true }));

let generated: Promise<unknown> | undefined;

/** The text of a file of the Android project that a build generates. */
export async function androidFile(path: string): Promise<string> {
  await (generated ??= generate());
  return readFileSync(join(place, 'android', path), 'utf8');
}

function generate() {
  for (const file of files) copyFileSync(file, join(place, file));
  for (const folder of folders) symlinkSync(resolve(folder), join(place, folder));
  return runToolkit(['prebuild', '--no-install', '--platform', 'android'], {}, place);
}
