/*
 * Turns hook templates into callable hooks, each compiled once per template object. A call fetches
 * first, then runs the middlewares on the results, and gives null when either throws.
 */
import type { HookCompiler, MutationTools } from '../commerce/types';
import type { HookResult, HookTemplate, OmniHook } from '../documents';
import { runMiddlewares } from './runMiddlewares';

export function createCompiler(tools: MutationTools): HookCompiler {
  const compiled = new WeakMap<HookTemplate, OmniHook>();
  return (template) => {
    const omniHook = compiled.get(template) ?? compile(template, tools);
    compiled.set(template, omniHook);
    return omniHook;
  };
}

function compile(template: HookTemplate, { fetch, utils }: MutationTools): OmniHook {
  const middlewareResults: HookResult = {};
  return async (input = {}) => {
    try {
      const { hooks } = input;
      // Taken out of the caller's own record before the fetch, which gets the same record; the
      // middlewares receive the hooks separately.
      delete input.hooks;
      const results: HookResult = await fetch({ input, template });
      await runMiddlewares(template, { input, hooks, utils, results, middlewareResults });
      return results;
    } catch (error: any) {
      console.error('Error Execution Middleware', template.name, error?.message);
      return null;
    }
  };
}
