import { since } from '@/device/clock';
import { stateMachines } from '@/framework/machines/stateMachines';

import type { MailedCode } from '../machines/authentication/definition';
import { customerRecord } from '../session/signedInUser';

/** How long a code can be used. */
const lifetime = 10 * 60_000;

/** The last code of an address, while it holds. */
export function heldCode(email: string): MailedCode | undefined {
  const code = customerRecord()?.mailedCodes?.[email];
  return code && since(code.at) < lifetime ? code : undefined;
}

export function noteCode(email: string, code?: MailedCode): void {
  const user = customerRecord();
  const mailedCodes = { ...user?.mailedCodes, [email]: code };
  stateMachines.send('authentication', 'LOGIN', { user: { ...user, mailedCodes } });
}

/**
 * The screen that waits for the customer's code. A start opens it again: phones close the app while its owner reads the
 * mail.
 */
export function codeScreen(): string | undefined {
  const { email = '', authenticationToken } = customerRecord() ?? {};
  const code = heldCode(email);
  // The platform's own service takes a code with its token alone, which browsers forget with the tab.
  return code?.service === 'platform' && !authenticationToken ? undefined : code?.screen;
}

/**
 * Has the app's start no longer open that screen, once somebody has left it or shops as a guest. The code can still be
 * used.
 */
export function forgetCodeScreen(): void {
  const { email = '', mailedCodes } = customerRecord() ?? {};
  const code = mailedCodes?.[email];
  if (code?.screen) noteCode(email, { ...code, screen: undefined });
}
