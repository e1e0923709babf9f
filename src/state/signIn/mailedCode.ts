import type { CompiledHooks } from '@/framework/documents';

import type { MailedCode } from '../machines/authentication/definition';
import { customerRecord } from '../session/signedInUser';
import { askForCode, type CodeRequest } from './askForCode';
import { heldCode, noteCode } from './codeScreen';

/** A request for a code that the phone remembers. */
export interface NotedRequest extends CodeRequest {
  service: NonNullable<MailedCode['service']>;
}

/** The code that went to an address, or may have gone there, and still holds. */
export function mailedCode(email: string, service: MailedCode['service']): MailedCode | undefined {
  const code = heldCode(email);
  return code?.service === service ? code : undefined;
}

/** Has a code mailed, and remembers it. Gives what to tell the customer if it is unknown whether one was. */
export async function mailCode(
  { service, ...request }: NotedRequest,
  email: string,
  hooks: CompiledHooks,
  texts?: Parameters<typeof askForCode>[3],
): Promise<string | undefined> {
  const code = { service, at: Date.now(), screen: customerRecord()?.mailedCodes?.[email]?.screen };
  noteCode(email, code);
  const wrong = await askForCode(request, email, hooks, texts);
  const last = customerRecord()?.mailedCodes?.[email];
  if (wrong && last?.at === code.at) noteCode(email, { ...last, isDoubtful: true });
  return wrong;
}

/** Forgets a code that gets nobody in any more. */
export function forgetCode(email: string): void {
  if (customerRecord()?.mailedCodes?.[email]) noteCode(email);
}
