import { Refusal } from '../http/Refusal';
import { emailOf } from './emailOf';
import type { Customer } from './types';

/** Takes over what a customer says of themselves. Their address stays the one that they proved to own. */
export function changeProfile(
  customer: Customer,
  { id, email, ...facts }: Record<string, unknown>,
): void {
  if (email && emailOf(email) !== customer.email) {
    throw new Refusal(403, 'This is the profile of somebody else');
  }
  customer.profile = { ...customer.profile, ...facts };
}
