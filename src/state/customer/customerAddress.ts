import type { CompiledHooks } from '@/framework/documents';

import { addressToAdopt } from '../address/addressToAdopt';
import { attachAddress } from '../address/attachAddress';
import { chosenAddress } from '../address/chosenAddress';
import { rememberDelivery } from '../address/rememberDelivery';
import { useCartStore } from '../cart/useCartStore';
import { reportForCustomer } from '../session/reportForCustomer';
import { sessionInTurn } from '../session/sessionInTurn';
import { activeSalesChannel } from '../store/activeSalesChannel';
import { getOrderForm, type OrderFormAddress } from './getOrderForm';

/**
 * Sees to it that the customer has a cart, and that both it and the phone have an address: one that lacks it takes
 * over the other's. Answers the cart's address where both mean the same one, else an empty record.
 */
export async function customerAddress(hooks: CompiledHooks): Promise<Partial<OrderFormAddress>> {
  const orderFormId = await useCartStore.getState().ensureCart();
  if (!orderFormId) await reportMissingCart();
  if (!orderFormId || !(await getOrderForm(orderFormId))) return {};
  return sessionInTurn(() => settle(orderFormId, hooks));
}

async function settle(
  orderFormId: string,
  hooks: CompiledHooks,
): Promise<Partial<OrderFormAddress>> {
  const isCurrent = () => useCartStore.getState().orderFormId === orderFormId;
  // Asked for once more: the customer may have chosen an address since, or left the store.
  const address = await getOrderForm(orderFormId);
  if (!address || !isCurrent()) return {};
  const chosen = chosenAddress();
  const sc = activeSalesChannel();

  if (chosen) {
    if (!address.street) await attachAddress(orderFormId, sc, chosen, hooks);
    return address.addressId === chosen.id ? address : {};
  }

  const adopted = addressToAdopt(address);
  if (!adopted) return {};
  await attachAddress(orderFormId, sc, adopted, hooks);
  if (!isCurrent()) return {};
  rememberDelivery(adopted);
  return address;
}

function reportMissingCart(): Promise<void> {
  return reportForCustomer({
    segment: 'API_ERRORS',
    tipo: 'CART_CREATION_FAILURE',
    mensaje: 'Error al crear carrito en useCustomerInfoHook',
    attributes: {
      service: 'createCartFetch',
      description: 'Failed to create cart - OrderFormId: ',
      operation: 'CART_CREATION',
      severity: 'HIGH',
      component: 'useCustomerInfoHook',
    },
  });
}
