import type { CompiledHooks } from '@/framework/documents';
import { answered, refusal } from '@/framework/requests/Reply';
import { watchForSignOut } from '@/framework/storage/sessionCookies';

import { chosenAddress } from '../address/chosenAddress';
import { isSamePlace } from '../address/isSameAddress';
import { makeDeliveryAddress } from '../address/makeDeliveryAddress';
import type { KeepAddress } from '../address/profileAddresses';
import { readAddresses } from '../address/readAddresses';
import { rememberDelivery, watchForDelivery } from '../address/rememberDelivery';
import { unmasked } from '../address/unmasked';
import {
  useOrderAddressBackupStore,
  type BackupAddress,
} from '../address/useOrderAddressBackupStore';
import type { PlacedOrder } from '../orders/types';
import { isExpressActive } from '../store/activeSalesChannel';

/** Whether the customer has chosen an address since each purchase of this run, by the group of its orders. */
const purchases = new Map<string, () => boolean>();

/**
 * Has orders go where this one does, if the customer has chosen another address in the checkout than the phone knows and
 * the app has seen it: `followOrder` finds out for certain, but later.
 */
export function followCheckout(orderGroup: string): void {
  const { backupAddress } = useOrderAddressBackupStore.getState();
  if (isElsewhere(backupAddress)) {
    console.log('[OrderPlaced] Using backup address for new cart', backupAddress.addressId);
    // The express store delivers there: it has just sold something for that address.
    rememberDelivery({ ...backupAddress, isDisposable: false }, isExpressActive() || undefined);
  }
  purchases.set(orderGroup, watchForDelivery());
}

/** Has the next cart go where the purchase does, unless the customer has chosen an address since they paid. */
export async function followOrder(
  hooks: CompiledHooks,
  orderGroup: string,
  orders: PlacedOrder[],
): Promise<void> {
  const hasChosen = purchases.get(orderGroup);
  const [parcel] = orders.flatMap(({ deliveryParcels }) => deliveryParcels ?? []);
  if (!hasChosen || hasChosen() || !isElsewhere(parcel?.address)) return;

  const { address } = parcel;
  const hasSignedOut = watchForSignOut();
  // Nobody may find the address, as in the country: then it lies where the profile says.
  const saved = await readAddresses(hooks);
  const { addresses = [] } = saved.came === 'answer' ? saved.answer : {};
  const known = addresses.find((one) => isSamePlace(one, address));
  // Another change may have had its turn before this one.
  const unlessChosen: KeepAddress = async (located) =>
    hasChosen() || hasSignedOut()
      ? refusal('The customer wants another address')
      : answered(located);
  await makeDeliveryAddress({ ...known, ...address, isDisposable: false }, unlessChosen);
}

function isElsewhere(address?: BackupAddress | null): address is BackupAddress {
  // A pickup point isn't an address of the customer.
  if (!address || !unmasked(address)?.street || address.addressType === 'pickup') return false;
  const chosen = chosenAddress();
  // One that was typed in the checkout may lack its point, without which the express store doesn't come.
  return !chosen?.geoCoordinates || !isSamePlace(chosen, address);
}
