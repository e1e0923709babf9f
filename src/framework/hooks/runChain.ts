import type { FetchRequestOptions, HookCall } from '../commerce/types';
import type { ExecStep, HookResult, HookTemplate, JsonRecord } from '../documents';
import { noteHookFailure } from '../requests/askHook';
import { valueAt } from '../utilities/valueAt';
import { parseResponse, type ParseRunners } from './parseResponse';
import { mergeRecords, resolveParams, withResult } from './resolveParams';

/** Runs the template's steps one after another; the first that fails ends the chain. */
export async function runChain(
  { template, fetch, utils }: HookCall,
  input: JsonRecord,
  request: FetchRequestOptions,
): Promise<HookResult> {
  const results: HookResult = {};

  const runners: ParseRunners = {
    exec: async (group, fn, value) => (results[group] = await utils[group]![fn](value)),
    syncExec: (group, fn, value) => (results[group] = utils[group]![fn](value)),
  };

  const paramsOf = (step: ExecStep) =>
    resolveParams(step, withResult(input, results, step.dependsOn), runners);

  const runCommons = async (step: ExecStep, sync = false) => {
    const params = await paramsOf(step);
    const value = utils[step.name]![step.function!](...params);
    results[step.name] = sync ? value : await value;
  };

  const runRequest = async (step: ExecStep) => {
    const params = mergeRecords(await paramsOf(step));
    const told = await fetch({ ...request, variables: { ...input, ...params } });
    const answer = readVerdict(told, template.fetchOptions);
    // Stored before it is checked, so that the steps of `onError` can read a refusal.
    results[template.name] = answer;
    // Templates without a URL have no request: they exist for their middlewares.
    const isAsked = template.fetchOptions?.url !== '';
    const failure = isAsked ? findFailure(answer, template.requires) : undefined;
    if (failure) noteHookFailure(results, answer, failure);
    if (failure && template.requires) throw new Error(failure);
    if (template.parseResponse) {
      results[template.name] = await parseResponse(answer, template.parseResponse, runners);
    }
  };

  for (const step of template.exec) {
    try {
      if (step.name === template.name) await runRequest(step);
      else await runCommons(step, step.sync);
      for (const next of step.onSuccess ?? []) await runCommons(next);
    } catch (error: any) {
      // The message alone: answers and variables hold tokens and codes.
      console.log('⚠️ Error in Execution Hook', template.name, step.name, error?.message);
      if (error?.errors) results[template.name] = error.errors;
      for (const next of step.onError ?? []) await runCommons(next);
      results[step.name] = undefined;
      break;
    }
  }
  return results;
}

/** The platform's requests that take a code or a password. */
const entries = /\/authentication\/\w+\/(validate|setpassword)$/;

/**
 * The platform has words of its own for a code that comes a day late, and for what is no e-mail address. Customers read
 * of both that what they have entered is wrong.
 */
function readVerdict(answer: unknown, { url = '' }: HookTemplate['fetchOptions'] = {}): unknown {
  const isWrong = ['InvalidToken', 'InvalidEmail'].includes(valueAt(answer, 'authStatus'));
  return isWrong && entries.test(url) ? { authStatus: 'WrongCredentials' } : answer;
}

function findFailure(answer: unknown, requires: string[] = []): string | undefined {
  if (answer === undefined) return 'No answer';
  // Some services say it with the status of a success, whatever else they answer.
  if (valueAt(answer, 'refused') || valueAt(answer, 'code') === 'GenericError') return 'Refused';
  const missing = requires.find((path) => !valueAt(answer, path));
  return missing && `The answer lacks "${missing}"`;
}
