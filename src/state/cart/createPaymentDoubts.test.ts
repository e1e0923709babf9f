import { line, notices, openCart, pass, product, startCart } from './testing/openCart';

afterEach(() => jest.useRealTimers());

/** An order that was placed so long after the cart went to the checkout, by the phone's clock. */
interface Bought {
  minutes: number;
  skus: string[];
  orderFormId?: string;
}

/** A cart that the platform has forgotten after it was in the checkout. */
async function loseCart(orders?: Bought[]) {
  const opened = await openCart([
    line('Arroz', 'A', 3),
    line('Nevera', 'B', 1),
    line('Garantía', 'C', 1, { isWarranty: true, parentItemId: 'B' }),
  ]);
  const { cart, platform } = opened;
  platform.lines[1]!.bundleItems = [{ id: 'S1', name: 'Instalación', price: 100, quantity: 1 }];
  await cart().syncingOrderForm();
  cart().enterCheckout('c1')();
  // On a second visit the time of the first one counts: the customer may have paid then.
  await pass(600_000);
  cart().enterCheckout('c1')();
  const start = Date.now() - 600_000;
  platform.orders = orders?.map(({ minutes, ...order }) => ({
    time: start + minutes * 60_000,
    ...order,
  }));
  Object.assign(platform, { isLost: true, lines: [] });
  await cart().syncingOrderForm();
  await pass(0);
  return opened;
}

const isPaid = [expect.stringContaining('Este carrito ya se pagó')];

test.each<[string, Bought[] | undefined, string[], unknown[]]>([
  ['nothing when nobody knows', undefined, ['Arroz', 'Nevera', 'Garantía'], []],
  ['nothing without an order', [], ['Arroz', 'Nevera', 'Garantía'], []],
  ['all of it', [{ minutes: 1, skus: ['Arroz', 'Nevera', 'Garantía'] }], [], isPaid],
  [
    'all of it in two orders',
    [
      { minutes: 1, skus: ['Arroz'] },
      { minutes: 1, skus: ['Nevera', 'Garantía'] },
    ],
    [],
    isPaid,
  ],
  ['what was in the order', [{ minutes: 1, skus: ['Arroz'] }], ['Nevera', 'Garantía'], []],
  [
    'nothing of an earlier order',
    [{ minutes: -1, skus: ['Arroz'] }],
    ['Arroz', 'Nevera', 'Garantía'],
    [],
  ],
  [
    'nothing of an order with other goods',
    [{ minutes: 1, skus: ['Arroz', 'Pan'] }],
    ['Arroz', 'Nevera', 'Garantía'],
    [],
  ],
  [
    'nothing of an order that names another cart',
    [{ minutes: 1, skus: ['Arroz', 'Nevera', 'Garantía'], orderFormId: 'c0' }],
    ['Arroz', 'Nevera', 'Garantía'],
    [],
  ],
  [
    'all of it by an order that names this cart, whatever else it holds and the clock says',
    [{ minutes: -300, skus: ['Arroz', 'Nevera', 'Garantía', 'Pan'], orderFormId: 'c1' }],
    [],
    isPaid,
  ],
])("the customer's orders have paid for %s", async (_, orders, inDoubt, told) => {
  const { cart } = await loseCart(orders);
  expect(cart().perhapsPaid.flatMap(({ items }) => items.map(({ id }) => id))).toEqual(inDoubt);
  expect(notices()).toEqual(told);
});

test('what is in doubt waits through a restart, and comes back only when the customer wants it', async () => {
  const { cart, platform } = await loseCart();
  await cart().addItem(product('Arroz'));
  await pass(3000);
  const restarted = startCart(platform);
  await restarted().restored();
  expect(await restarted().takeBack()).toBe(true);
  expect(restarted().perhapsPaid).toEqual([]);
  expect(notices()).toContainEqual(expect.stringContaining('Vuelve a elegir los servicios'));
  await pass(3000);
  // Rice was chosen anew since: its new quantity stays.
  expect(platform.lines).toMatchObject([
    { id: 'Arroz', quantity: 1 },
    { id: 'Nevera', quantity: 1 },
    { id: 'Garantía', quantity: 1 },
  ]);
  expect(restarted().items[2]).toMatchObject({ parentItemId: restarted().items[1]!.uniqueId });
});

test('who has closed the question is not asked anew when no order tells more', async () => {
  const { cart } = await loseCart([]);
  const [asked] = cart().perhapsPaid;
  await cart().findPayment();
  expect(cart().perhapsPaid[0]).toBe(asked);
});

test('goods that the cart refuses stay in doubt', async () => {
  const { cart } = await loseCart();
  cart().setContextStorage({ settings: [{ active: true, limitProducts: 2 }] } as never);
  expect(await cart().takeBack()).toBe(false);
  expect(cart().perhapsPaid).toHaveLength(1);
});

test.each<[string, (cart: ReturnType<Awaited<ReturnType<typeof loseCart>>['cart']>) => unknown]>([
  ['a sign-out', ({ forgetCustomer }) => forgetCustomer()],
  ['a change of stores', ({ moveToStore }) => moveToStore(5, async () => 'express')],
  ['the confirmation of the order', ({ leavePaidCart }) => leavePaidCart('c1')],
])('%s ends the doubt', async (_, act) => {
  const { cart } = await loseCart();
  await act(cart());
  expect(cart().perhapsPaid).toEqual([]);
});
