import type { AddressFormProps } from './types';

/** The form for a new address. */
export function RegisterAddress(_props: AddressFormProps) {
  return null;
}
