import type { HookCommons } from '../commerce/types';
import type { CompiledHooks, HookResult, HookTemplate, JsonRecord } from '../documents';
import { passFailure } from '../requests/askHook';
import { mergeRecords, resolveParams, withResult } from './resolveParams';

interface MiddlewareRun {
  input: JsonRecord;
  /** The caller's hooks; a middleware that names one of them runs it. */
  hooks?: CompiledHooks;
  utils: HookCommons;
  /** What the chain gave. */
  results: HookResult;
  /** What earlier middlewares gave; each one's result is added. */
  middlewareResults: HookResult;
}

export async function runMiddlewares(
  { name, requires, businessLogic }: HookTemplate,
  { input, hooks, utils, results, middlewareResults }: MiddlewareRun,
): Promise<void> {
  // All are looked up before the first one runs: a missing one must not leave the work half done.
  const middlewares = (businessLogic?.middlewares ?? []).map((step) => {
    const hook = hooks?.[step.name];
    if (hook) {
      const run = async (params: unknown[]) => {
        const outcome = await hook({ ...mergeRecords(params), hooks });
        passFailure(outcome, results);
        return outcome;
      };
      return { step, run };
    }
    const group = utils[step.name];
    if (!group) throw new Error(`No hook or group "${step.name}"`);
    return { step, run: (params: unknown[]) => group[step.function!](...params) };
  });

  const isUnanswered = requires && results[name] === undefined;
  for (const { step, run } of middlewares) {
    if (isUnanswered && step.dependsOn === name) continue;
    const data = withResult(
      withResult(input, results, step.dependsOn),
      middlewareResults,
      step.dependsOn,
    );
    middlewareResults[step.name] = await run(await resolveParams(step, data));
  }
}
