import { readFileSync } from 'node:fs';
import { basename, join } from 'node:path';

import type { NativeCode, SystemName } from '../system/types';
import { all, autolinking, nativeTextsIn, textsIn } from './sources';

const reactNative = join('node_modules', 'react-native');
const folders = {
  android: { package: ['android'], reactNative: ['ReactAndroid/src/main/java'] },
  ios: { package: ['ios', 'apple'], reactNative: ['React', 'Libraries', 'ReactApple'] },
};

/** The modules that every build has, written for all systems. Some more come with flags that nobody sets. */
function defaultModules(): string[] {
  const place = 'ReactCommon/react/nativemodule/defaults/DefaultTurboModules.cpp';
  return all(readFileSync(join(reactNative, place), 'utf8'), /^ {2}if \(name == (\w+)::/gm);
}

/**
 * Native code names the description of the module that it implements. Some of React Native's own has the description's
 * name itself.
 */
const implementation =
  /(?:@implementation RCT(?=Native)|\b(?=Native\w+?Spec))(Native\w+?)(?:Spec(?:JSI|Base)?)?\b/g;
/** The names of views in packages and in React Native begin with one of these. */
const viewNames = /\b((?:RN|RCT|Android)\w+)/g;

/**
 * What a package's native code has. Each of its modules has a description, from which the build makes what the
 * native code then implements; a system whose code never names it lacks the module.
 */
function readPackage(root: string, places: string[], implemented: string[] = []) {
  const names = new Set(implemented);
  const views = new Set<string>();
  for (const place of places) {
    for (const text of nativeTextsIn(join(root, place))) {
      for (const name of all(text, implementation)) names.add(name);
      for (const name of all(text, viewNames)) views.add(name);
    }
  }
  const modules: NativeCode['modules'] = {};
  for (const [file, text] of textsIn(join(root, 'src'), /^Native\w+\.[jt]s$/)) {
    const [name] = all(text, /TurboModuleRegistry\.get\w*(?:<\w+>)?\(\s*['"](\w+)['"]/g);
    const description = /interface Spec extends TurboModule \{(?:\}|([^]*?)\n\})/.exec(text);
    if (!name || !description || !names.has(basename(file).replace(/\..*/, ''))) continue;
    modules[name] = all(description[1] ?? '', /^ {2}(?:\+|readonly )?(\w+)\??\s*[:(]/gm);
  }
  return { modules, views };
}

/** The native code of React Native and of the packages that are linked for a system. */
export async function readPackages(
  system: SystemName,
): Promise<Pick<NativeCode, 'modules' | 'views'>> {
  const { dependencies } = await autolinking('react-native-config', system);
  const roots = Object.values<{ root: string }>(dependencies).map(({ root }) => root);
  const packages = [
    readPackage(reactNative, folders[system].reactNative, defaultModules()),
    ...roots.map((root) => readPackage(root, folders[system].package)),
  ];
  return {
    modules: Object.assign({}, ...packages.map(({ modules }) => modules)),
    // Texts within texts are drawn by code for all systems, which has another name for them.
    views: ['RCTVirtualText', ...packages.flatMap(({ views }) => [...views])],
  };
}
