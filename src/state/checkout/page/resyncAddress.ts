import { ask } from '@/framework/requests/ask';
import { chosenAddress } from '@/state/address/chosenAddress';
import { deliveryOf } from '@/state/address/deliveryOf';
import { selectedAddresses } from '@/state/address/requests/selectedAddresses';
import type { Address } from '@/state/machines/geoManager/definition';

const plain = (street?: string) => street?.trim().toLowerCase();

/**
 * Sends a cart to the address that the app shows, should the platform have taken another, such as the first of the
 * customer's profile. Answers whether it goes elsewhere now.
 */
export async function resyncAddress(
  orderFormId: string,
  { street, addressType }: Address,
): Promise<boolean> {
  const chosen = chosenAddress();
  const isOther = !!street && !!chosen?.street && plain(street) !== plain(chosen.street);
  if (!isOther || addressType !== 'residential') return false;
  const reply = await ask((signal) => selectedAddresses(orderFormId, [deliveryOf(chosen)], signal));
  return reply.came === 'answer';
}
