import type { HookCompiler } from '../commerce/types';
import type { CompiledHooks, HookTemplate, RawHooks } from '../documents';

/** The hooks of those names and what every screen has, compiled; a name without a template is left out. */
export function importHooks(
  { hooks, everywhere = [] }: RawHooks,
  names: string[],
  compile: HookCompiler,
): CompiledHooks {
  const templates = [...everywhere, ...names].flatMap(
    (name) => hooks.find((template) => template.name === name) ?? [],
  );
  return computeHooks(templates, compile);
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
