import { knownOrderForm } from '../cart/requests/knownOrderForm';
import { findInUse } from './isSameAddress';
import type { SelectedAddress } from './types';

/**
 * An address with the id that the cart has for its place. The app's own id would list the place twice where the
 * customer's profile has it too, and the platform may refuse such an order. Nothing is asked for this: what the cart has
 * last said counts.
 */
export async function asListed(
  orderFormId: string,
  address: SelectedAddress,
): Promise<SelectedAddress> {
  // A read that is under way isn't waited for.
  const cart = await Promise.race([knownOrderForm(orderFormId), undefined]);
  const listed = findInUse(cart?.shippingData?.availableAddresses ?? [], address);
  return { ...address, addressId: listed?.addressId ?? address.addressId };
}
