import { giveGifts } from '../cart/giveGifts';
import { splitOffers } from '../cart/splitOffers';
import type { Cart } from '../cart/types';
import { Refusal } from '../http/Refusal';
import type { Call } from '../http/types';
import { presentCart } from './presentCart';

/** The id in a customer's cookie, of a cart that may be gone. */
export const cartIdOfCookie = ({ cookies }: Call): string =>
  cookies['checkout.vtex.com']?.replace('__ofid=', '') ?? '';

/** The cart that a customer's cookie leads back to, if the store knows it. */
export const cartOfCookie = (call: Call): Cart | undefined =>
  call.store.carts.get(cartIdOfCookie(call));

/** The cart that a request names. Whoever names none means the one of their cookie. */
export function findCart(call: Call, id?: string | null): Cart {
  const cart = id ? call.store.carts.get(id) : cartOfCookie(call);
  if (!cart) throw new Refusal(404, `No existe el carrito "${id ?? ''}"`, 'ORD002');
  return cart;
}

/** Puts a changed cart in the place of what it was, and answers it. */
export function keepCart(cart: Cart, call: Call) {
  const { store } = call;
  const { shelf } = store.assortments[cart.salesChannel];
  const split = { ...cart, lines: splitOffers(cart.lines, shelf) };
  const kept = giveGifts(split, store.gifts, shelf);
  store.carts.set(cart.id, kept);
  return presentCart(kept, call);
}
