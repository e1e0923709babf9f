import { saidOnly } from '@/framework/hooks/steps/normalizeUser';

import { fullName } from '../customer/fullName';
import type { AddressForm } from '../machines/geoManager/definition';
import { pointOf } from '../places/pointOf';
import { customerRecord } from '../session/signedInUser';
import type { ProfileAddress, SelectedAddress } from './types';

/** The address that the phone knows, as a cart takes it. */
export function deliveryOf(form: AddressForm): SelectedAddress {
  // A cart doesn't know these.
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
 * Who takes the order in, and their telephone. Who has given the address as a guest had neither then: the order is for
 * the customer that they are now.
 */
export function receiverOf({ receiverName, number }: ProfileAddress) {
  const user = customerRecord();
  return {
    receiverName: namedIn(receiverName) ?? (fullName(user) || undefined),
    number: namedIn(number) ?? saidOnly(user?.homePhone),
  };
}

/**
 * What an address says of them. It can have been saved before they had told it: then their name is the beginning of
 * their e-mail address, and in earlier versions "leo lastName1", with the telephone "homePhone".
 */
export function namedIn(text = ''): string | undefined {
  const { email } = customerRecord() ?? {};
  const isMissing = text === email?.split('@')[0] || /\b(lastName1|homePhone)$/.test(text);
  return isMissing ? undefined : saidOnly(text);
}
