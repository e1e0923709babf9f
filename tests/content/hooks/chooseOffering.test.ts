/*
 * Checks how a service is added to a cart line, exchanged and taken out while the platform's cart
 * is still catching up with the one on the phone. The cart lives in useCartStore, which outlasts a
 * single test, so fillCart resets it first. Tests look lines up anew each time, and faults in the
 * shop stand for refused or lost requests.
 */
import { formatPesos } from '@/framework/utilities/formatPesos';
import { chooseOffering } from '@/state/cart/chooseOffering';
import type { CartItem } from '@/state/cart/types';
import { useCartStore } from '@/state/cart/useCartStore';

import { openApp, type TestedApp } from './openApp';
import { openShop } from './openShop';

const shop = openShop();

const good = (id: string) => ({ id, name: id, price: { value: 1000, itemId: id, sellerId: '1' } });
const [rice, television] = [good('9001'), good('9003')];
/**
 * These prices are in cents: 80_000_00 is 80,000 pesos, which the totals below bear out.
 */
const [installation, withMount] = [
  { id: '77', name: 'Instalación', price: 80_000_00 },
  { id: '78', name: 'Instalación con soporte', price: 150_000_00 },
];

const cart = () => useCartStore.getState();
/**
 * Finds the line by the id of the item, since its uniqueId may still be a temporary one. The line
 * must exist, as nothing here handles a missing one.
 */
const lineOf = ({ id }: { id: string }): CartItem => cart().items.find((line) => line.id === id)!;
const chosen = () => lineOf(television).selectedOffering;

/** Two televisions below rice, all of it still on the phone alone. */
async function fillCart() {
  const app = await openApp(shop.url);
  // The stock has to cover the third television that a test adds later.
  await shop.control('PUT', `stock/${television.id}`, { stock: 5 });
  // Without an order form id the phone begins a new cart, and leftovers of an earlier test can't
  // be synced into it.
  useCartStore.setState({ items: [], queuedItems: [], orderFormId: undefined });
  await cart().addItem([rice, { ...television, quantity: 2 }]);
  return app;
}

const choose = (app: TestedApp, offering?: typeof installation) =>
  chooseOffering(app.hooks, lineOf(television), offering);

test('a service is chosen for a line that the platform is still to get, and charged for each unit', async () => {
  const app = await fillCart();
  expect(lineOf(television).uniqueId).toMatch('temp-');
  expect(await choose(app, installation)).toBe(true);
  expect(chosen()).toEqual(installation);
  const before = cart().getTotalPrice();

  // The platform's answer to a change of the quantity has no services in it.
  await cart().incrementQuantity(lineOf(television).uniqueId);
  expect(await cart().settle()).toBe(true);
  expect(chosen()).toEqual(installation);
  // The totals differ by 1,979,900 pesos: one more television at 1,899,900 and one more
  // installation at 80,000. Charging the service once per line would leave out the second amount.
  expect([before, cart().getTotalPrice()]).toEqual([3_962_200, 5_942_100].map(formatPesos));
});

// Each row gives the fault, the next choice, whether it succeeds, and the name of the service that
// remains, where an empty name means none.
test.each<[string, object | undefined, typeof installation | undefined, boolean, string]>([
  ['another one takes its place', undefined, withMount, true, withMount.name],
  ['none is left', undefined, undefined, true, ''],
  ['a refused one leaves the first', { kind: 'refuse' }, withMount, false, installation.name],
  ['a refused removal leaves it', { kind: 'refuse' }, undefined, false, installation.name],
  ['one whose answer is lost is there', { kind: 'lose-answer' }, withMount, true, withMount.name],
  ['one that is lost is sent again', { kind: 'drop', times: 1 }, withMount, true, withMount.name],
])('after a choice: %s', async (_, fault, next, isChosen, name) => {
  const app = await fillCart();
  await choose(app, installation);
  // The fault is set only after the first choice, so the installation is in place before anything
  // fails.
  if (fault) await shop.control('POST', 'faults', { match: 'offerings', ...fault });
  // The television's line moves up in the platform's cart.
  cart().removeItem(rice.id);
  expect(await choose(app, next)).toBe(isChosen);
  expect(cart().items).toHaveLength(1);
  expect(chosen()?.name ?? '').toBe(name);
  await shop.control('DELETE', 'faults');
  // With the faults gone, the cart is synced and compared again, so the name on the phone must
  // also be what the platform has.
  await cart().syncingOrderForm();
  expect(chosen()?.name ?? '').toBe(name);
});

test('nobody pays a service right away that couldn’t be taken out', async () => {
  const app = await fillCart();
  await choose(app, installation);
  await shop.control('POST', 'faults', { match: 'offerings', kind: 'refuse' });
  // Watching has to begin before the choice, because the function it returns reports on what is
  // lost from then on.
  const hasLost = cart().watchForLoss();
  // Not awaited, so that settling the cart overlaps with the removal that is going to be refused.
  const choosing = choose(app, undefined);
  await cart().settle({ isReadLater: true });
  await cart().settle();
  expect(hasLost()).toBe(true);
  expect(await choosing).toBe(false);
});
