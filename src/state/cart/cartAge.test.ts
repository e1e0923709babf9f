import { storage } from '@/device/storage';

import type { CartStoreState } from './CartStoreState';
import type { Platform } from './testing/Platform';
import { line, notices, openCart, pass, product, startCart, withUnits } from './testing/openCart';

beforeEach(() => {
  for (const method of ['warn', 'error'] as const) jest.spyOn(console, method).mockImplementation();
});
afterEach(() => jest.useRealTimers());

const ana = 'ana@example.com';
const groceries = [line('Arroz', 'A', 3), line('Leche', 'B', 1)];
const all = ['1 Leche', '3 Arroz'];

const letPass = (days: number, since = Date.now()) =>
  jest.setSystemTime(since + days * 24 * 60 * 60_000);

/** The next run of the app, so many days later. */
async function comeBackAfter(days: number, platform: Platform) {
  await pass(0);
  const now = Date.now();
  // This sets the clock back, too.
  jest.clearAllTimers();
  letPass(days, now);
  const cart = startCart(platform);
  await cart().restored();
  return cart;
}

/** Tells whether the platform was asked for anything about a cart since this call. */
function watchFor(orderFormId: string, platform: Platform) {
  const { requests } = platform;
  const asked = Object.keys(requests).map((name) => jest.spyOn(requests, name as never));
  const led = (['resumeCart', 'showCart'] as const).map((name) => jest.spyOn(platform, name));
  // In quotes, as a line's random id can have the same letters.
  const id = JSON.stringify(orderFormId);
  return () => JSON.stringify([...asked, ...led].map(({ mock }) => mock.calls)).includes(id);
}

test.each<[string, (cart: CartStoreState) => unknown]>([
  ['', () => {}],
  [
    ', also after somebody has looked at its checkout',
    ({ enterCheckout }) => enterCheckout('c1')(),
  ],
])('a cart moves before the platform forgets it, without any question%s', async (_, act) => {
  const { cart, platform } = await openCart(groceries);
  act(cart());
  const early = await comeBackAfter(50, platform);
  await early().syncingOrderForm();
  expect(early().orderFormId).toBe('c1');
  const later = await comeBackAfter(11, platform);
  await later().syncingOrderForm();
  await pass(5000);
  expect(later()).toMatchObject({ orderFormId: 'c2', perhapsPaid: [], queuedItems: [] });
  expect(withUnits(later().items)).toEqual(all);
  expect(withUnits(platform.lines)).toEqual(all);
  expect(notices()).toEqual([]);
  // Their web browser may have the former one still.
  await platform.resumeCart('c1');
  expect(withUnits(platform.lines)).toEqual(all);
});

test.each<[string, (cart: CartStoreState) => unknown, string[]]>([
  ['reads it', ({ syncingOrderForm }) => syncingOrderForm(), all],
  ['gives it an address', ({ ensureCart }) => ensureCart(), all],
  ['changes it', ({ incrementQuantity }) => incrementQuantity('B'), ['2 Leche', '3 Arroz']],
  ['pays it', ({ settle }) => settle(), all],
  ['empties it', ({ clearCart }) => clearCart(), []],
  ['signs out', ({ forgetCustomer }) => forgetCustomer(), []],
])(
  'nothing goes to a cart that may be somebody else’s by now when its customer %s',
  async (_, act, goods) => {
    const { cart, platform } = await openCart(groceries);
    const wasAsked = watchFor('c1', platform);
    // The app has stayed in memory.
    letPass(86);
    expect(await act(cart())).not.toBe('c1');
    await pass(20_000);
    expect(withUnits(cart().items)).toEqual(goods);
    await cart().ensureCart();
    expect(withUnits(platform.lines)).toEqual(goods);
    expect(wasAsked()).toBe(false);
  },
);

test('a press on "Ir a pagar" goes on though the cart moves on the way', async () => {
  const { cart, platform } = await openCart(groceries);
  letPass(61);
  const [hasLost, hasChanged] = [cart().watchForLoss(), cart().watchForChange()];
  expect(await cart().settle({ isReadLater: true })).toBe(true);
  const settling = cart().settle();
  await pass(5000);
  expect([await settling, hasLost(), hasChanged()]).toEqual([true, false, false]);
  expect(cart().orderFormId).toBe('c2');
  expect(withUnits(platform.lines)).toEqual(all);
});

test('who comes back late without a connection has their goods, and a cart once there is one', async () => {
  const { platform } = await openCart(groceries);
  const open = jest.spyOn(platform, 'openCart').mockResolvedValue(undefined);
  const cart = await comeBackAfter(100, platform);
  await cart().syncingOrderForm();
  await cart().incrementQuantity(cart().items[1]!.uniqueId);
  expect(withUnits(cart().items)).toEqual(['2 Leche', '3 Arroz']);
  open.mockRestore();
  await pass(20_000);
  expect(withUnits(platform.lines)).toEqual(['2 Leche', '3 Arroz']);
});

test('a cart with goods that are missing stays, so that its customer sees which these are', async () => {
  const { cart, platform } = await openCart(groceries);
  platform.stock.Arroz = 0;
  platform.lines[0]!.availability = 'withoutStock';
  letPass(61);
  await cart().syncingOrderForm();
  await pass(5000);
  expect(withUnits(cart().items)).toEqual(all);
  expect(notices()).toEqual([]);
  cart().removeItem('A');
  await pass(5000);
  await cart().syncingOrderForm();
  await pass(5000);
  expect(cart().orderFormId).toBe('c2');
  expect(withUnits(platform.lines)).toEqual(['1 Leche']);
});

test.each([61, 86])('an empty cart of %d days is followed by another at once', async (days) => {
  const { cart } = await openCart();
  letPass(days);
  await cart().syncingOrderForm();
  await pass(0);
  expect(cart().orderFormId).toBe('c2');
});

test('a phone that has forgotten the time leaves no cart for that', async () => {
  const { cart, platform } = await openCart(groceries);
  cart().enterCheckout('c1')();
  // Its battery was empty. Later the network tells it the time.
  const restarted = await comeBackAfter(-4000, platform);
  letPass(4001);
  await restarted().syncingOrderForm();
  await pass(5000);
  expect(restarted()).toMatchObject({ orderFormId: 'c1', perhapsPaid: [] });
});

test('a cart is as old as it is, however late it gets its first goods', async () => {
  const { cart, platform } = await openCart();
  await cart().forgetCustomer();
  await cart().ensureCart();
  const later = await comeBackAfter(86, platform);
  const wasAsked = watchFor('c2', platform);
  await later().addItem(product('Pan'));
  await pass(20_000);
  expect(withUnits(platform.lines)).toEqual(['1 Pan']);
  expect(wasAsked()).toBe(false);
});

test('a cart of an earlier version counts from now on, and so does a kept one', async () => {
  const { cart, platform } = await openCart(groceries);
  await cart().keepCart(ana);
  await pass(0);
  for (const key of ['cart-storage', 'cart-queue-storage']) {
    const stored = (await storage.getItem(key))!;
    await storage.setItem(key, stored.replace(/"openedAt":\d+/g, '"some":0'));
  }
  const first = await comeBackAfter(0, platform);
  await first().syncingOrderForm();
  const second = await comeBackAfter(86, platform);
  const wasAsked = watchFor('c1', platform);
  await second().forgetCustomer();
  await second().moveToAccount(ana);
  await pass(5000);
  expect(withUnits(platform.lines)).toEqual(all);
  expect(wasAsked()).toBe(false);
});
