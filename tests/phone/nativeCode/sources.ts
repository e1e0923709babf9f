import { execFile } from 'node:child_process';
import { existsSync, readFileSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import { promisify } from 'node:util';

import type { SystemName } from '../system/types';

/** Folders with nothing of the app's: tests, build results, and descriptions of modules that may not exist. */
const notOfTheApp =
  /^(build|test|androidTest|Tests|node_modules|local-maven-repo|FBReactNativeSpec)$/;

/** The texts of the files in a folder, at any depth. */
export function* textsIn(folder: string, files: RegExp): Generator<[name: string, text: string]> {
  if (!existsSync(folder)) return;
  for (const entry of readdirSync(folder, { withFileTypes: true })) {
    const path = join(folder, entry.name);
    if (entry.isFile() && files.test(entry.name)) yield [entry.name, readFileSync(path, 'utf8')];
    if (entry.isDirectory() && !notOfTheApp.test(entry.name)) yield* textsIn(path, files);
  }
}

export function* nativeTextsIn(folder: string): Generator<string> {
  for (const [, text] of textsIn(folder, /\.(java|kt|h|mm?|swift)$/)) yield text;
}

/** What the pattern's group has found, at each place. */
export const all = (text: string, pattern: RegExp): string[] =>
  [...text.matchAll(pattern)].map(([, found]) => found!);

/** Asks the program that builds ask, too, for the packages to link. */
export async function autolinking(question: string, system: SystemName): Promise<any> {
  const command = join('node_modules', '.bin', 'expo-modules-autolinking');
  const { stdout } = await promisify(execFile)(command, [question, '-p', system, '--json']);
  return JSON.parse(stdout);
}
