import type { CompiledHooks, HookInput, JsonRecord } from '@/framework/documents';
import { patience } from '@/framework/requests/ask';
import { askHook } from '@/framework/requests/askHook';
import { atMost } from '@/framework/requests/atMost';
import { nothing, type Reply } from '@/framework/requests/Reply';
import { unclear } from '@/framework/toasts/unclear';

export interface CodeRequest {
  /** The screen's hook that mails the code. */
  hook: string;
  input?: HookInput;
  /** How many requests it makes, one after the other. */
  requests?: number;
  /** What the customer reads when it refuses. */
  refusals?: Record<string, string>;
}

/** Has a code mailed to an address, while somebody looks at a spinner. */
export const mailCode = (
  { hook, input, requests = 1 }: CodeRequest,
  email: string | undefined,
  hooks: CompiledHooks,
): Promise<Reply<JsonRecord>> =>
  atMost(requests * patience, askHook(hooks, hook, { ...input, email }), nothing);

/** Has a code mailed, and gives what to tell the customer if it is unknown whether one was. */
export async function askForCode(
  request: CodeRequest,
  email: string,
  hooks: CompiledHooks,
): Promise<string | undefined> {
  const sent = await mailCode(request, email, hooks);
  if (sent.came === 'answer') return undefined;
  return (sent.came === 'refusal' && request.refusals?.[sent.reason]) || unclear;
}
