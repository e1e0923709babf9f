import { patience } from '@/framework/requests/ask';
import { atMost } from '@/framework/requests/atMost';
import { tell } from '@/framework/toasts/topToasts';
import { useCartStore } from '@/state/cart/useCartStore';

import { canBePaid } from '../canBePaid';

/** The cart that the customer can pay now. Who has none is told why, unless they see it in the cart. */
export async function readyCart(): Promise<string | undefined> {
  const cart = useCartStore.getState;
  await cart().restored();
  const { orderFormId, checkoutCart, items } = cart();
  // It has been in the checkout before: whoever loses the page on the way back from their bank has paid it.
  if (orderFormId && orderFormId === checkoutCart) {
    await atMost(patience, cart().syncingOrderForm(), undefined);
    if (items.length > 0 && cart().orderFormId !== orderFormId) {
      tell('Este carrito ya se pagó. Te enviamos el pedido a tu correo.', {
        type: 'success',
        visibilityTime: 8000,
      });
    }
  }
  if (cart().items.length === 0) return undefined;
  return (await canBePaid()) ? cart().orderFormId : undefined;
}
