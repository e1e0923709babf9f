import { withoutAccents } from '@/framework/utilities/withoutAccents';

import { fullName } from '../customer/fullName';
import { isMasked } from '../customer/isMasked';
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
  const isTheirs = isSameName(receiver, customer);
  const isOutdated = isTheirs && /^(\+?57)?3\d{9}$/.test(known?.replaceAll(' ', '') ?? '');
  return {
    receiverName: receiver || undefined,
    number: isOutdated ? (present ?? known) : (known ?? present),
  };
}

/** Whether one name begins like the other and has all its words: not every service knows of a second one. */
function isSameName(one: string, other: string): boolean {
  const [shorter, longer] = [one, other]
    .map((name) => withoutAccents(name).trim().split(/\s+/))
    .sort((a, b) => a.length - b.length);
  return shorter![0] === longer![0] && shorter!.every((word) => longer!.includes(word));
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
