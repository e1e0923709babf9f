import { execFile } from 'node:child_process';
import { existsSync, readFileSync, readdirSync } from 'node:fs';
import { basename, join } from 'node:path';
import { promisify } from 'node:util';

import type { NativeCode, SystemName } from './system/types';

const notOfTheApp =
  /^(build|test|androidTest|Tests|node_modules|local-maven-repo|FBReactNativeSpec)$/;

/** The texts of the files in a folder, at any depth. */
function* textsIn(folder: string, files: RegExp): Generator<[name: string, text: string]> {
  if (!existsSync(folder)) return;
  for (const entry of readdirSync(folder, { withFileTypes: true })) {
    const path = join(folder, entry.name);
    if (entry.isDirectory() && !notOfTheApp.test(entry.name)) yield* textsIn(path, files);
    else if (entry.isFile() && files.test(entry.name))
      yield [entry.name, readFileSync(path, 'utf8')];
  }
}

const all = (text: string, pattern: RegExp) =>
  [...text.matchAll(pattern)].map(([, found]) => found!);

async function autolinking(question: string, system: SystemName) {
  const command = join('node_modules', '.bin', 'expo-modules-autolinking');
  const { stdout } = await promisify(execFile)(command, [question, '-p', system, '--json']);
  return JSON.parse(stdout);
}

const nativeFiles = /\.(java|kt|h|mm?|swift)$/;
const reactNative = join('node_modules', 'react-native');
const nativeFolders = {
  android: { package: ['android'], reactNative: ['ReactAndroid/src/main/java'] },
  ios: { package: ['ios', 'apple'], reactNative: ['React', 'Libraries', 'ReactApple'] },
};

/** What every build has that is written for all systems. Some more come with flags that nobody sets. */
function defaultModules(): string[] {
  const place = 'ReactCommon/react/nativemodule/defaults/DefaultTurboModules.cpp';
  return all(readFileSync(join(reactNative, place), 'utf8'), /^ {2}if \(name == (\w+)::/gm);
}

/** Code names the description that it fulfils; some of React Native's is called like it. */
const implementation =
  /(?:@implementation RCT(?=Native)|\b(?=Native\w+?Spec))(Native\w+?)(?:Spec(?:JSI|Base)?)?\b/g;

/**
 * The modules of a package: each has a description of its members, from which the build makes what the native
 * code then implements. A system whose code never names it lacks the module.
 */
function describedModules(root: string, folders: string[], implemented: string[] = []) {
  const named = new Set(implemented);
  for (const folder of folders) {
    for (const [, text] of textsIn(join(root, folder), nativeFiles)) {
      for (const name of all(text, implementation)) named.add(name);
    }
  }
  const modules: Record<string, string[]> = {};
  for (const [file, text] of textsIn(join(root, 'src'), /^Native\w+\.[jt]s$/)) {
    const name = /TurboModuleRegistry\.get(?:Enforcing)?(?:<\w+>)?\(\s*['"](\w+)['"]/.exec(
      text,
    )?.[1];
    const members = /interface Spec extends TurboModule \{([^]*?)\}\n/.exec(text)?.[1];
    if (!name || members === undefined || !named.has(basename(file).replace(/\..*/, ''))) continue;
    modules[name] = all(members, /^ {2}(?:\+|readonly )?(\w+)\??\s*[:(]/gm);
  }
  return modules;
}

async function linkedModules(system: SystemName): Promise<NativeCode['modules']> {
  const folders = nativeFolders[system];
  const { dependencies } = await autolinking('react-native-config', system);
  const roots = Object.values<{ root: string }>(dependencies).map(({ root }) => root);
  return Object.assign(
    describedModules(reactNative, folders.reactNative, defaultModules()),
    ...roots.map((root) => describedModules(root, folders.package)),
  );
}

/** The toolkit's modules say in their own code what they are called and what they have. */
async function readToolkit(system: SystemName): Promise<Omit<NativeCode, 'modules'>> {
  const toolkitModules: NativeCode['toolkitModules'] = {};
  const toolkitViews: NativeCode['toolkitViews'] = {};
  const packages: any[] = (await autolinking('resolve', system)).modules;
  const folders = packages.flatMap(({ projects = [], pods = [] }) => [
    ...projects.map(({ sourceDir }: any) => sourceDir),
    ...pods.map(({ podspecDir }: any) => podspecDir),
  ]);
  for (const folder of new Set<string>(folders)) {
    const texts = [...textsIn(folder, nativeFiles)].map(([, text]) => text);
    // Some are gathered in another file than the module's own.
    const constants = texts.flatMap((text) => all(text, /"(\w+)"(?: to |: )/g));
    for (const text of texts) {
      const [, literal, constant] = /\bName\((?:"(\w+)"|(\w+))\)/.exec(text) ?? [];
      const [name] = literal
        ? [literal]
        : all(text, new RegExp(`\\b${constant}(?:: String)? = "(\\w+)"`, 'g'));
      if (!name || !text.includes('ModuleDefinition')) continue;
      const member =
        /\b(?:AsyncFunction|Function|Constant|Property)(?:WithoutArgs|<[^>]*>)?\(\s*"(\w+)"/g;
      const classes = all(text, /\bClass\("?(\w+)/g);
      const gathered = /\bConstants\b/.test(text) ? constants : [];
      toolkitModules[name] = [...new Set([...all(text, member), ...classes, ...gathered])];
      const [, ...views] = text.split(/\n\s*(?=View\()/);
      for (const [index, view] of views.entries()) {
        const own = /^View\("(\w+)"/.exec(view)?.[1] ?? (index || undefined);
        const events = /\bEvents\(([^)]*)\)/.exec(view)?.[1] ?? '';
        toolkitViews[own ? `${name}_${own}` : name] = {
          props: all(view, /\b(?:Prop|PropGroup)\(\s*"(\w+)"/g),
          events: all(events, /\b(on[A-Z]\w*)/g),
        };
      }
    }
  }
  return { toolkitModules, toolkitViews };
}

/** What of native code a build of the app for this system has, read from the code itself. */
export async function readNativeCode(system: SystemName): Promise<NativeCode> {
  const [modules, toolkit] = await Promise.all([linkedModules(system), readToolkit(system)]);
  return { modules, ...toolkit };
}
