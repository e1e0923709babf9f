import type { PlainStorage } from '@/device/storage';

import { cartStorage } from './cartStorage';
import { emptyCart } from './emptyCart';
import type { CartItem } from './types';

const bread: CartItem = { id: 'Pan', uniqueId: 'A', quantity: 1 };
const cart = (quantity: number) => ({
  version: 0,
  state: {
    orderFormId: 'c1',
    items: [{ ...bread, quantity }],
    queuedItems: [bread],
    perhapsPaid: [],
    keptCarts: [],
    openedAt: 1,
  },
});

function openStorage(texts: Record<string, string> = {}) {
  const setItems = jest.fn(async (added: object) => void Object.assign(texts, added));
  const storage = { getItem: async (key: string) => texts[key] ?? null, setItems };
  return { texts, setItems, storage: cartStorage(storage as unknown as PlainStorage) };
}

const turn = () => new Promise((resolve) => setTimeout(resolve));

test('the lines lie where other code reads them, and what waits to be sent beside them', async () => {
  const { texts, storage } = openStorage();
  storage.setItem('cart-storage', cart(2));
  await turn();
  expect(JSON.parse(texts['cart-storage']!)).toEqual({
    version: 0,
    state: {
      orderFormId: 'c1',
      items: [{ ...bread, quantity: 2 }],
      perhapsPaid: [],
      keptCarts: [],
    },
  });
  expect(await openStorage(texts).storage.getItem('cart-storage')).toEqual(cart(2));
});

test.each([
  [{}, true],
  [{ items: [null] }, false],
  [{ perhapsPaid: undefined }, false],
])('a cart that waits for its customer with %j is kept: %s', async (change, isKept) => {
  const known = { ...emptyCart, openedAt: 1, items: [bread], perhapsPaid: [], ...change };
  const keptCart = { orderFormId: 'c0', email: 'ana@example.com', salesChannel: 1, known };
  const { storage } = openStorage({
    'cart-storage': JSON.stringify({ state: { items: [], keptCarts: [keptCart] }, version: 0 }),
  });
  const stored = await storage.getItem('cart-storage');
  expect(stored?.state.keptCarts).toEqual(isKept ? [keptCart] : []);
});

test.each([
  [null, false],
  ['__ofid=c1', true],
])('an earlier version’s cart stays with %j in the address machine: %s', async (idCart, stays) => {
  const { storage } = openStorage({
    'cart-storage': JSON.stringify({ state: { items: [bread], orderFormId: 'c1' }, version: 0 }),
    'geoManager-xstate': JSON.stringify([{ value: 'default', context: { idCart } }, null]),
  });
  expect((await storage.getItem('cart-storage'))?.state.orderFormId).toBe(stays ? 'c1' : undefined);
});

test('changes of one moment share a write, and what changes no line causes none', async () => {
  const { texts, storage, setItems } = openStorage();
  const last = cart(3);
  for (const value of [cart(1), cart(2), last]) storage.setItem('cart-storage', value);
  await turn();
  storage.setItem('cart-storage', { ...last, state: { ...last.state } });
  await turn();
  expect(setItems).toHaveBeenCalledTimes(1);
  expect(texts['cart-storage']).toContain('"quantity":3');
});

test('what is no line, and no cart that may be paid, is left out, and the others stay', async () => {
  const lines = [null, { id: 'Pan' }, bread];
  const paid = { orderFormId: 'c0', since: 1, items: [bread] };
  const perhapsPaid = [null, { ...paid, since: 'x' }, { ...paid, items: [null] }, paid];
  const { storage } = openStorage({
    'cart-storage': JSON.stringify({
      state: { items: lines, perhapsPaid, openedAt: 1 },
      version: 0,
    }),
    'cart-queue-storage': JSON.stringify({ state: { queuedItems: lines }, version: 0 }),
  });
  expect(await storage.getItem('cart-storage')).toEqual({
    state: {
      items: [bread],
      queuedItems: [bread],
      perhapsPaid: [paid],
      keptCarts: [],
      openedAt: 1,
    },
    version: 0,
  });
});

test.each(['', 'null', '{"state":', '{"state":null}', '{"state":{"queuedItems":"[]"}}'])(
  'the lines stay when what waits to be sent is %j',
  async (queue) => {
    jest.spyOn(console, 'warn').mockImplementation();
    const { version, state } = cart(2);
    const { storage } = openStorage({
      'cart-storage': JSON.stringify({ version, state: { ...state, queuedItems: undefined } }),
      'cart-queue-storage': queue,
    });
    const kept = { version, state: { ...state, queuedItems: [] } };
    expect(await storage.getItem('cart-storage')).toEqual(kept);
  },
);

test.each([
  ['nothing', {}],
  ['half a text', { 'cart-storage': '{"state":' }],
  ['no lines', { 'cart-storage': '{"state":{"items":"[]"},"version":0}' }],
  ['no state', { 'cart-storage': 'null' }],
])('from %s the cart starts empty', async (_, texts) => {
  jest.spyOn(console, 'warn').mockImplementation();
  expect(await openStorage(texts).storage.getItem('cart-storage')).toBeNull();
});
