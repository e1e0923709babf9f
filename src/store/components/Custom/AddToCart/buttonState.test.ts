/*
 * Checks the rules behind the button's label and its disabled state, for single products, kits,
 * cards and the express limit. `line` and `cart` build plain objects with just what those
 * functions read, so no store is needed.
 */
import type { CartItem } from '@/state/cart/types';
import type { StoreSetting } from '@/state/store/types';

import { isAtLimit, kitState, productState, unitsOnCard, type CartContents } from './buttonState';

const line = (id: string, quantity: number, facts: Partial<CartItem> = {}): CartItem => ({
  id,
  uniqueId: id,
  quantity,
  ...facts,
});
const cart = (items: CartItem[], tempQuantity = {}): CartContents => ({
  items,
  tempQuantity,
  // Stays at 5 whatever the items are, so the limit cases can pass an empty cart.
  getTotalQuantity: () => 5,
});

// An undefined choice never equals a count, so the button stays on; 0 chosen with 0 in the cart
// are equal, which turns it off.
test.each([
  [undefined, 0, 'Agregar', 'on'],
  [1, 0, 'Agregar', 'on'],
  [0, 0, 'Agregar', 'off'],
  [2, 2, 'Agregado', 'off'],
  [3, 2, 'Actualizar', 'on'],
  [undefined, 2, 'Actualizar', 'on'],
  [0, 2, 'Eliminar', 'on'],
])('%s chosen and %d in the cart: %s, %s', (chosen, inCart, label, state) => {
  expect(productState({ chosen, inCart })).toEqual({ label, isDisabled: state === 'off' });
});

// Each pair is [chosen, inCart]. In [[1, 1], [2, 0]] a wanted part is still missing, so "Agregar"
// wins over "Actualizar"; in [[0, 1], [undefined, 0]] the second pair is dropped and 0 against 1
// counts as a change.
test.each([
  ['nothing', [], 'Agregar', 'off'],
  ['nothing chosen', [[0, 0]], 'Agregar', 'off'],
  ['a first part', [[1, 0], [0, 0]], 'Agregar', 'on'], // prettier-ignore
  ['one more part', [[1, 1], [2, 0]], 'Agregar', 'on'], // prettier-ignore
  ['a changed part', [[1, 1], [2, 1]], 'Actualizar', 'on'], // prettier-ignore
  ['all as chosen', [[1, 1], [2, 2], [0, 0]], 'Agregado', 'on'], // prettier-ignore
  ['a part taken out', [[0, 1], [undefined, 0]], 'Actualizar', 'on'], // prettier-ignore
])('a kit with %s: %s', (_, parts, label, state) => {
  const units = parts.map(([chosen, inCart]) => ({ chosen, inCart: inCart! }));
  expect(kitState(units)).toEqual({ label, isDisabled: state === 'off' });
});

test('a card takes a 0 that was left on the page for no choice, and no gift for the product', () => {
  // Its 4 units must not appear as `inCart`, even when it stands before the real line of 2.
  const gift = line('a', 4, { isGift: true });
  expect(unitsOnCard('a', cart([gift], { a: 0 }))).toEqual({ inCart: 0 });
  expect(unitsOnCard('a', cart([gift, line('a', 2)], { a: 0 }))).toEqual({ chosen: 0, inCart: 2 });
});

test.each([
  [undefined, false],
  [{ active: false, limitProducts: 5 }, false],
  [{ active: true, limitProducts: 5 }, true],
  [{ active: true, limitProducts: 4 }, false],
  [{ active: true, limitProducts: null }, false],
])('with 5 units the limit of %j is reached: %s', (express, isReached) => {
  expect(isAtLimit(express as StoreSetting | undefined, cart([]))).toBe(isReached);
});
