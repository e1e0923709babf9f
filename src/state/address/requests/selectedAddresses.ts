/*
 * Posts the delivery addresses to the cart's shipping data and answers with the cart that comes
 * back. Before the request, the first address is copied to the backup store, so the copy exists
 * even when the platform refuses. A successful answer is also passed to `noteOrderForm`, while a
 * failed request is returned as `{ error }`.
 */
import { httpRequest } from '@/device/http';
import { commerceConfig } from '@/framework/config/commerceConfig';
import { RefusedError } from '@/framework/requests/Reply';
import { noteOrderForm } from '@/state/cart/requests/knownOrderForm';
import type { OrderForm } from '@/state/cart/types';

import { asListed } from '../asListed';
import type { Failure, SelectedAddress, ShippingDataAttachment } from '../types';
import { useOrderAddressBackupStore, type BackupAddress } from '../useOrderAddressBackupStore';

/** Has the cart delivered to the first of these addresses, and keeps a copy of it for the next cart. */
export async function selectedAddresses(
  orderFormId: string,
  addresses: SelectedAddress[],
  signal?: AbortSignal,
): Promise<OrderForm | Failure> {
  backUp(addresses[0]);
  // `Promise.all` keeps the order of the list, so the first address stays first whichever
  // conversion ends sooner.
  const attachment: ShippingDataAttachment = {
    clearAddressIfPostalCodeNotFound: false,
    selectedAddresses: await Promise.all(
      addresses.map((address) => asListed(orderFormId, address)),
    ),
  };
  try {
    const answer = await httpRequest(
      `${commerceConfig.variables.domain}/api/checkout/pub/orderForm/${orderFormId}/attachments/shippingData`,
      {
        method: 'POST',
        // The platform accepts this request only as text.
        headers: { 'Content-Type': 'text/plain' },
        body: JSON.stringify(attachment),
        signal,
      },
    );
    if (!answer.ok) {
      throw new RefusedError(`Error al adjuntar shippingData: ${answer.statusText}`, answer.status);
    }
    const orderForm: OrderForm = await answer.json();
    // Reached only after an accepted and parsed answer, so a refusal is never noted as the cart.
    noteOrderForm(orderFormId, Promise.resolve(orderForm));
    return orderForm;
  } catch (error) {
    return { error };
  }
}

/**
 * A failing backup is only logged, because it must not stop the address from reaching the cart.
 */
function backUp(address: SelectedAddress | undefined): void {
  if (!address) return;
  try {
    useOrderAddressBackupStore.getState().setBackupAddress(copyOf(address));
    console.log('[selectedAddresses] Backup address set in global store', address.addressId);
  } catch (error) {
    console.warn('[selectedAddresses] Failed to set backup address', error);
  }
}

/**
 * Both `id` and `addressName` take the `addressId`, and the coordinates become text: [-74.1, 4.6]
 * turns into "-74.1,4.6".
 */
const copyOf = ({
  cacheId,
  userId,
  name,
  reference,
  ...address
}: SelectedAddress): BackupAddress => ({
  ...address,
  id: address.addressId ?? '',
  addressName: address.addressId,
  department: address.state,
  neighborhood: address.neighborhood ?? '',
  number: address.number ?? '',
  geoCoordinates: address.geoCoordinates?.toString(),
});
