import type { CompiledHooks, HookInput, HookResult } from '@/framework/documents';
import { patience } from '@/framework/requests/ask';
import { readHook } from '@/framework/requests/askHook';
import { atMost } from '@/framework/requests/atMost';
import { refusal, type Reply } from '@/framework/requests/Reply';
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
  otherRefusal?: string;
}

const isBlocked = 'El usuario está bloqueado temporalmente.';

/** Hooks whose service confirms that a code is on its way. With any other answer there is none. */
const withConfirmation = ['useAuthVtexSendCodeOtp', 'useAuthVtexRecoveryPassword'];

function readSending(hook: string, results: HookResult | null): Reply<unknown> {
  const sent = readHook(results, hook);
  const { error, code, message } = results?.[hook] ?? {};
  // This service gives its reason in `code`, whatever its status.
  if (hook === 'useAuthVtexReSendCodeOtp' && code && !error) return refusal(String(code));
  const isConfirmed = message === 'OTP enviado exitosamente.' || !withConfirmation.includes(hook);
  return sent.came === 'answer' && !isConfirmed ? refusal(isBlocked) : sent;
}

/**
 * Has a code mailed to an address, while somebody looks at a spinner. Gives what to tell them if it is unknown whether
 * one was.
 */
export async function askForCode(
  { hook, input, requests = 1, refusals, otherRefusal }: CodeRequest,
  email: string | undefined,
  hooks: CompiledHooks,
  { refused, unanswered } = { refused: unclear, unanswered: unclear },
): Promise<string | undefined> {
  const asking = Promise.resolve(hooks[hook]?.({ ...input, email, hooks }) ?? null);
  const sent = readSending(hook, await atMost(requests * patience, asking, null));
  if (sent.came === 'answer') return undefined;
  if (sent.came === 'nothing') return unanswered;
  const texts: CodeRequest['refusals'] = { [isBlocked]: blocked, ...refusals };
  return texts[sent.reason] ?? otherRefusal ?? refused;
}
