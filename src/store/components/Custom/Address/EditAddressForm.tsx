import type { ProfileAddress } from '@/state/address/types';

import type { AddressFormProps } from './types';

export interface EditAddressFormProps extends AddressFormProps {
  address: ProfileAddress;
  /** The name on the address's card. */
  addressNameIdentifier?: string;
}

/** The form that changes an address. */
export function EditAddressForm(_props: EditAddressFormProps) {
  return null;
}
