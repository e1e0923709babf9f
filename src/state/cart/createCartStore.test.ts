import { toastHost } from '@/framework/toasts/toastHost';

import { crashReporter } from '@/device/crashReports';
import { SafeAreaService } from '@/framework/toasts/SafeAreaService';

import type { Addition, CartStoreState } from './CartStoreState';
import { warrantiesOf } from './lines/warrantiesOf';
import { line, notices, openCart, pass, product } from './testing/openCart';
import type { CartItem } from './types';

afterEach(() => jest.useRealTimers());

type Act = (cart: CartStoreState) => unknown;
const hasTaken = async (adding: Promise<Addition>) => (await adding).taken.length > 0;

const rum = product('Ron', { categories: ['/Licores/'] });
const cigars = product('Puros', { categories: ['/Tabaco/'] });
const bread = product('Pan');
/** Ten units, as many as the express store allows. */
const groceries = [
  line('Arroz', 'A', 3, { maximum_units_to_sell: '3' }),
  line('Té', 'B', 3, { maximum_units_to_sell: '4' }),
  line('Té', 'C', 1, { seller: 'Casa del Valle' }),
  line('Leche', 'D', 3),
];
const [rice, tea, , milk] = groceries as [CartItem, CartItem, CartItem, CartItem];

test.each<[string, Act, string]>([
  [
    'addItem: ages',
    ({ addItem }) => hasTaken(addItem([rum, cigars])),
    'error 3000: Ron, Puros: no están permitidos para tu edad',
  ],
  [
    'addItem: the store',
    ({ addItem }) => hasTaken(addItem(bread)),
    'error 4000: No puedes agregar más de 10 unidades en total al carrito.',
  ],
  [
    'incrementQuantity: the product',
    ({ incrementQuantity }) => incrementQuantity('A'),
    'error 3000: No puedes agregar más de 3 unidades de este producto',
  ],
  [
    'incrementQuantity: all lines of the product',
    ({ incrementQuantity }) => incrementQuantity('B'),
    'error 3000: No puedes agregar más de 4 unidades de este producto en total',
  ],
  [
    'incrementQuantity: the store',
    ({ incrementQuantity }) => incrementQuantity('D'),
    'error 4000: No puedes agregar más de 10 unidades en total al carrito',
  ],
  ['incrementQuantity: no such line', ({ incrementQuantity }) => incrementQuantity('Leche'), ''],
  ['decrementQuantity: the last unit', ({ decrementQuantity }) => decrementQuantity('C'), ''],
  ['removeItem: no such line', ({ removeItem }) => removeItem('Pan'), ''],
  [
    'updateQuantity: the store',
    ({ updateQuantity }) => updateQuantity('Leche', 4),
    'error 4000: No puedes agregar más de 10 unidades en total al carrito.',
  ],
  [
    'updateCartItem: ages',
    ({ updateCartItem }) => updateCartItem(rum, 1),
    'error 3000: No puedes agregar Ron debido a tu edad',
  ],
  [
    'updateCartItem: the product',
    ({ updateCartItem }) => updateCartItem(rice, 4),
    'error 3000: No puedes agregar más de 3 unidades de este producto',
  ],
  [
    'updateCartItem: all lines of the product',
    ({ updateCartItem }) => updateCartItem({ ...tea, uniqueId: undefined }, 4),
    'error 3000: No puedes agregar más de 4 unidades de este producto en total.',
  ],
  [
    'updateCartItem: the store',
    ({ updateCartItem }) => updateCartItem(milk, 4),
    'error 4000: No puedes agregar más de 10 unidades en total al carrito.',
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
    ({ addItem }) => hasTaken(addItem(bread)),
    ['add 800: Se ha agregado el producto al carrito'],
    'add Pan 1',
  ],
  [
    'addItem of some',
    ({ addItem }) => hasTaken(addItem([bread, rum])),
    ['error 3000: Ron: no están permitidos para tu edad'],
    'add Pan 1',
  ],
  [
    'addItem of what is there',
    ({ addItem }) => hasTaken(addItem(product('Leche'))),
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
    ['add 800: Se ha agregado el producto al carrito'],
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

test('who tells the customer themselves hears what was taken and what is not for their age', async () => {
  const { cart } = await openCart();
  const answer = await cart().addItem([bread, rum], { skipToast: true });
  expect(answer).toEqual({ taken: [bread], forbidden: [rum] });
  expect(notices()).toEqual([]);
});

test('a quantity selector stops at what can be had of its product', async () => {
  const { cart } = await openCart(groceries);
  expect(cart().setTempQuantity('Arroz', 2)).toBe(2);
  expect(cart().setTempQuantity('Arroz', 9)).toBe(3);
  expect(cart().setTempQuantity('Pan', 9, product('Pan', { maximum_units_to_sell: '5' }))).toBe(5);
  expect(cart().tempQuantity).toEqual({ Arroz: 3, Pan: 5 });
  expect(notices()).toEqual([
    'error 3000: No puedes agregar más de 3 unidades',
    'error 3000: No puedes agregar más de 5 unidades',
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
  expect(await hasTaken(cart().addItem(bread))).toBe(false);
  expect(notices()).toEqual(['error 3000: Error al agregar producto al carrito']);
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

describe('the warranties of all products are one line of the platform', () => {
  const warrantyOf = (parentItemId: string, quantity = 1) =>
    product('Garantía', { isWarranty: true, parentItemId, quantity });

  const unitsOf = (lines: { quantity: number }[]) =>
    lines.reduce((sum, { quantity }) => sum + quantity, 0);

  /** "Radio 2+1" are two radios, one of them with a warranty. */
  const shown = ({ items }: CartStoreState) =>
    items
      .filter(({ isWarranty }) => !isWarranty)
      .map((line) => `${line.id} ${line.quantity}+${unitsOf(warrantiesOf(line, items))}`)
      .sort();

  const buy = ({ addItem }: CartStoreState, name: string, quantity = 1) =>
    addItem([product(name, { quantity }), warrantyOf(name)]);

  async function buyTwo() {
    const opened = await openCart();
    await buy(opened.cart(), 'Televisor');
    await buy(opened.cart(), 'Radio');
    return opened;
  }

  const lineOf = ({ items }: CartStoreState, name: string) => items.find(({ id }) => id === name)!;
  const removeWarranty = (cart: CartStoreState, name: string) =>
    cart.removeItem(warrantiesOf(lineOf(cart, name), cart.items)[0]!.uniqueId);

  const changes: [string, Act, string[]][] = [
    ['bought', () => {}, ['Radio 1+1', 'Televisor 1+1']],
    [
      'one more',
      (cart) => cart.incrementQuantity(lineOf(cart, 'Radio').uniqueId),
      ['Radio 2+2', 'Televisor 1+1'],
    ],
    ['the first removed', ({ removeItem }) => removeItem('Televisor'), ['Radio 1+1']],
    ['the second removed', ({ removeItem }) => removeItem('Radio'), ['Televisor 1+1']],
    [
      'the first without its warranty',
      (cart) => removeWarranty(cart, 'Televisor'),
      ['Radio 1+1', 'Televisor 1+0'],
    ],
    [
      'the second without its warranty',
      (cart) => removeWarranty(cart, 'Radio'),
      ['Radio 1+0', 'Televisor 1+1'],
    ],
    ['bought again', (cart) => buy(cart, 'Radio', 3), ['Radio 3+1', 'Televisor 1+1']],
    [
      'more warranties than products',
      ({ addItem }) => addItem(warrantyOf('Radio', 2)),
      ['Radio 1+1', 'Televisor 1+1'],
    ],
    [
      'a second thought',
      async (cart) => {
        cart.removeItem('Televisor');
        await buy(cart, 'Televisor');
        await cart.updateQuantity('Radio', 2);
      },
      ['Radio 2+2', 'Televisor 1+1'],
    ],
  ];

  test.each(
    changes.flatMap(([name, ...change]) => [
      [`${name}, before the platform knows them`, 0, ...change] as const,
      [`${name}, afterwards`, 2000, ...change] as const,
    ]),
  )('yet each goes with its own product: %s', async (_, ms, act, expected) => {
    const { cart, platform } = await buyTwo();
    await pass(ms);
    await act(cart());
    expect(shown(cart())).toEqual(expected);
    await pass(2000);
    expect(shown(cart())).toEqual(expected);
    expect(unitsOf(platform.lines)).toBe(cart().getTotalQuantity());
  });

  test('one whose product could not be removed comes back with it', async () => {
    const { cart, platform } = await buyTwo();
    await pass(2000);
    platform.failing = { name: 'set', times: 3 };
    cart().removeItem('Televisor');
    await pass(9000);
    expect(shown(cart())).toEqual(['Radio 1+1', 'Televisor 1+1']);
  });

  test('when they run out, those that were there stay where they are', async () => {
    const { cart, platform } = await openCart();
    platform.stock.Garantía = 1;
    await buy(cart(), 'Televisor');
    await pass(2000);
    await buy(cart(), 'Radio');
    await pass(2000);
    expect(shown(cart())).toEqual(['Radio 1+0', 'Televisor 1+1']);
  });

  test('when fewer are left than there were, the last change does without', async () => {
    const { cart, platform } = await buyTwo();
    await pass(2000);
    platform.stock.Garantía = 1;
    await cart().updateQuantity('Televisor', 2);
    await pass(2000);
    expect(shown(cart())).toEqual(['Radio 1+1', 'Televisor 2+0']);
  });

  test('those that were bought elsewhere stand alone', async () => {
    const { cart, platform } = await buyTwo();
    await pass(2000);
    platform.lines.find(({ id }) => id === 'Garantía')!.quantity = 5;
    await cart().syncingOrderForm();
    expect(shown(cart())).toEqual(['Garantía 3+0', 'Radio 1+1', 'Televisor 1+1']);
    cart().removeItem('Televisor');
    await pass(2000);
    expect(shown(cart())).toEqual(['Garantía 3+0', 'Radio 1+1']);
    expect(unitsOf(platform.lines)).toBe(5);
  });

  test.each([
    [1, ['Televisor 1+1']],
    [0, []],
  ])('they cover no more than the store has: %i', async (stock, expected) => {
    const { cart, platform } = await openCart();
    platform.stock.Televisor = stock;
    await buy(cart(), 'Televisor');
    await cart().updateQuantity('Televisor', 2);
    await pass(6000);
    expect(shown(cart())).toEqual(expected);
    expect(platform.lines.map(({ quantity }) => quantity)).toEqual(stock ? [1, 1] : []);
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
