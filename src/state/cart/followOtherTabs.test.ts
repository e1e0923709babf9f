import { storage } from '@/device/storage';
import { onChangeElsewhere } from '@/device/storage/otherTabs';

import type { createCartStore } from './createCartStore';
import { followOtherTabs } from './followOtherTabs';
import { line, openCart, pass, product, startCart } from './testing/openCart';

jest.mock('@/device/storage/otherTabs', () => ({
  hasOtherTabs: true,
  onChangeElsewhere: jest.fn(),
}));

/** Has a tab hear what the others have stored last. */
function follow(getState: ReturnType<typeof startCart>) {
  followOtherTabs({
    getState,
    setState: (change) => Object.assign(getState(), change),
  } as ReturnType<typeof createCartStore>);
  const [key, listener] = jest.mocked(onChangeElsewhere).mock.lastCall!;
  return async () => listener(await storage.getItem(key));
}

jest.mock('../session/signedInUser', () => ({
  signedInUser: () => ({ email: 'eva@example.co' }),
}));

afterEach(() => jest.useRealTimers());

test('a cart that is paid in one tab is left in all, and they go on with the same next one', async () => {
  const { cart: other, platform } = await openCart([line('Arroz', 'A', 1)]);
  const cart = startCart(platform);
  const hear = follow(cart);
  await cart().restored();
  other().leavePaidCart('c1');
  await pass(0);
  await hear();
  expect(cart()).toMatchObject({ orderFormId: undefined, items: [] });
  await other().ensureCart();
  await pass(0);
  await hear();
  expect(cart().orderFormId).toBe('c2');
});

test('a tab in the other store keeps its cart when one is paid', async () => {
  const { cart: other, platform } = await openCart([line('Arroz', 'A', 1)]);
  const cart = startCart(platform);
  const hear = follow(cart);
  await cart().moveToStore(5, async () => 'express');
  await cart().addItem(product('Agua'));
  await pass(0);
  other().leavePaidCart('c1');
  await pass(0);
  await hear();
  expect(cart()).toMatchObject({ orderFormId: 'express', items: [{ id: 'Agua' }] });
});

test('what one tab has set aside, because it may be paid, is asked in all', async () => {
  const { cart: other, platform } = await openCart([line('Arroz', 'A', 1)]);
  const cart = startCart(platform);
  const hear = follow(cart);
  await cart().restored();
  other().enterCheckout('c1')();
  platform.isLost = true;
  await other().syncingOrderForm();
  await pass(0);
  await hear();
  expect(cart()).toMatchObject({ items: [], perhapsPaid: [{ items: [{ id: 'Arroz' }] }] });
});

test('what waited when another tab was opened is bought once', async () => {
  const { cart: other, platform } = await openCart();
  await other().addItem(product('Pan'));
  await pass(1000);
  const cart = startCart(platform);
  const hear = follow(cart);
  await cart().syncingOrderForm();
  await pass(1500);
  await hear();
  await pass(5000);
  expect(platform.lines).toMatchObject([{ id: 'Pan', quantity: 1 }]);
});

test('a tab whose customer has signed in removes what another one stores of somebody else', async () => {
  const { cart: other, platform } = await openCart([line('Arroz', 'A', 1)]);
  const cart = startCart(platform);
  const hear = follow(cart);
  await cart().restored();
  Object.assign(cart(), { isCustomers: true });
  await other().keepCart('ana@example.co');
  await pass(0);
  await hear();
  expect(cart().keptCarts).toEqual([]);
  await other().keepCart('eva@example.co');
  await pass(0);
  await hear();
  expect(cart().keptCarts).toMatchObject([{ email: 'eva@example.co' }]);
});

test('a kept cart that a tab of another version has stored keeps nobody from leaving a paid one', async () => {
  const { platform } = await openCart([line('Arroz', 'A', 1)]);
  const cart = startCart(platform);
  const hear = follow(cart);
  await cart().restored();
  const { state } = JSON.parse((await storage.getItem('cart-storage'))!);
  const keptCarts = [{ orderFormId: 'c0', email: 'eva@example.co', salesChannel: 1, marks: {} }];
  await storage.setItem('cart-storage', JSON.stringify({ state: { ...state, keptCarts } }));
  await hear();
  cart().leavePaidCart('c1');
  expect(cart()).toMatchObject({ orderFormId: undefined, items: [], keptCarts: [] });
});
