import type { CompiledHooks, HookInput, HookResult, JsonRecord } from '../documents';
import { askUpTo, patience } from './ask';
import { atMost } from './atMost';
import { nothing, readReply, refusal, type Reply, tooLate } from './Reply';

/** Why the request of a hook's run failed: its result alone doesn't tell a refusal from silence. */
const failures = new WeakMap<HookResult, Reply<never>>();

/** Notes what a request answered that a template doesn't count as an answer. */
export function noteHookFailure(results: HookResult, answer: unknown, why: string): void {
  const reply = readReply(answer);
  failures.set(results, reply.came === 'answer' ? refusal(why) : reply);
}

/** Whether a request of the hook's run has failed, be it one that another hook made for it. */
export const hasFailed = (results: HookResult | null): boolean =>
  results === null || failures.has(results);

/** Marks a hook's run as failed when another one has that it goes on with. */
export function passFailure(from: HookResult | null, to: HookResult): void {
  if (hasFailed(from) && !hasFailed(to)) failures.set(to, (from && failures.get(from)) ?? nothing);
}

/**
 * Runs a hook of the screen that asks a service, and reads what came of that. The answer is what the hook's
 * template makes of it, which lies under the hook's own name.
 */
export async function askHook<Answer = JsonRecord>(
  hooks: CompiledHooks,
  name: string,
  input: HookInput = {},
): Promise<Reply<Answer>> {
  return readHook<Answer>(await hooks[name]?.({ ...input, hooks }), name);
}

/** Reads what came of the request of a hook's run. */
export function readHook<Answer = JsonRecord>(
  results: HookResult | null | undefined,
  name: string,
): Reply<Answer> {
  if (!results) return nothing;
  return failures.get(results) ?? readReply(results[name] as Answer);
}

/** Runs a hook for somebody who waits for it, and not for long. */
export const askHookInTime = <Answer = JsonRecord>(
  hooks: CompiledHooks,
  name: string,
  input?: HookInput,
): Promise<Reply<Answer>> => atMost(patience, askHook<Answer>(hooks, name, input), tooLate);

/**
 * Runs a hook that changes something for somebody who waits for it, and again after a quick failure. Only for what can be
 * done twice without harm. What only reads is repeated anyway.
 */
export const askHookTwice = <Answer = JsonRecord>(
  hooks: CompiledHooks,
  name: string,
  input?: HookInput,
): Promise<Reply<Answer>> => askUpTo(2, () => askHookInTime<Answer>(hooks, name, input));
