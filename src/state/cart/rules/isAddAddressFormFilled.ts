/** Whether the address machine's form names a place to deliver to. */
export const isAddAddressFormFilled = (form?: { city?: unknown } | null): boolean =>
  typeof form?.city === 'string' && form.city !== '';
