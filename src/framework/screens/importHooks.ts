import type { HookCompiler } from '../commerce/types';
import type { CompiledHooks, HookTemplate, RawHooks } from '../documents';

/** The hooks of those names and what every screen has, compiled; a name without a template is left out. */
export function importHooks(
  { hooks, everywhere = [] }: RawHooks,
  names: string[],
  compile: HookCompiler,
): CompiledHooks {
  const wanted = new Set([...everywhere, ...names]);
  const templates = hooks.filter(({ name }) => wanted.has(name));
  const imported = computeHooks(templates, compile);
  return __DEV__ ? tellMissing(imported) : imported;
}

/** Names a hook in the console that a component asks for and the screen's block doesn't import. */
function tellMissing(hooks: CompiledHooks): CompiledHooks {
  const told = new Set<unknown>();
  return new Proxy(hooks, {
    get(imported, name, receiver) {
      if (!(name in imported) && String(name).startsWith('use') && !told.has(name)) {
        told.add(name);
        console.error(`The screen's block doesn't import the hook "${String(name)}"`);
      }
      return Reflect.get(imported, name, receiver);
    },
  });
}

/** One hook for each template name; of several templates with one name the first counts. */
export function computeHooks(
  templates: HookTemplate[] | undefined,
  compile: HookCompiler,
): CompiledHooks {
  const hooks: CompiledHooks = {};
  for (const template of templates ?? []) hooks[template.name] ??= compile(template);
  return hooks;
}
