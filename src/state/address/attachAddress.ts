import type { CompiledHooks } from '@/framework/documents';
import { patience } from '@/framework/requests/ask';
import { askHook } from '@/framework/requests/askHook';
import { atMost } from '@/framework/requests/atMost';
import { tooLate } from '@/framework/requests/Reply';

import { noteOrderForm } from '../cart/requests/knownOrderForm';
import type { OrderForm } from '../cart/types';
import type { AddressForm } from '../machines/geoManager/definition';
import { asListed } from './asListed';
import { deliveryOf } from './deliveryOf';
import type { ShippingDataAttachment } from './types';

/**
 * Sends the address that the phone knows to a cart in that store. If this fails, the home tries again. It waits only
 * briefly, because other changes of store and address wait for it.
 */
export async function attachAddress(
  orderFormId: string,
  sc: number,
  form: AddressForm,
  hooks: CompiledHooks,
): Promise<void> {
  const attaching = askHook<OrderForm>(hooks, 'useSelectedAddress', {
    env: { orderFormId },
    selectedAddress: {
      selectedAddresses: [await asListed(orderFormId, deliveryOf(form))],
      clearAddressIfPostalCodeNotFound: false,
    } satisfies ShippingDataAttachment,
    postalCode: form.postalCode || '54001',
    geoCoordinates: form.geoCoordinates?.toString(),
    sc,
  });
  const attached = await atMost(patience, attaching, tooLate);
  if (attached.came === 'answer') noteOrderForm(orderFormId, Promise.resolve(attached.answer));
}
