import type { Cart } from '../cart/types';
import { emailOf, isEmail } from '../customers/emailOf';
import { findObstacle } from '../customers/findObstacle';
import { addressOf } from '../customers/placeOrder';
import { signedIn } from '../customers/signedIn';
import type { Customer } from '../customers/types';
import type { Answer, Call } from '../http/types';
import type { Store } from '../openStore';
import { readSegment } from '../platform/assortmentFor';
import { cartIdOfCookie } from '../platform/carts';
import { answerNotice, sendOn } from './answerPage';

/**
 * The cart that a browser asks for, as long as its own cookie names that one, and what it was bought as. Forms must
 * name theirs, so pages of others can't send one in a customer's name.
 */
export function findOwnCart(call: Call, askedId: string | null): { cart?: Cart; group?: string } {
  const id = cartIdOfCookie(call);
  if (askedId !== null && askedId !== id) return {};
  return { cart: call.store.carts.get(id), group: groupOf(call.store, id) };
}

/** The purchase that a cart was paid with. */
export const groupOf = ({ orders }: Store, cartId: string): string | undefined =>
  orders.find(({ cart }) => cart.id === cartId)?.group;

/** Who buys a cart: the customer whom a sign-in proves, or else a guest with the address that the cart has. */
export function buyerOf(cart: Cart, call: Call): { email: string; customer?: Customer } {
  const customer = signedIn(call);
  const email = customer?.email ?? emailOf(cart.buyer?.email ?? '');
  return { email: isEmail(email) ? email : '', customer };
}

/** Why this browser can't pay the cart right now, in words for its customer. */
export function obstacleTo(cart: Cart, call: Call): string | undefined {
  const { vtex_session = '', vtex_segment = '' } = call.cookies;
  const stores = [call.store.sessions.get(vtex_session)?.sc, readSegment(vtex_segment)?.channel];
  if (stores.some((store) => store && String(store) !== cart.salesChannel)) {
    return 'Este carrito es de otra tienda. Vuelve a tu carrito y entra a pagar desde allí.';
  }
  return findObstacle(call.store, cart, addressOf(cart, buyerOf(cart, call).customer));
}

interface Failure {
  text: string;
  /** How the customer wanted to pay. */
  method?: string;
}

/** What went wrong with a cart. A changed cart is a new record, which has no failure. */
const failures = new WeakMap<Cart, Failure>();
export const failureOf = (cart: Cart): Failure | undefined => failures.get(cart);
export const noteFailure = (cart: Cart, failure: Failure): unknown => failures.set(cart, failure);

export const checkoutPath = (cartId: string) => `/checkout/?orderFormId=${cartId}` as const;
export const placedPath = (group: string) => `/checkout/orderPlaced/?og=${group}` as const;

/** Leads back to the checkout, which says what went wrong, also after a reload. */
export function goBack(cart: Cart, failure?: Failure): Answer {
  if (failure) noteFailure(cart, failure);
  return sendOn(checkoutPath(cart.id));
}

export const noCart = (): Answer =>
  answerNotice(
    {
      title: 'No encontramos este carrito',
      text: 'Vuelve a tu carrito y entra a pagar desde allí.',
      link: 'Ir a la tienda',
      path: '/',
    },
    404,
  );
