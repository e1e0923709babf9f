/*
 * Finds a system's packages through autolinking and searches their native source with regular
 * expressions, without compiling it. A file counts once it yields a module name and mentions
 * ModuleDefinition; its members and views are then stored under that name.
 */
import type { NativeCode, SystemName } from '../system/types';
import { all, autolinking, nativeTextsIn } from './sources';

type Toolkit = Pick<NativeCode, 'toolkitModules' | 'toolkitViews'>;

/** The toolkit's modules say in their own code what they are called and what they have. */
export async function readToolkit(system: SystemName): Promise<Toolkit> {
  const toolkitModules: NativeCode['toolkitModules'] = {};
  const toolkitViews: NativeCode['toolkitViews'] = {};
  const packages: any[] = (await autolinking('resolve', system)).modules;
  const folders = packages.flatMap(({ projects = [], pods = [] }) => [
    ...projects.map(({ sourceDir }: any) => sourceDir),
    ...pods.map(({ podspecDir }: any) => podspecDir),
  ]);
  for (const folder of new Set<string>(folders)) {
    // Kept as a list because the texts are gone through twice, first for constants and then for
    // modules.
    const texts = [...nativeTextsIn(folder)];
    // Some names are constants, which can be in another file than the module's own.
    const constants = texts.flatMap((text) => all(text, /"(\w+)"(?: to |: )/g));
    for (const text of texts) {
      const [, literal, constant] = /\bName\((?:"(\w+)"|(\w+))\)/.exec(text) ?? [];
      // With Name(TAG), the name comes from a line such as TAG = "Sample" in the same text.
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
        // In a module Sample, View("Map") becomes Sample_Map. A first view without a name becomes
        // Sample, since index 0 turns into undefined, and a second one Sample_1.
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
