import type { CompiledHooks } from '@/framework/documents';
import { askHook } from '@/framework/requests/askHook';
import { watchForSignOut } from '@/framework/storage/sessionCookies';

import { useCartStore } from '../cart/useCartStore';
import { awaitOrder } from '../orders/cancellations';
import { firstOrderId } from '../orders/firstOrderId';
import { takePaidCart } from '../orders/purchases';
import { reportForCustomer } from '../session/reportForCustomer';
import { activeSalesChannel, expressChannel, isExpressActive } from '../store/activeSalesChannel';
import { followExpressOrder } from '../tracking/followExpressOrders';
import { followCheckout } from './followOrder';

/**
 * Leaves the cart that this run's checkout has placed an order with, and has the next one opened, for the address that
 * the order goes to. It needs no screen to stay open. An order that somebody only looks at changes nothing.
 */
export async function generateNewCart(orderGroup: string, hooks: CompiledHooks): Promise<void> {
  const paidCart = takePaidCart(orderGroup);
  if (!paidCart) return;
  const hasSignedOut = watchForSignOut();
  const orderId = firstOrderId(orderGroup);
  awaitOrder(orderId);
  if (isExpressActive()) followExpressOrder(orderId, new Date().toISOString());
  const cart = useCartStore.getState();
  // Must come before the next cart is opened, which takes the address that the phone has.
  followCheckout(orderGroup);
  cart.leavePaidCart(paidCart);

  // When the platform gives none now, the next product that is chosen asks for one again.
  const orderFormId = await cart.ensureCart();
  if (!orderFormId || hasSignedOut()) return;
  const sc = activeSalesChannel();
  reportNewCart(orderFormId, sc);
  if (sc === expressChannel) {
    await askHook(hooks, 'useCustomDataOrderForm', { env: { orderId: orderFormId } });
  }
}

function reportNewCart(orderFormId: string, sc: number) {
  reportForCustomer({
    segment: 'API_ERRORS',
    tipo: 'CART_CREATION_SUCCESS',
    mensaje: 'Carrito creado exitosamente en OrderPlaced',
    attributes: {
      service: 'createCartFetch',
      description: `Cart created successfully - OrderFormId: ${orderFormId}, SC: ${sc}`,
      operation: 'CART_CREATION',
      severity: 'LOW',
      component: 'OrderPlaced',
      orderForm_Id: orderFormId,
    },
  });
}
