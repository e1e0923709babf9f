import { saidOnly } from '@/framework/hooks/steps/normalizeUser';
import { stateMachines } from '@/framework/machines/stateMachines';

import { fullName } from '../customer/fullName';
import type { AddressForm } from '../machines/geoManager/definition';
import { pointOf } from '../places/pointOf';
import type { SelectedAddress } from './types';

/**
 * The address that the phone knows, as a cart takes it. Who has given it as a guest had no name then: the order is for
 * the customer that they are now.
 */
export function deliveryOf(form: AddressForm): SelectedAddress {
  const user = stateMachines.getData('authentication')?.context.user;
  return {
    addressName: form.addressName,
    addressType: form.addressType,
    receiverName: form.receiverName || fullName(user) || undefined,
    addressId: form.addressId || form.id,
    isDisposable: false,
    postalCode: form.postalCode,
    city: form.city,
    state: form.department || form.state,
    country: 'COL',
    street: form.street,
    number: form.number || saidOnly(user?.homePhone) || '',
    neighborhood: form.neighborhood ?? '',
    complement: form.complement ?? '',
    reference: form.street?.toUpperCase().replace(',', ' '),
    geoCoordinates: pointOf(form.geoCoordinates),
  };
}
