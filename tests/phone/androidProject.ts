import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { copyProject, runToolkit } from './configure';

let generated: Promise<string> | undefined;

/** The text of a file of the Android project that a build generates. */
export async function androidFile(path: string): Promise<string> {
  return readFileSync(join(await (generated ??= generate()), 'android', path), 'utf8');
}

async function generate(): Promise<string> {
  const place = copyProject();
  await runToolkit(['prebuild', '--no-install', '--platform', 'android'], {}, place);
  return place;
}
