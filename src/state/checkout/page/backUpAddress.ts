import { chosenAddress } from '@/state/address/chosenAddress';
import { unmasked } from '@/state/address/unmasked';
import { getOrderFormDataFetch } from '@/state/cart/requests/getOrderFormDataFetch';
import type { AddressForm } from '@/state/machines/geoManager/definition';
import arrayToStringGeo from '@/state/places/arrayToStringGeo';
import {
  useOrderAddressBackupStore,
  type BackupAddress,
} from '@/state/address/useOrderAddressBackupStore';

/** Where a cart's order goes, as the platform tells it. */
type CartAddress = AddressForm & { isDisposable?: boolean };

/**
 * Keeps a copy of the address that the app knows, for an order whose cart nobody has read yet. The last copy can be of
 * a change that failed.
 */
export function backUpChosenAddress(): void {
  const chosen = chosenAddress();
  if (chosen) useOrderAddressBackupStore.getState().setBackupAddress(copyOf(chosen));
}

/**
 * Keeps a copy of where the cart's order goes: the platform forgets a paid cart, and the next one goes there too. A cart
 * that can't be read, or only with stars, leaves the last copy.
 */
export async function backUpAddress(orderFormId: string): Promise<void> {
  const { shippingData } = await getOrderFormDataFetch(orderFormId);
  const address = unmasked<CartAddress>(shippingData?.address);
  if (!address) {
    console.log('[Checkout][OrderAddressBackup] No address found in orderForm', orderFormId);
    return;
  }
  useOrderAddressBackupStore.getState().setBackupAddress(copyOf(address));
  console.log('[Checkout][OrderAddressBackup] Backup address saved', orderFormId);
}

const geoText = (point: CartAddress['geoCoordinates']): string | undefined =>
  Array.isArray(point) ? arrayToStringGeo(point) : point;

const copyOf = ({
  cacheId,
  reference,
  reload,
  isDisposable,
  ...address
}: CartAddress): BackupAddress => ({
  ...address,
  department: address.state,
  geoCoordinates: geoText(address.geoCoordinates),
});
