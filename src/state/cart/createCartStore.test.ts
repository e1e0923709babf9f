import { toastHost } from '@/framework/toasts/toastHost';

import { crashReporter } from '@/device/crashReports';
import { SafeAreaService } from '@/framework/toasts/SafeAreaService';

import type { CartStoreState } from './CartStoreState';
import { line, notices, openCart, pass, product } from './testing/openCart';
import type { CartItem } from './types';

afterEach(() => jest.useRealTimers());

type Act = (cart: CartStoreState) => unknown;

const rum = product('Ron', { categories: ['/Licores/'] });
const cigars = product('Puros', { categories: ['/Tabaco/'] });
const bread = product('Pan');
/** Ten units, as many as the express store allows. */
const groceries = [
  line('Arroz', 'A', 3, { maximum_units_to_sell: '3' }),
  line('Té', 'B', 3, { maximum_units_to_sell: '4' }),
  line('Té', 'C', 1),
  line('Leche', 'D', 3),
];
const [rice, tea, , milk] = groceries as [CartItem, CartItem, CartItem, CartItem];

test.each<[string, Act, string]>([
  [
    'addItem: ages',
    ({ addItem }) => addItem([rum, cigars]),
    'error 800: Ron, Puros: no están permitidos para tu edad',
  ],
  [
    'addItem: the store',
    ({ addItem }) => addItem(bread),
    'error 800: No puedes agregar más de 10 unidades en total al carrito.',
  ],
  [
    'incrementQuantity: the product',
    ({ incrementQuantity }) => incrementQuantity('A'),
    'error 3000: No puedes agregar más de 3 unidades de este producto',
  ],
  [
    'incrementQuantity: all lines of the product',
    ({ incrementQuantity }) => incrementQuantity('B'),
    'error 800: No puedes agregar más de 4 unidades de este producto en total',
  ],
  [
    'incrementQuantity: the store',
    ({ incrementQuantity }) => incrementQuantity('D'),
    'error 800: No puedes agregar más de 10 unidades en total al carrito',
  ],
  ['incrementQuantity: no such line', ({ incrementQuantity }) => incrementQuantity('Leche'), ''],
  ['decrementQuantity: the last unit', ({ decrementQuantity }) => decrementQuantity('C'), ''],
  ['removeItem: no such line', ({ removeItem }) => removeItem('Pan'), ''],
  [
    'updateQuantity: the store',
    ({ updateQuantity }) => updateQuantity('Leche', 4),
    'error 800: No puedes agregar más de 10 unidades en total al carrito.',
  ],
  [
    'updateCartItem: ages',
    ({ updateCartItem }) => updateCartItem(rum, 1),
    'error 800: No puedes agregar Ron debido a tu edad',
  ],
  [
    'updateCartItem: the product',
    ({ updateCartItem }) => updateCartItem(rice, 4),
    'error 800: No puedes agregar más de 3 unidades de este producto',
  ],
  [
    'updateCartItem: all lines of the product',
    ({ updateCartItem }) => updateCartItem({ ...tea, uniqueId: undefined }, 4),
    'error 800: No puedes agregar más de 4 unidades de este producto en total.',
  ],
  [
    'updateCartItem: the store',
    ({ updateCartItem }) => updateCartItem(milk, 4),
    'error 800: No puedes agregar más de 10 unidades en total al carrito.',
  ],
  [
    'updateCartItem: none of what is not there',
    ({ updateCartItem }) => updateCartItem(bread, 0),
    '',
  ],
])('refused, and nothing changes: %s', async (_, act, notice) => {
  const { cart, platform } = await openCart(groceries, { name: 'vrumo', limitProducts: 10 });
  const { items, queuedItems } = cart();
  expect(await act(cart())).toBe(false);
  expect(notices()).toEqual(notice ? [notice] : []);
  expect(cart().items).toBe(items);
  expect(cart().queuedItems).toBe(queuedItems);
  await pass(5000);
  expect(platform.takeLog()).toEqual([]);
});

test.each<[string, Act, string[], string]>([
  [
    'addItem',
    ({ addItem }) => addItem(bread),
    ['add 800: Se ha agregado el producto al carrito'],
    'add Pan 1',
  ],
  [
    'addItem without a word',
    ({ addItem }) => addItem([bread, rum], { skipToast: true }),
    ['error 800: Ron: no están permitidos para tu edad'],
    'add Pan 1',
  ],
  [
    'addItem of what is there',
    ({ addItem }) => addItem(product('Leche')),
    ['add 800: Se ha agregado el producto al carrito'],
    'set Leche 1',
  ],
  [
    'removeItem',
    ({ removeItem }) => removeItem('Leche'),
    ['error 800: Se ha eliminado el producto del carrito'],
    'set Leche 0',
  ],
  [
    'incrementQuantity',
    ({ incrementQuantity }) => incrementQuantity('D'),
    ['add 800: Se ha modificado la cantidad'],
    'set Leche 4',
  ],
  [
    'decrementQuantity',
    ({ decrementQuantity }) => decrementQuantity('D'),
    ['add 800: Se ha modificado la cantidad'],
    'set Leche 2',
  ],
  ['updateQuantity', ({ updateQuantity }) => updateQuantity('D', 7), [], 'set Leche 7'],
  [
    'updateCartItem',
    ({ updateCartItem }) => updateCartItem(milk, 7),
    ['add 800: Carrito actualizado'],
    'set Leche 7',
  ],
  [
    'updateCartItem of a new product, in no number',
    ({ updateCartItem }) => updateCartItem(bread, NaN),
    ['add 800: Se ha agregado el producto al carrito', 'add 800: Carrito actualizado'],
    'add Pan 1',
  ],
  [
    'updateCartItem to nothing',
    ({ updateCartItem }) => updateCartItem(milk, 0),
    ['error 800: Se ha eliminado el producto del carrito'],
    'set Leche 0',
  ],
])('done, and sent: %s', async (_, act, told, sent) => {
  const { cart, platform } = await openCart(groceries);
  expect(await act(cart())).toBe(true);
  expect(notices()).toEqual(told);
  await pass(2000);
  expect(platform.takeLog()).toEqual([`2000 ${sent}`]);
});

test('a quantity selector stops at what can be had of its product', async () => {
  const { cart } = await openCart(groceries);
  expect(cart().setTempQuantity('Arroz', 2)).toBe(2);
  expect(cart().setTempQuantity('Arroz', 9)).toBe(3);
  expect(cart().setTempQuantity('Pan', 9, product('Pan', { maximum_units_to_sell: '5' }))).toBe(5);
  expect(cart().tempQuantity).toEqual({ Arroz: 3, Pan: 5 });
  expect(notices()).toEqual([
    'error 800: No puedes agregar más de 3 unidades',
    'error 800: No puedes agregar más de 5 unidades',
  ]);
});

test('a product that was also a gift is changed on the line that was bought', async () => {
  const gift = line('Pan', 'A', 1, { isGift: true });
  const { cart } = await openCart([gift, line('Pan', 'B', 1)]);
  expect(await cart().updateCartItem(product('Pan', { maximum_units_to_sell: '4' }), 3)).toBe(true);
  expect(cart().items.map(({ quantity }) => quantity)).toEqual([1, 3]);
});

test('a cart with more than the store allows may shrink', async () => {
  const { cart } = await openCart(groceries, { name: 'vrumo', limitProducts: 5 });
  expect(await cart().updateQuantity('Leche', 2)).toBe(true);
  expect(await cart().updateQuantity('Leche', 3)).toBe(false);
  expect(cart().getTotalQuantity()).toBe(9);
});

test('a failure while adding is told and reported, and changes nothing', async () => {
  const { cart } = await openCart(groceries);
  const record = jest.spyOn(crashReporter, 'setAttributes');
  cart().setContextStorage({} as never);
  expect(await cart().addItem(bread)).toBe(false);
  expect(notices()).toEqual(['error 800: Error al agregar producto al carrito']);
  expect(cart().getTotalQuantity()).toBe(10);
  expect(record).toHaveBeenCalledWith(
    expect.objectContaining({ evento_tipo: 'ADD_ITEM_UNEXPECTED_ERROR', email: 'ana@example.com' }),
  );
});

test('notices stand at the top, clear of the phone itself', async () => {
  const { cart } = await openCart(groceries);
  jest.spyOn(SafeAreaService, 'getTopOffset').mockReturnValueOnce(61);
  cart().removeItem('A');
  const place = { position: 'top', topOffset: 61 };
  expect(toastHost.show).toHaveBeenLastCalledWith(expect.objectContaining(place));
});

describe('warranties', () => {
  const warrantyOf = (parentItemId: string) =>
    product('Garantía', { isWarranty: true, parentItemId, quantity: 1 });

  /** "L2 Garantía 1 of L1": the lines of the cart. */
  const linesOf = ({ items }: CartStoreState) =>
    items.map(({ uniqueId, id, quantity, parentItemId }) =>
      [uniqueId, id, quantity, ...(parentItemId ? ['of', parentItemId] : [])].join(' '),
    );

  const buy = ({ addItem }: CartStoreState, name: string, quantity = 1) =>
    addItem([product(name, { quantity }), warrantyOf(name)]);

  async function buyTwo() {
    const opened = await openCart();
    await buy(opened.cart(), 'Televisor');
    await buy(opened.cart(), 'Radio');
    return opened;
  }

  test.each<[string, Act, string[]]>([
    [
      'at once',
      () => {},
      ['L1 Televisor 1', 'L2 Garantía 1 of L1', 'L3 Radio 1', 'L4 Garantía 1 of L3'],
    ],
    [
      'after another change',
      ({ updateQuantity }) => updateQuantity('Televisor', 2),
      ['L1 Televisor 2', 'L2 Garantía 2 of L1', 'L3 Radio 1', 'L4 Garantía 1 of L3'],
    ],
    [
      'after a second thought',
      async (cart) => {
        cart.removeItem('Televisor');
        await buy(cart, 'Televisor');
        await cart.updateQuantity('Radio', 2);
      },
      ['L1 Televisor 1', 'L2 Garantía 1 of L1', 'L3 Radio 2', 'L4 Garantía 2 of L3'],
    ],
  ])(
    'take the names that the platform gives to them and to what they cover: %s',
    async (_, act, lines) => {
      const { cart } = await buyTwo();
      await act(cart());
      await pass(2000);
      expect(linesOf(cart())).toEqual(lines);
    },
  );

  test.each<[string, Act, string[]]>([
    [
      'one more',
      ({ incrementQuantity }) => incrementQuantity('L3'),
      ['L1 Televisor 1', 'L2 Garantía 1 of L1', 'L3 Radio 2', 'L4 Garantía 2 of L3'],
    ],
    [
      'the product removed',
      ({ removeItem }) => removeItem('Radio'),
      ['L1 Televisor 1', 'L2 Garantía 1 of L1'],
    ],
    [
      'the warranty removed',
      ({ removeItem }) => removeItem('L4'),
      ['L1 Televisor 1', 'L2 Garantía 1 of L1', 'L3 Radio 1'],
    ],
    [
      'bought a second time',
      (cart) => buy(cart, 'Radio', 3),
      ['L1 Televisor 1', 'L2 Garantía 1 of L1', 'L3 Radio 3', 'L4 Garantía 1 of L3'],
    ],
    [
      'the warranty bought again',
      ({ addItem }) => addItem({ ...warrantyOf('Radio'), quantity: 2 }),
      ['L1 Televisor 1', 'L2 Garantía 1 of L1', 'L3 Radio 1', 'L4 Garantía 2 of L3'],
    ],
  ])('go with their own product: %s', async (_, act, lines) => {
    const { cart, platform } = await buyTwo();
    await pass(2000);
    await act(cart());
    expect(linesOf(cart())).toEqual(lines);
    await pass(2000);
    expect(linesOf(cart())).toEqual(lines);
    expect(platform.lines).toHaveLength(lines.length);
  });

  test.each([
    [1, ['L1 Televisor 1', 'L2 Garantía 1 of L1']],
    [0, []],
  ])('cover no more than the store has: %i', async (stock, lines) => {
    const { cart, platform } = await openCart();
    platform.stock.Televisor = stock;
    await buy(cart(), 'Televisor');
    await cart().updateQuantity('Televisor', 2);
    await pass(6000);
    expect(linesOf(cart())).toEqual(lines);
    expect(platform.lines.map(({ quantity }) => quantity)).toEqual(lines.map(() => 1));
  });
});

test('the total counts what the platform asks, and until then the price of the shelf', async () => {
  const { cart } = await openCart();
  await cart().addItem(product('Pan', { quantity: 2 }));
  expect(cart().getTotalPrice()).toBe('$\u00a02.000');
  await pass(2000);
  expect(cart().getTotalPrice()).toBe('$\u00a01.800');
  await cart().incrementQuantity(cart().items[0]!.uniqueId);
  expect(cart().getTotalPrice()).toBe('$\u00a02.700');
});

test('a line answers to the name that it had before the platform gave one', async () => {
  const { cart } = await openCart();
  await cart().addItem(bread);
  const { uniqueId } = cart().items[0]!;
  await pass(2000);
  expect(cart().items[0]!.uniqueId).toBe('L1');
  expect(await cart().incrementQuantity(uniqueId)).toBe(true);
  expect(cart().getQuantityById(uniqueId)).toBe(2);
});
