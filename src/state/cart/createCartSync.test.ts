import { crashReporter } from '@/device/crashReports';
import { storage } from '@/device/storage';
import { answered } from '@/framework/requests/Reply';
import { forgetCustomer } from '@/framework/storage/sessionCookies';

import type { CartStoreState } from './CartStoreState';
import { normalizeProducts } from './requests/normalizeProducts';
import type { Platform } from './testing/Platform';
import { line, notices, openCart, pass, product, startCart } from './testing/openCart';
import type { OrderFormLine } from './types';

const report = jest.spyOn(crashReporter, 'setAttributes');
const kindsOfReports = () =>
  report.mock.calls
    .splice(0)
    .map(([{ evento_tipo, operation, order_form_id }]) =>
      [evento_tipo, operation, order_form_id].filter(Boolean).join(' '),
    );

beforeEach(() => {
  for (const method of ['warn', 'error'] as const) jest.spyOn(console, method).mockImplementation();
});
afterEach(() => jest.useRealTimers());

const goodsInDoubt = ({ perhapsPaid }: CartStoreState) =>
  perhapsPaid.flatMap(({ items }) => items.map(({ id }) => id));

const groceries = [
  line('Arroz', 'A', 1, { maximum_units_to_sell: '12' }),
  line('Leche', 'B', 1),
  line('Té', 'C', 1),
];

test('changes leave together, two seconds after the last: new lines, quantities, removals', async () => {
  const { cart, platform } = await openCart(groceries);
  cart().removeItem('C');
  await pass(1900);
  await cart().incrementQuantity('A');
  await cart().addItem(product('Pan'));
  await pass(1900);
  await cart().incrementQuantity('A');
  await cart().addItem(product('Queso'));
  await pass(2000);
  expect(platform.takeLog()).toEqual([
    '5800 add Pan 1, Queso 1',
    '5800 set Arroz 3',
    '5800 set Té 0',
  ]);
  expect(cart().queuedItems).toEqual([]);
});

test('a change that comes while an answer is awaited stays on the screen, and leaves afterwards', async () => {
  const { cart, platform } = await openCart();
  platform.answersAfter = 500;
  await cart().addItem(product('Pan'));
  await pass(2200);
  await cart().incrementQuantity(cart().items[0]!.uniqueId);
  await pass(400);
  expect(cart().items).toMatchObject([{ uniqueId: 'L1', quantity: 2 }]);
  await pass(5000);
  expect(platform.takeLog()).toEqual(['2000 add Pan 1', '5500 set Pan 2']);
});

test('a line that came from the platform keeps its seller', async () => {
  const { cart, platform } = await openCart(groceries);
  const update = jest.spyOn(platform.requests, 'updateItemsToCartFetch');
  await cart().incrementQuantity('A');
  await pass(2000);
  expect(normalizeProducts(update.mock.lastCall![0])).toMatchObject([{ seller: 'Norvanta' }]);
});

test('what the platform has said of earlier changes is not told again', async () => {
  const { cart, platform } = await openCart(groceries);
  const change = platform.requests.updateItemsToCartFetch;
  jest.spyOn(platform.requests, 'updateItemsToCartFetch').mockImplementation(async (...wishes) => {
    const answer = await change(...wishes);
    const old = { code: 'withoutStock', text: 'Queso', status: 'error' };
    answer.data!.updateItems!.messages = { generalMessages: [old] };
    return answer;
  });
  await cart().incrementQuantity('A');
  notices();
  expect(await cart().settle()).toBe(true);
  await pass(0);
  expect(notices()).toEqual([]);
  platform.lines[1]!.availability = 'withoutStock';
  await cart().incrementQuantity('A');
  notices();
  expect(await cart().settle()).toBe(false);
  await pass(0);
  expect(notices()).toEqual(['error 2000: Producto no disponible']);
});

test('nobody misses units of a product that they take from one seller and add from another', async () => {
  const { cart } = await openCart([line('Té', 'A', 3), line('Té', 'B', 1, { seller: 'ruedas' })]);
  cart().decrementQuantity('A');
  await cart().incrementQuantity('B');
  expect(await cart().settle()).toBe(true);
  expect(cart().items.map(({ quantity }) => quantity)).toEqual([2, 2]);
});

test.each([
  ['was carried out is not waited for', true, 17_000],
  ['may still be is not sent again', false, 62_000],
])('an addition without an answer that %s', async (_, isDone, settledAfter) => {
  const { cart, platform } = await openCart([line('Pan', 'A', 1)]);
  const change = platform.requests.addToCartFetch;
  jest.spyOn(platform.requests, 'addToCartFetch').mockImplementationOnce(async (...wishes) => {
    if (isDone) change(...wishes);
    await new Promise((resolve) => setTimeout(resolve, 60_000));
    return isDone ? { errors: new Error('given up') } : change(...wishes);
  });
  await cart().addItem(product('Queso'));
  await pass(settledAfter - 100);
  expect(cart().isSyncing).toBe(true);
  await pass(200);
  expect(cart().isSyncing).toBe(false);
  await pass(60_000);
  expect(platform.lines.map(({ id, quantity }) => [id, quantity])).toEqual([
    ['Pan', 1],
    ['Queso', 1],
  ]);
  expect(cart().items).toMatchObject([{ id: 'Pan' }, { id: 'Queso', quantity: 1 }]);
});

test('quantities without an answer are soon set again, and never come after the next ones', async () => {
  const { cart, platform } = await openCart(groceries);
  const change = platform.requests.updateItemsToCartFetch;
  jest
    .spyOn(platform.requests, 'updateItemsToCartFetch')
    .mockImplementationOnce(async (wishes, orderFormId, signal) => {
      await new Promise((resolve) => setTimeout(resolve, 30_000));
      return signal?.aborted ? { errors: new Error('given up') } : change(wishes, orderFormId);
    });
  await cart().incrementQuantity('A');
  await pass(18_000);
  expect(platform.lines[0]).toMatchObject({ id: 'Arroz', quantity: 2 });
  await cart().incrementQuantity('A');
  await pass(60_000);
  expect(platform.lines[0]).toMatchObject({ id: 'Arroz', quantity: 3 });
});

test.each([
  ['at once', 0, 1],
  ['late', 40_000, 3],
])('a quantity that is set %s, and never answered in time, is no failure', async (_, ms, times) => {
  const { cart, platform } = await openCart(groceries);
  const change = platform.requests.updateItemsToCartFetch;
  const sending = jest
    .spyOn(platform.requests, 'updateItemsToCartFetch')
    .mockImplementation(async (...wishes) => {
      await new Promise((resolve) => setTimeout(resolve, ms));
      change(...wishes);
      await new Promise((resolve) => setTimeout(resolve, 60_000));
      return { errors: new Error('given up') };
    });
  await cart().incrementQuantity('A');
  notices();
  await pass(120_000);
  expect(notices()).toEqual([]);
  expect(sending).toHaveBeenCalledTimes(times);
  expect(cart()).toMatchObject({ items: [{ quantity: 2 }, {}, {}], queuedItems: [] });
});

test.each([
  ['a detail of a product', (lines: unknown[]) => lines],
  ['a line', ([, ...others]: unknown[]) => [null, ...others]],
])('an answer that lacks %s counts all the same', async (_, leave) => {
  const { cart, platform } = await openCart(groceries);
  const change = platform.requests.updateItemsToCartFetch;
  const sending = jest
    .spyOn(platform.requests, 'updateItemsToCartFetch')
    .mockImplementation(async (...wishes) => {
      const cart = (await change(...wishes)).data!.updateItems!;
      const updateItems = { ...cart, items: leave(cart.items!) as OrderFormLine[] };
      return { data: { updateItems }, errors: [{ message: 'No specifications' }] };
    });
  await cart().incrementQuantity('A');
  notices();
  await pass(10_000);
  expect(notices()).toEqual([]);
  expect(sending).toHaveBeenCalledTimes(1);
  expect(cart().items).toMatchObject([{ id: 'Arroz', quantity: 2 }, {}, {}]);
});

test('what is put into the cart and taken out again is never sent', async () => {
  const { cart, platform } = await openCart(groceries);
  await cart().addItem(product('Pan'));
  cart().removeItem('Pan');
  await pass(5000);
  expect(platform.takeLog()).toEqual([]);
  expect(cart().queuedItems).toEqual([]);
});

const failed = 'error 2000: No pudimos actualizar tu carrito. Revísalo.';

test.each<[string, string, (cart: CartStoreState) => unknown, string[], string]>([
  [
    'an addition',
    'add',
    ({ addItem }) => addItem(product('Pan')),
    ['2000 add Pan 1', '2500 read', '2500 add Pan 1', '3500 read', '3500 add Pan 1', '3500 read'],
    'API_CALL_FAILURE CART_ADD_ITEMS c1',
  ],
  [
    'a quantity',
    'set',
    ({ incrementQuantity }) => incrementQuantity('A'),
    [
      '2000 set Arroz 2',
      '2500 read',
      '2500 set Arroz 2',
      '3500 read',
      '3500 set Arroz 2',
      '3500 read',
    ],
    'API_CALL_FAILURE CART_UPDATE_ITEMS c1',
  ],
  [
    'a removal',
    'set',
    ({ removeItem }) => removeItem('A'),
    [
      '2000 set Arroz 0',
      '2500 read',
      '2500 set Arroz 0',
      '3500 read',
      '3500 set Arroz 0',
      '3500 read',
    ],
    'REMOVE_ITEMS_FAILURE CART_REMOVE_ITEMS c1',
  ],
])(
  '%s is tried three times; then it is told, reported, and the cart read',
  async (_, name, act, log, kind) => {
    const { cart, platform } = await openCart(groceries);
    const { items } = cart();
    platform.failing = { name, times: 3 };
    await act(cart());
    notices();
    kindsOfReports();
    await pass(9000);
    expect(platform.takeLog()).toEqual(log);
    expect(notices()).toEqual([failed]);
    expect(kindsOfReports()).toEqual([kind]);
    expect(cart().items).toEqual(items);
    expect(cart().queuedItems).toEqual([]);
  },
);

test('a request that succeeds at last is no failure', async () => {
  const { cart, platform } = await openCart(groceries);
  platform.failing = { name: 'add', times: 2 };
  await cart().addItem(product('Pan'));
  notices();
  kindsOfReports();
  await pass(9000);
  expect(cart().items.map(({ uniqueId }) => uniqueId)).toEqual(['A', 'B', 'C', 'L1']);
  expect([...notices(), ...kindsOfReports()]).toEqual([]);
});

test.each([
  [0, 'Producto no disponible', ['2000 add Pan 5', '2000 read'], 0],
  [3, 'Número de unidades no disponibles', ['2000 add Pan 5'], 3],
])('with %i in stock the customer is told: %s', async (units, text, log, got) => {
  const { cart, platform } = await openCart();
  platform.stock = { Pan: units };
  await cart().addItem(product('Pan', { quantity: 5 }));
  notices();
  await pass(2001);
  expect(notices()).toEqual([`error 2000: ${text}`]);
  expect(platform.takeLog()).toEqual(log);
  expect(cart().getTotalQuantity()).toBe(got);
});

test('who gets a product without its warranty is told of the warranty alone', async () => {
  const { cart, platform } = await openCart();
  platform.stock = { Garantía: 0 };
  const warranty = product('Garantía', { isWarranty: true, parentItemId: 'Televisor' });
  await cart().addItem([product('Televisor'), warranty]);
  notices();
  await pass(2001);
  expect(notices()).toEqual(['error 2000: Garantía extendida no disponible']);
  expect(cart().items).toMatchObject([{ id: 'Televisor', quantity: 1 }]);
});

test('changes that have no cart of the platform open one', async () => {
  const { cart, platform } = await openCart();
  cart().saveOrderFormId(undefined);
  await pass(5000);
  expect(cart().orderFormId).toBeUndefined();
  await cart().addItem(product('Pan'));
  await pass(2000);
  expect(cart()).toMatchObject({ orderFormId: 'c2', items: [{ id: 'Pan', uniqueId: 'L1' }] });
  expect(platform.takeLog()).toEqual(['7000 read', '7000 add Pan 1']);
});

test('while the platform gives none, they wait and it is asked again', async () => {
  const { cart, platform } = await openCart();
  cart().saveOrderFormId(undefined);
  kindsOfReports();
  const open = jest.spyOn(platform, 'openCart').mockResolvedValue(undefined);
  await cart().addItem(product('Pan'));
  await pass(5000);
  expect(kindsOfReports()).toEqual(['NO_ORDER_FORM_ID CART_SYNC']);
  expect(cart().getTotalQuantity()).toBe(1);

  open.mockRestore();
  await pass(7000);
  expect(platform.lines).toMatchObject([{ id: 'Pan', quantity: 1 }]);
});

test('what a customer had in the cart is gone after their sign-out, and the next one gets another', async () => {
  const { cart, platform } = await openCart(groceries);
  await cart().incrementQuantity('A');
  await cart().forgetCustomer();
  expect(cart()).toMatchObject({ orderFormId: undefined, items: [], queuedItems: [] });
  await pass(5000);
  expect(platform.takeLog()).toEqual(['0 empty']);
  expect(await cart().ensureCart()).toBe('c2');
});

test('a sign-out empties no cart that may be about to become an order', async () => {
  const { cart, platform } = await openCart(groceries);
  cart().enterCheckout('c1')();
  await cart().forgetCustomer();
  await pass(5000);
  expect(cart().items).toEqual([]);
  expect(platform.takeLog()).toEqual([]);
});

test('a cart that opens while a customer signs out is for nobody', async () => {
  const { cart } = await openCart(groceries);
  const open = async () => {
    await forgetCustomer();
    await cart().forgetCustomer();
    return 'express';
  };
  expect(await cart().moveToStore(5, open)).toBe(false);
  expect(cart()).toMatchObject({ orderFormId: undefined, salesChannel: undefined });
});

test('the next cart gets what was in one that the platform has lost', async () => {
  const { cart, platform } = await openCart([
    line('Cama', 'A', 2),
    line('Garantía', 'B', 2, { isWarranty: true, parentItemId: 'A' }),
    line('Bolsa', 'C', 1, { isGift: true }),
  ]);
  Object.assign(platform, { isLost: true, lines: [] });
  await cart().syncingOrderForm();
  expect(cart().getTotalQuantity()).toBe(4);
  await pass(2000);
  expect(cart().orderFormId).toBe('c2');
  expect(cart().items).toMatchObject([
    { id: 'Cama', uniqueId: 'L1', quantity: 2 },
    { id: 'Garantía', uniqueId: 'L2', quantity: 2, parentItemId: 'L1' },
  ]);
});

test.each<[string, (cart: CartStoreState, platform: Platform) => unknown]>([
  ['the store loses the cart', (_, platform) => Object.assign(platform, { isLost: true })],
  ['the customer signs in', ({ moveToAccount }) => moveToAccount()],
])('a gift that no read has told of isn’t bought when %s', async (_, act) => {
  const { cart, platform } = await openCart();
  const change = platform.requests.addToCartFetch;
  jest.spyOn(platform.requests, 'addToCartFetch').mockImplementationOnce((...wishes) => {
    platform.giveAway('Taza');
    return change(...wishes);
  });
  await cart().addItem([product('Café'), product('Muestra')]);
  await pass(2000);
  expect(cart().items.map(({ id, isGift }) => [id, isGift])).toEqual([
    ['Taza', true],
    ['Café', false],
    // Free too, but chosen by the customer.
    ['Muestra', false],
  ]);

  await act(cart(), platform);
  await cart().syncingOrderForm();
  await pass(3000);
  expect(platform.lines.map(({ id }) => id)).toEqual(['Café', 'Muestra']);
});

test('a gift that sells out keeps nobody from paying', async () => {
  const { cart, platform } = await openCart([
    groceries[0]!,
    line('Taza', 'G', 1, { isGift: true }),
  ]);
  for (const line of platform.lines) line.availability = 'withoutStock';
  await cart().syncingOrderForm();
  expect(cart().unavailableChangedItems).toMatchObject([{ id: 'Arroz' }]);
});

test('who takes a gift out hears why it comes back, where it does', async () => {
  const gifts = ['Taza', 'Bolsa'].map((id) => line(id, id, 1, { isGift: true }));
  const { cart, platform } = await openCart([groceries[0]!, ...gifts]);
  cart().removeItem('Bolsa');
  await pass(2000);
  expect(notices()).toEqual([expect.stringContaining('eliminado')]);

  platform.giveAway('Taza');
  cart().removeItem('Taza');
  await pass(2000);
  expect(notices()).toEqual([
    expect.stringContaining('eliminado'),
    'info 3000: Este regalo viene con tu compra, sin costo.',
  ]);
});

test.each<[string, (cart: CartStoreState, platform: Platform) => unknown, boolean]>([
  ['the store takes it out', (_, { lines }) => (lines[0]!.bundleItems = []), true],
  [
    'the customer takes it out',
    ({ chooseOffering }, { lines }) =>
      chooseOffering('A', undefined, async () => answered((lines[0]!.bundleItems = []))),
    false,
  ],
  [
    'the store takes it out after they have chosen it once more',
    async ({ chooseOffering, syncingOrderForm }, { lines }) => {
      await chooseOffering('A', 'S1', async () => answered(undefined));
      await syncingOrderForm();
      lines[0]!.bundleItems = [];
    },
    true,
  ],
  ['the customer changes the cart', ({ incrementQuantity }) => incrementQuantity('A'), false],
])('who pays for a chosen service: %s', async (_, act, hasChanged) => {
  const { cart, platform } = await openCart([line('Cama', 'A', 1)]);
  platform.lines[0]!.bundleItems = [{ id: 'S1', name: 'Instalación', price: 100, quantity: 1 }];
  await cart().syncingOrderForm();
  const isOther = cart().watchForChange();
  await act(cart(), platform);
  await pass(5000);
  await cart().syncingOrderForm();
  expect(isOther()).toBe(hasChanged);
});

test('nobody pays a cart that was lost with the services that they had chosen', async () => {
  const { cart, platform } = await openCart([line('Cama', 'A', 1)]);
  platform.lines[0]!.bundleItems = [{ id: 'S1', name: 'Instalación', price: 100, quantity: 1 }];
  await cart().syncingOrderForm();
  Object.assign(platform, { isLost: true, lines: [] });
  const restarted = startCart(platform);
  expect(await restarted().settle()).toBe(false);
  expect(notices()).toEqual([expect.stringContaining('Vuelve a elegir los servicios')]);
  expect(await restarted().settle()).toBe(true);
  expect(restarted().items).toMatchObject([{ id: 'Cama' }]);
});

test.each<[string, (cart: CartStoreState) => unknown, next: string[], inDoubt: string[]]>([
  ['in the checkout', ({ enterCheckout }) => enterCheckout('c1'), [], ['Arroz', 'Leche', 'Té']],
  [
    'read and filled further after the customer had left the checkout',
    async ({ enterCheckout, syncingOrderForm, addItem }) => {
      enterCheckout('c1')();
      await syncingOrderForm();
      await addItem(product('Pan'));
      await pass(2000);
    },
    [],
    ['Arroz', 'Leche', 'Té', 'Pan'],
  ],
  [
    'in the checkout, emptied, and filled anew',
    async ({ enterCheckout, clearCart, addItem }) => {
      enterCheckout('c1')();
      clearCart();
      await addItem(product('Pan'));
      await pass(9000);
    },
    ['Pan'],
    [],
  ],
])('what the next cart gets from one that was %s', async (_, act, next, inDoubt) => {
  const { cart, platform } = await openCart(groceries);
  await act(cart());
  await pass(0);
  // The app ends, and the platform forgets the cart.
  jest.clearAllTimers();
  Object.assign(platform, { isLost: true, lines: [] });
  const restarted = startCart(platform);
  await restarted().syncingOrderForm();
  await restarted().ensureCart();
  await pass(2000);
  expect(restarted().orderFormId).toBe('c2');
  expect(platform.lines.map(({ id }) => id)).toEqual(next);
  expect(restarted().items.map(({ id }) => id)).toEqual(next);
  expect(goodsInDoubt(restarted())).toEqual(inDoubt);
});

test('what is chosen before the phone knows that the cart is gone goes into the next, and nothing else', async () => {
  const { cart, platform } = await openCart(groceries);
  cart().enterCheckout('c1');
  await pass(0);
  // The app ends.
  jest.clearAllTimers();
  Object.assign(platform, { isLost: true, lines: [] });
  const restarted = startCart(platform);
  const insurance = product('Garantía', { isWarranty: true, parentItemId: 'A' });
  await restarted().addItem([product('Pan'), insurance]);
  await restarted().incrementQuantity('B');
  await pass(9000);
  expect(platform.lines).toMatchObject([{ id: 'Pan', quantity: 1 }]);
  expect(restarted()).toMatchObject({ orderFormId: 'c2', items: [{ id: 'Pan' }], queuedItems: [] });
});

test('a cart that was in the checkout keeps its id while that is open; then its customer must look', async () => {
  const { cart, platform } = await openCart(groceries);
  const leaveCheckout = cart().enterCheckout('c1');
  platform.isLost = true;
  await cart().syncingOrderForm();
  expect(cart().orderFormId).toBe('c1');
  leaveCheckout();
  expect(await cart().settle()).toBe(false);
  expect(cart()).toMatchObject({ orderFormId: 'c2', items: [] });
});

test('who signs in keeps a cart that they may have paid', async () => {
  const { cart, platform } = await openCart(groceries);
  cart().enterCheckout('c1')();
  await cart().syncingOrderForm();
  expect(await cart().moveToAccount()).toBe(false);
  expect(cart()).toMatchObject({ orderFormId: 'c1', checkoutCart: 'c1' });
  expect(platform.takeLog()).toEqual(['0 read']);
});

test('what is chosen after an order was placed goes into the next cart, and nothing else', async () => {
  const { cart, platform } = await openCart(groceries);
  cart().enterCheckout('c1');
  await cart().incrementQuantity('A');
  cart().leavePaidCart('c1');
  expect(cart()).toMatchObject({ orderFormId: undefined, items: [], queuedItems: [] });
  await cart().addItem(product('Pan'));
  cart().leavePaidCart('c1');
  await pass(2000);
  expect(platform.takeLog()).toEqual(['2000 read', '2000 add Pan 1']);
  expect(cart()).toMatchObject({ orderFormId: 'c2', items: [{ id: 'Pan' }] });
});

test.each<[string, (platform: Platform) => void, boolean, number]>([
  ['at once, with what comes meanwhile', () => {}, true, 2],
  ['not when the platform has less', ({ stock }) => (stock.Pan = 0), false, 0],
  [
    'not when a change fails',
    ({ failing }) => Object.assign(failing, { name: 'add', times: 9 }),
    false,
    0,
  ],
  ['also into another cart when it is lost', (platform) => (platform.isLost = true), true, 2],
])('who wants to pay has the platform told: %s', async (_, arrange, isSettled, units) => {
  const { cart, platform } = await openCart(groceries);
  arrange(platform);
  platform.answersAfter = 100;
  await cart().addItem(product('Pan'));
  const settling = cart().settle();
  await pass(50);
  await cart().updateQuantity('Pan', 2);
  await pass(5000);
  expect(await settling).toBe(isSettled);
  expect(platform.lines.find(({ id }) => id === 'Pan')?.quantity ?? 0).toBe(units);
});

test.each([
  ['the cart is read until an answer has come', 1, true, 'c2'],
  ['and told when none comes', 2, false, 'c1'],
])('before paying what has nothing to send, %s', async (_, times, isSettled, orderFormId) => {
  const { cart, platform } = await openCart(groceries);
  platform.isLost = true;
  platform.failing = { name: 'read', times };
  await cart().syncingOrderForm();
  expect(await cart().settle()).toBe(isSettled);
  expect(cart()).toMatchObject({ orderFormId, items: groceries.map(({ id }) => ({ id })) });
});

test('who wants to pay waits for their change, and not for the read that follows it', async () => {
  const { cart, platform } = await openCart(groceries);
  platform.answersAfter = 1000;
  await cart().addItem(product('Pan'));
  const isSettled = jest.fn();
  cart().settle({ isReadLater: true }).then(isSettled);
  await pass(500);
  cart().syncingOrderForm();
  await pass(600);
  expect(isSettled.mock.calls).toEqual([[true]]);
  // For a second press the same read is enough.
  cart().settle({ isReadLater: true }).then(isSettled);
  await pass(0);
  expect(isSettled.mock.calls).toEqual([[true], [true]]);
  await pass(5000);
  expect(platform.takeLog()).toEqual(['0 add Pan 1', '1000 read']);
});

test.each<[string, (cart: CartStoreState, platform: Platform) => unknown]>([
  ['that fails', (_, { failing }) => Object.assign(failing, { name: 'read', times: 1 })],
  ['during which somebody else changes the cart', ({ doubtCart }) => setTimeout(doubtCart, 500)],
])('a read %s is followed by another one before anybody pays', async (_, act) => {
  const { cart, platform } = await openCart(groceries);
  platform.answersAfter = 1000;
  act(cart(), platform);
  cart().syncingOrderForm();
  await pass(600);
  const settling = cart().settle();
  await pass(5000);
  expect(await settling).toBe(true);
  expect(platform.takeLog()).toEqual(['0 read', '1000 read']);
});

test.each([
  ['before the customer left it', false],
  ['before the phone ended the app', true],
])(
  'a product is taken out whole though the checkout parted its line %s, and the next read failed',
  async (_, hasEnded) => {
    const { cart, platform } = await openCart([line('Arroz', 'A', 3)]);
    const leaveCheckout = cart().enterCheckout('c1');
    platform.partLine('A');
    await pass(0);
    if (hasEnded) jest.clearAllTimers();
    else leaveCheckout();
    const after = hasEnded ? startCart(platform) : cart;
    platform.failing = { name: 'read', times: 1 };
    await after().syncingOrderForm();
    after().removeItem('A');
    await pass(2000);
    expect(platform.lines).toEqual([]);
  },
);

test('a change reaches the platform while reads fail, also after a visit to the checkout', async () => {
  const { cart, platform } = await openCart(groceries);
  cart().enterCheckout('c1')();
  await cart().syncingOrderForm();
  platform.failing = { name: 'read', times: 9 };
  await cart().syncingOrderForm();
  await cart().incrementQuantity('A');
  await pass(2000);
  expect(platform.lines).toMatchObject([{ id: 'Arroz', quantity: 2 }, {}, {}]);
});

test('a read that fails is reported and leaves the lines', async () => {
  const { cart, platform } = await openCart(groceries);
  const { items } = cart();
  kindsOfReports();
  platform.failing = { name: 'read', times: 1 };
  await cart().syncingOrderForm();
  expect(kindsOfReports()).toEqual(['API_CALL_FAILURE ORDER_FORM_SYNC c1']);
  expect(cart()).toMatchObject({ items, isSyncing: false });
});

test.each([
  ['nothing', '', 'NO_AUTH_DATA_FOUND'],
  ['what nobody can read', '[{"value', 'ASYNC_STORAGE_ACCESS_ERROR'],
])('a phone that has stored %s of its customer reports that', async (_, text, kind) => {
  const { cart } = await openCart();
  await storage.setItem('authentication-xstate', text);
  kindsOfReports();
  await cart().syncingOrderForm();
  await pass(0);
  expect(kindsOfReports()).toEqual([`${kind} USER_DATA_RECOVERY`]);
});

test('the full read tells which lines are gone, but for those that the customer has removed', async () => {
  const { cart, platform } = await openCart(groceries);
  for (const line of platform.lines.slice(1)) line.availability = 'withoutStock';
  cart().removeItem('C');
  await cart().syncingOrderForm();
  expect(cart().unavailableChangedItems).toMatchObject([{ id: 'Leche', name: 'Leche' }]);
  cart().removeItem('Leche');
  expect(cart().unavailableChangedItems).toEqual([]);
});

test('the next start finds the lines, and sends what waited', async () => {
  const { cart, platform } = await openCart(groceries);
  await cart().addItem(product('Pan'));
  cart().removeItem('A');
  await pass(0);
  // The app ends.
  jest.clearAllTimers();

  const restarted = startCart(platform);
  await pass(0);
  expect(restarted().items).toEqual(cart().items);
  await pass(2000);
  expect(platform.lines.map(({ id }) => id)).toEqual(['Leche', 'Té', 'Pan']);
});

test.each([
  ['c1', ['Arroz', 'Leche', 'Té']],
  ['c2', []],
])('the stored lines stay in the cart that they were put into: %s', async (orderFormId, names) => {
  const { platform } = await openCart(groceries);
  const cart = startCart(platform);
  cart().saveOrderFormId(orderFormId);
  await pass(0);
  expect(cart()).toMatchObject({ orderFormId, items: names.map((id) => ({ id })) });
});

test('what is set before the stored cart is there leaves that as it is', async () => {
  const { platform } = await openCart(groceries);
  const stored = await storage.getItem('cart-storage');
  startCart(platform)().setContextStorage({ settings: [], availableVrumo: false });
  await pass(0);
  expect(await storage.getItem('cart-storage')).toBe(stored);
});

test.each([[{ value: 'Tocar' }], ['Tocar']])(
  'a read tells the note about the order, %j, which follows the lines into the next cart',
  async (note) => {
    const { cart, platform } = await openCart(groceries);
    platform.note = note;
    await cart().syncingOrderForm();
    expect(cart().note).toBe('Tocar');
    platform.isLost = true;
    await cart().syncingOrderForm();
    expect(cart()).toMatchObject({ note: 'Tocar', isNoteWaiting: true });
  },
);

test('a cart that could not be read is not taken for an empty one', async () => {
  const { cart, platform } = await openCart();
  platform.failing = { name: 'read', times: 1 };
  await cart().syncingOrderForm();
  expect(cart().hasReadFailed).toBe(true);
  await cart().syncingOrderForm();
  expect(cart().hasReadFailed).toBe(false);
});
