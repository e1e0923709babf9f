import { linkTo, navigation } from '@/framework/navigation/linkTo';
import { watchForLeaving } from '@/framework/navigation/watchForLeaving';
import { ask } from '@/framework/requests/ask';

import { getOrderFormDataFetch } from '../cart/requests/getOrderFormDataFetch';
import { useCartStore } from '../cart/useCartStore';
import { confirmOrder } from './confirmOrder';

/** The cart whose checkout is open, also while another screen covers that. */
function cartInPayment(): string | undefined {
  const routes = navigation.isReady() ? navigation.getRootState()?.routes : [];
  const isOpen = routes?.some(({ name }) => name === 'checkout');
  return isOpen ? useCartStore.getState().checkoutCart : undefined;
}

/** Whether a checkout is open, also while another screen covers it. */
export const isPaying = (): boolean => !!cartInPayment();

/**
 * Takes a customer who comes back from their bank's app from the checkout to the confirmation. False when they aren't in
 * the checkout.
 */
export function returnFromBank(orderGroup: string): boolean {
  const orderFormId = cartInPayment();
  if (orderFormId) confirm(orderGroup, orderFormId);
  return !!orderFormId;
}

/**
 * Takes a customer whom a link has led out of the checkout back there. False when there is none to go back to: who has
 * paid has left it for good.
 */
export function returnToCheckout(): boolean {
  const isBehind = isPaying();
  if (isBehind) navigation.goBack();
  return isBehind;
}

/** Anybody can write the link that leads here. So the cart counts as paid once the platform no longer has it. */
async function confirm(orderGroup: string, orderFormId: string) {
  const hasLeft = watchForLeaving();
  const cart = await ask(async (signal) => {
    const answer = await getOrderFormDataFetch(orderFormId, signal);
    return answer.isUnknown || answer;
  });
  // The checkout's page may have got to the confirmation itself.
  if (hasLeft()) return;
  const isPaid = cart.came === 'answer' && cart.answer === true;
  if (isPaid) confirmOrder(orderGroup, orderFormId);
  else linkTo(`/order-placed/${orderGroup}`);
}
