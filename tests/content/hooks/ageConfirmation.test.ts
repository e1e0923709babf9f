/*
 * Checks that a confirmation of age is written to the cart and to a separate record, and that it
 * is read back for that cart alone. The order form id in useCartStore links the steps: openCart
 * puts it there, and the expected paths of both writes contain it. Faults set in the shop then
 * show which outcome each kind of failure leads to.
 */
import { useCartStore } from '@/state/cart/useCartStore';
import { readAgeConfirmation } from '@/state/checkout/age/readAgeConfirmation';
import { setCustomDataValidationAge } from '@/state/checkout/age/setCustomDataValidationAge';

import { openApp } from './openApp';
import { openShop } from './openShop';

const shop = openShop();
/**
 * Months count from zero in Date, so 4 is May and the date is written as "1990-05-12".
 */
const proof = {
  documentType: 'Cédula de ciudadanía',
  documentNumber: '1020304050',
  birthDate: new Date(1990, 4, 12),
  termsAccepted: true,
};

async function openCart() {
  const app = await openApp(shop.url);
  const fill = async () => useCartStore.getState().saveOrderFormId(await app.fillCart('9001'));
  // The id must be in the store before a test reads or writes a confirmation. Tests get fill as
  // well, to go on to another cart.
  await fill();
  return { ...app, fill };
}
/** Has requests that match fail in this way. */
const spoil = (match: string, kind: string, times?: number) =>
  shop.control('POST', 'faults', { match, kind, times });
/**
 * These beginnings of requests serve twice: to build the expected entries of seen, and to choose
 * which request a fault hits.
 */
const [inCart, inRecords] = ['PUT /api/checkout', 'PUT /api/dataentities'];

test('an adult is asked once for each cart', async () => {
  const { hooks, fill, seen } = await openCart();
  expect(await readAgeConfirmation(hooks)).toMatchObject({ answer: false });
  // Emptied in place, since the app goes on writing to this same array. Requests from filling and
  // reading the cart would otherwise stand before the two writes.
  seen.length = 0;
  expect(await setCustomDataValidationAge(proof, hooks)).toBe('confirmed');
  const written = {
    typeDocument: 'Cédula de ciudadanía',
    numberDocument: '1020304050',
    birthDate: '1990-05-12',
    registerDate: expect.stringMatching(/^\d{4}-.*Z$/),
    checkTerms: 'true',
  };
  const { orderFormId } = useCartStore.getState();
  // The order counts: first the cart, then the record, both with the same body.
  expect(seen).toEqual([
    [`${inCart}/pub/orderForm/${orderFormId}/customData/validation-age`, written],
    [`${inRecords}/VE/documents/${orderFormId}`, written],
  ]);
  expect(await readAgeConfirmation(hooks)).toMatchObject({ answer: true });

  // The customer is the same, but the new cart has no confirmation, so the question is open again.
  await fill();
  expect(await readAgeConfirmation(hooks)).toMatchObject({ answer: false });
});

// With "drop" limited to one time, the second attempt gets through. A refusal by the cart ends in
// "failed", while one by the records comes after the cart has the data, hence "in-cart-only".
test.each([
  ['an answer that got lost is looked up', inCart, 'lose-answer', undefined, 'confirmed'],
  ['a request that got lost is sent again', inCart, 'drop', 1, 'confirmed'],
  ['a cart that refuses it has nothing', inCart, 'refuse', undefined, 'failed'],
  ['a cart has it without its record', inRecords, 'refuse', undefined, 'in-cart-only'],
])('%s', async (_, match, kind, times, outcome) => {
  const { hooks } = await openCart();
  await spoil(match!, kind!, times as number | undefined);
  expect(await setCustomDataValidationAge(proof, hooks)).toBe(outcome);
  await shop.control('DELETE', 'faults');
  // Once the faults are gone the same call must succeed, even for a cart that already has the data
  // from the first attempt.
  expect(await setCustomDataValidationAge(proof, hooks)).toBe('confirmed');
});

test('a cart that nobody can read says nothing of an age', async () => {
  const { hooks } = await openCart();
  await shop.lose('orderForm');
  // An unreadable cart is kept apart from an answer of false, which would mean that the cart was
  // read and has no confirmation.
  expect(await readAgeConfirmation(hooks)).toEqual({ came: 'nothing' });
});
