import { takeTurns } from '@/device/takeTurns';
import type { Reply } from '@/framework/requests/Reply';
import * as topToasts from '@/framework/toasts/topToasts';
import { isEqual } from '@/framework/utilities/isEqual';

import { isBought } from '../orders/isBought';
import type { OrderDocument } from '../orders/OrderDocument';
import { readTime } from '../orders/times';
import type { CartStoreAccess } from './CartStoreState';
import { asProducts } from './lines/asProducts';
import type { CartItem, PerhapsPaidCart } from './types';

/** Gives the orders that the customer has placed since a moment of the phone's clock, and some from before. */
export type OrdersSince = (time: number) => Promise<Reply<OrderDocument[]>>;

/**
 * Settles what became of carts that the platform has forgotten after they were in the checkout. The customer's orders
 * tell of some; about the others the customer is asked, as they may be paid.
 */
export function createPaymentDoubts(
  ordersSince: OrdersSince,
  { get, set, restored }: CartStoreAccess,
  tellOfLostServices: (items: CartItem[]) => void,
) {
  const inTurn = takeTurns();

  const findPayment = () =>
    inTurn(async () => {
      await restored();
      const { perhapsPaid } = get();
      if (perhapsPaid.length === 0) return;
      set({ isFindingPayment: true });
      const reply = await ordersSince(Math.min(...perhapsPaid.map(({ since }) => since)));
      set({ isFindingPayment: false });
      // The customer may have signed out or answered the question meanwhile.
      if (reply.came !== 'answer' || get().perhapsPaid !== perhapsPaid) return;
      const unpaid = withoutPaid(perhapsPaid, reply.answer);
      // A new list would ask customers again who have closed the question.
      if (isEqual(unpaid, perhapsPaid)) return;
      if (unpaid.length < perhapsPaid.length) tellOfPayment();
      set({ perhapsPaid: unpaid });
    });

  /** True when the cart has the goods again: only then are they taken out of `perhapsPaid`. */
  async function takeBack(): Promise<boolean> {
    await restored();
    const { perhapsPaid, items, addItem } = get();
    const [cart] = perhapsPaid;
    if (!cart) return false;
    const inCart = new Set(items.map(({ id }) => id));
    const goods = asProducts(cart.items).filter(
      ({ id, parentItemId }) => !inCart.has(parentItemId ?? id),
    );
    const { taken, forbidden } = await addItem(goods);
    if (taken.length + forbidden.length < goods.length) return false;
    if (cart.note && !get().note) set({ note: cart.note, isNoteWaiting: true });
    forget(cart);
    tellOfLostServices(cart.items);
    return true;
  }

  const forget = (settled: PerhapsPaidCart) =>
    set({ perhapsPaid: get().perhapsPaid.filter((cart) => cart !== settled) });

  function confirmPaid() {
    const [cart] = get().perhapsPaid;
    if (cart) forget(cart);
  }

  return { findPayment, takeBack, confirmPaid };
}

const tellOfPayment = () =>
  topToasts.tell('Este carrito ya se pagó. Te enviamos el pedido a tu correo.', {
    type: 'success',
    visibilityTime: 8000,
  });

/**
 * The carts that may still be paid, without what these orders hold. Where an order doesn't name its cart, one from before
 * the checkout or with any other product was another purchase.
 */
function withoutPaid(carts: PerhapsPaidCart[], orders: OrderDocument[]): PerhapsPaidCart[] {
  const unused = new Set(orders);
  return carts.flatMap((cart) => {
    const skus = new Set(cart.items.map(({ id }) => id));
    const paid = new Set<string>();
    for (const order of unused) {
      const bought = (order.items ?? []).filter(isBought).map(({ id }) => id);
      const isForIt = order.orderFormId
        ? order.orderFormId === cart.orderFormId
        : Number(readTime(order.creationDate)) >= cart.since && bought.every((id) => skus.has(id));
      if (!isForIt || bought.length === 0) continue;
      unused.delete(order);
      for (const id of bought) paid.add(id);
    }
    const items = cart.items.filter(({ id }) => !paid.has(id));
    return items.length > 0 ? { ...cart, items } : [];
  });
}
