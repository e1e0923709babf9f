import type { JsonRecord } from '@/framework/documents';
import { stateMachines } from '@/framework/machines/stateMachines';
import { getFormattedLocalDate } from '@/framework/utilities/getFormattedLocalDate';

const digitsOf = (typed: unknown) => String(typed ?? '').replace(/\D/g, '');
const textOf = (typed: unknown) => String(typed ?? '').trim();
/** A day has no hour: where it is still yesterday in London, or tomorrow already, it is the same. */
const dayOf = (day: unknown) =>
  day instanceof Date ? getFormattedLocalDate(day).slice(0, 10) : day;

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
    homePhone: digitsOf(form.homePhone).replace(/^57(?=\d{10}$)/, ''),
    birthDate: dayOf(form.birthDate),
    register: true,
  };
  // Who has got in since, or has given up, is asked no more.
  if (stateMachines.getData('authentication')?.value === 'loading') {
    stateMachines.send('authentication', 'SET_USER_DATA', { user });
  }
  return user;
}
