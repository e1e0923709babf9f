import type { CompiledHooks, HookInput } from '@/framework/documents';
import { askHook } from '@/framework/requests/askHook';
import { unclear } from '@/framework/toasts/unclear';

export interface CodeRequest {
  /** The screen's hook that mails the code. */
  hook: string;
  input?: HookInput;
  /** What the customer reads when it refuses. */
  refusals?: Record<string, string>;
}

/** Has a code mailed to an address. Gives what to tell the customer if it is unknown whether one was. */
export async function askForCode(
  { hook, input, refusals }: CodeRequest,
  email: string,
  hooks: CompiledHooks,
): Promise<string | undefined> {
  const sent = await askHook(hooks, hook, { ...input, email });
  if (sent.came === 'answer') return undefined;
  return (sent.came === 'refusal' && refusals?.[sent.reason]) || unclear;
}
