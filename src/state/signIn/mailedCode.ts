import type { CompiledHooks } from '@/framework/documents';
import { stateMachines } from '@/framework/machines/stateMachines';

import type { MailedCode } from '../machines/authentication/definition';
import { askForCode, type CodeRequest } from './askForCode';

/** For so long a code holds. */
const lifetime = 10 * 60_000;

/** A request for a code that the phone remembers. */
export interface NotedRequest extends CodeRequest, Pick<MailedCode, 'service'> {}

const customer = () => stateMachines.getData('authentication')?.context.user;

/** The code that went to an address, or may have gone there, and still holds. */
export function mailedCode(email: string, service: MailedCode['service']): MailedCode | undefined {
  const code = customer()?.mailedCodes?.[email];
  const age = Date.now() - (code?.at ?? 0);
  // Since a clock was turned back, nobody knows how old it is.
  return code?.service === service && age >= 0 && age < lifetime ? code : undefined;
}

function note(email: string, code?: MailedCode): void {
  const user = customer();
  const mailedCodes = { ...user?.mailedCodes, [email]: code };
  stateMachines.send('authentication', 'LOGIN', { user: { ...user, mailedCodes } });
}

/** Has a code mailed, and remembers it. Gives what to tell the customer if it is unknown whether one was. */
export async function mailCode(
  { service, ...request }: NotedRequest,
  email: string,
  hooks: CompiledHooks,
  texts?: Parameters<typeof askForCode>[3],
): Promise<string | undefined> {
  const code = { service, at: Date.now() };
  note(email, code);
  const wrong = await askForCode(request, email, hooks, texts);
  const isLast = customer()?.mailedCodes?.[email]?.at === code.at;
  if (wrong && isLast) note(email, { ...code, isDoubtful: true });
  return wrong;
}

/** Forgets a code that gets nobody in any more. */
export function forgetCode(email: string): void {
  if (customer()?.mailedCodes?.[email]) note(email);
}
