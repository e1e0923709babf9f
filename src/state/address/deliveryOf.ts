import { withoutAccents } from '@/framework/utilities/withoutAccents';

import { fullName } from '../customer/fullName';
import { isMasked } from '../customer/isMasked';
import { plainPhone } from '../customer/plainPhone';
import type { AddressForm } from '../machines/geoManager/definition';
import { pointOf } from '../places/pointOf';
import { saidOnly } from '../session/normalizeUser';
import { customerRecord } from '../session/signedInUser';
import type { ProfileAddress, SelectedAddress } from './types';

/** The address that the phone knows, as a cart takes it. */
export function deliveryOf(form: AddressForm): SelectedAddress {
  // Fields that a cart's address doesn't have.
  const { id, cacheId, department, reload, ...address } = form;
  const { receiverName, number = '' } = receiverOf(form);
  return {
    ...address,
    receiverName,
    number,
    addressId: form.addressId || id,
    isDisposable: false,
    state: department || form.state,
    country: 'COL',
    neighborhood: form.neighborhood ?? '',
    complement: form.complement ?? '',
    reference: form.street?.toUpperCase().replace(',', ' '),
    geoCoordinates: pointOf(form.geoCoordinates),
  };
}

/**
 * Who receives an order, and their telephone. An address that was given by a guest has neither: then it is the
 * signed-in customer. Their own addresses keep the mobile number that they had at the time, which gives way to the
 * present one. The web store has the number of the house in its place.
 */
export function receiverOf({ receiverName, number }: ProfileAddress) {
  const user = customerRecord();
  const customer = fullName(user);
  const receiver = namedIn(receiverName) ?? customer;
  const present = saidOnly(user?.homePhone);
  const known = namedIn(number);
  const isTheirs = isCustomer(receiver, customer, user?.lastName);
  const isOutdated = isTheirs && /^3\d{9}$/.test(plainPhone(known));
  return {
    receiverName: receiver || undefined,
    number: isOutdated ? (present ?? known) : (known ?? present),
  };
}

const wordsOf = (name = '') => withoutAccents(name).trim().split(/\s+/);

/**
 * Whether a receiver is the customer. Not every service knows of a second name, so one may lack words of the other. They
 * must share a surname, though: a gift can go to somebody who is called alike.
 */
function isCustomer(receiver: string, customer: string, surnames?: string): boolean {
  const [shorter = [], longer = []] = [wordsOf(receiver), wordsOf(customer)].sort(
    (a, b) => a.length - b.length,
  );
  const isPart = shorter[0] === longer[0] && shorter.every((word) => longer.includes(word));
  const isWhole = shorter.length === longer.length;
  return isPart && (isWhole || wordsOf(surnames).some((word) => shorter.indexOf(word) > 0));
}

/**
 * The name or telephone saved with an address, or nothing for a placeholder or stars. An address saved before the
 * customer had given their name has the beginning of their e-mail address instead, and in earlier versions "leo
 * lastName1" with the telephone "homePhone".
 */
export function namedIn(text = ''): string | undefined {
  const { email } = customerRecord() ?? {};
  const isPlaceholder = text === email?.split('@')[0] || /\b(lastName1|homePhone)$/.test(text);
  return isPlaceholder || isMasked(text) ? undefined : saidOnly(text);
}
