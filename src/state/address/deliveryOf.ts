import type { AddressForm } from '../machines/geoManager/definition';
import { pointOf } from '../places/pointOf';
import type { SelectedAddress } from './types';

/** The address that the phone knows, as a cart takes it. */
export const deliveryOf = (form: AddressForm): SelectedAddress => ({
  addressName: form.addressName,
  addressType: form.addressType,
  receiverName: form.receiverName,
  addressId: form.addressId || form.id,
  isDisposable: false,
  postalCode: form.postalCode,
  city: form.city,
  state: form.department || form.state,
  country: 'COL',
  street: form.street,
  number: form.number ?? '',
  neighborhood: form.neighborhood ?? '',
  complement: form.complement ?? '',
  reference: form.street?.toUpperCase().replace(',', ' '),
  geoCoordinates: pointOf(form.geoCoordinates),
});
