import type { CompiledHooks, HookInput } from '@/framework/documents';
import { patience } from '@/framework/requests/ask';
import { askHook } from '@/framework/requests/askHook';
import { atMost } from '@/framework/requests/atMost';
import { nothing } from '@/framework/requests/Reply';
import { unclear } from '@/framework/toasts/unclear';

import { blocked } from './waysIn';

export interface CodeRequest {
  /** The screen's hook that mails the code. */
  hook: string;
  input?: HookInput;
  /** How many requests it makes, one after the other. */
  requests?: number;
  /** What the customer reads of each refusal, beside that an address is blocked. */
  refusals?: Record<string, string>;
}

/**
 * Has a code mailed to an address, while somebody looks at a spinner. Gives what to tell them if it is unknown whether
 * one was.
 */
export async function askForCode(
  { hook, input, requests = 1, refusals }: CodeRequest,
  email: string | undefined,
  hooks: CompiledHooks,
  { refused, unanswered } = { refused: unclear, unanswered: unclear },
): Promise<string | undefined> {
  const asking = askHook(hooks, hook, { ...input, email });
  const sent = await atMost(requests * patience, asking, nothing);
  if (sent.came === 'answer') return undefined;
  if (sent.came === 'nothing') return unanswered;
  const texts: CodeRequest['refusals'] = {
    'El usuario está bloqueado temporalmente.': blocked,
    ...refusals,
  };
  return texts[sent.reason] ?? refused;
}
