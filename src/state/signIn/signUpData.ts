import type { JsonRecord } from '@/framework/documents';
import { stateMachines } from '@/framework/machines/stateMachines';
import { localDay } from '@/framework/utilities/localDay';

import { plainPhone } from '../customer/plainPhone';
import type { AuthenticationUser } from '../machines/authentication/definition';
import { isSaid } from '../session/normalizeUser';
import { customerRecord } from '../session/signedInUser';
import type { WayIn } from './waysIn';

const digitsOf = (typed: unknown) => String(typed ?? '').replace(/\D/g, '');
const textOf = (typed: unknown) => String(typed ?? '').trim();
const dayOf = (day: unknown) => (day instanceof Date ? localDay(day) : day);

/**
 * What somebody has said of themselves in a sign-up with this address, until it is saved. Their account may be open by
 * now, and only the answer have been lost: then they come back by another way in.
 */
export function signUpDataOf(email: string): AuthenticationUser | undefined {
  const { mailedCodes: _, ...said } = customerRecord() ?? {};
  return (said.register || said.leftSignUp) && said.email === email ? said : undefined;
}

/**
 * What of these data goes along into the account. With another way in than the sign-up, the account may have been
 * opened elsewhere. Then only a complete form counts: nobody could correct half a document's number.
 */
export function signUpDataFor(email: string, { isSignUp }: WayIn): AuthenticationUser | undefined {
  const said = signUpDataOf(email);
  if (!said || isSignUp) return said;
  const { firstName, lastName, typeDocument, document, homePhone, birthDate } = said;
  const data = { firstName, lastName, typeDocument, document, homePhone, birthDate };
  const isWhole = Object.values(data).every(isSaid);
  return { leftSignUp: said.register && isWhole ? data : said.leftSignUp };
}

/**
 * Keeps what somebody says of themselves while they sign up, until it can be saved in their account. They find it again
 * when they come back, also after the app was closed.
 */
export function keepSignUpData(form: JsonRecord): JsonRecord {
  const user = {
    firstName: textOf(form.firstName),
    lastName: textOf(form.lastName),
    typeDocument: form.typeDocument,
    document: digitsOf(form.document),
    homePhone: plainPhone(digitsOf(form.homePhone)),
    birthDate: dayOf(form.birthDate),
    register: true,
  };
  // Not stored when the customer has got in since, or has given up.
  if (stateMachines.getData('authentication')?.value === 'loading') {
    stateMachines.send('authentication', 'SET_USER_DATA', { user });
  }
  return user;
}
