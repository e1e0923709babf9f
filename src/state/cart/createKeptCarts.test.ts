import { savedPart } from './cartStorage';
import type { CartStoreState } from './CartStoreState';
import type { Platform } from './testing/Platform';
import { line, notices, openCart, pass, product, startCart, withUnits } from './testing/openCart';

beforeEach(() => {
  for (const method of ['warn', 'error'] as const) jest.spyOn(console, method).mockImplementation();
});
afterEach(() => jest.useRealTimers());

type Act = (cart: CartStoreState, platform: Platform) => unknown;

const television = product('Televisor');
const warranty = product('Garantía', { isWarranty: true, parentItemId: 'Televisor' });
const rice = product('Arroz');

const ana = 'ana@example.com';

/** Ana has these in the cart, and her sign-in runs out. */
async function endSession() {
  const opened = await openCart([
    line('Televisor', 'A', 1),
    line('Garantía', 'B', 1, { isWarranty: true, parentItemId: 'A' }),
    line('Arroz', 'C', 3),
  ]);
  await opened.cart().keepCart(ana);
  await opened.cart().forgetCustomer();
  return opened;
}

const choose =
  (...products: (typeof rice)[]): Act =>
  async ({ addItem }) => {
    await addItem(products);
    await pass(3000);
  };

const signIn: Act = async ({ moveToAccount }) => {
  await moveToAccount(ana);
  await pass(5000);
};

const all = ['1 Garantía', '1 Televisor', '3 Arroz'];

test.each<[string, Act, string[]]>([
  ['', () => {}, all],
  [', beside what they have chosen since', choose(product('Pan')), [...all, '1 Pan'].sort()],
  [', and of what they have chosen anew the larger number', choose(rice), all],
  [', with one warranty for a product that they insured again', choose(television, warranty), all],
  [
    ', also when they have chosen more',
    choose({ ...rice, quantity: 5 }),
    ['1 Garantía', '1 Televisor', '5 Arroz'],
  ],
  [
    ', without what they have bought as a guest',
    async (cart, platform) => {
      await choose(television, rice)(cart, platform);
      cart.leavePaidCart('c2');
      Object.assign(platform, { isLost: true, lines: [] });
    },
    ['2 Arroz'],
  ],
])('who is signed out unasked finds their cart at the next sign-in%s', async (_, act, goods) => {
  const { cart, platform } = await endSession();
  expect(cart()).toMatchObject({ orderFormId: undefined, items: [] });
  await act(cart(), platform);
  await signIn(cart(), platform);
  expect(cart()).toMatchObject({ orderFormId: 'c1', keptCarts: [], queuedItems: [] });
  expect(withUnits(cart().items)).toEqual(goods);
  expect(withUnits(platform.lines)).toEqual(goods);
  // A warranty is never left without its product.
  cart().removeItem('Televisor');
  await pass(5000);
  expect(withUnits(platform.lines)).toEqual(
    goods.filter((text) => text.endsWith('Arroz') || text.endsWith('Pan')),
  );
});

test.each<[string, Act, string[]]>([
  [
    'paid',
    async ({ leavePaidCart, ensureCart }, platform) => {
      leavePaidCart('c2');
      Object.assign(platform, { isLost: true, lines: [] });
      await ensureCart();
    },
    ['1 Garantía', '1 Televisor', '2 Arroz'],
  ],
  ['emptied', ({ clearCart }) => clearCart(), all],
  ['emptied line by line', ({ removeItem }) => removeItem('Arroz'), all],
  [
    'lost, and perhaps paid',
    async ({ syncingOrderForm }, platform) => {
      Object.assign(platform, { isLost: true, lines: [] });
      await syncingOrderForm();
    },
    ['1 Garantía', '1 Televisor', '2 Arroz'],
  ],
])(
  'who signs in with another cart in the checkout gets theirs back once that is %s',
  async (_, act, goods) => {
    const { cart, platform } = await endSession();
    await choose(rice)(cart(), platform);
    cart().enterCheckout('c2')();
    await signIn(cart(), platform);
    await cart().syncingOrderForm();
    expect(cart()).toMatchObject({ orderFormId: 'c2', items: [{ id: 'Arroz', quantity: 1 }] });
    // The app ends.
    jest.clearAllTimers();
    const restarted = startCart(platform);
    await restarted().restored();
    restarted().resumeFor(ana);
    notices();
    await act(restarted(), platform);
    await pass(9000);
    expect(notices().join()).toContain('Recuperamos tu carrito anterior');
    expect(restarted()).toMatchObject({ orderFormId: 'c1', keptCarts: [] });
    expect(withUnits(restarted().items)).toEqual(goods);
    expect(withUnits(platform.lines)).toEqual(goods);
  },
);

test('nobody pays a cart that has come back before they have seen it', async () => {
  const { cart, platform } = await endSession();
  await choose(rice)(cart(), platform);
  cart().enterCheckout('c2')();
  await signIn(cart(), platform);
  cart().leavePaidCart('c2');
  expect(await cart().settle()).toBe(false);
  expect(await cart().settle()).toBe(true);
});

test('nor in the moment when it comes', async () => {
  const { cart } = await endSession();
  const hasLost = cart().watchForLoss();
  cart().moveToAccount(ana);
  for (let turns = 0; turns < 1000 && !cart().orderFormId; turns++) await undefined;
  expect([cart().orderFormId, hasLost()]).toEqual(['c1', true]);
});

test('who had nothing in their cart hears of none that has come back', async () => {
  const { cart } = await openCart();
  await cart().keepCart(ana);
  await cart().forgetCustomer();
  cart().resumeFor(ana);
  await pass(5000);
  expect(cart()).toMatchObject({ orderFormId: 'c1', keptCarts: [] });
  expect(notices()).toEqual([]);
});

test('a page of the checkout that is left open keeps nobody from their next cart', async () => {
  const { cart, platform } = await openCart([line('Arroz', 'A', 1)]);
  cart().enterCheckout('c1')();
  platform.isLost = true;
  await cart().syncingOrderForm();
  await pass(0);
  cart().enterCheckout('c1');
  cart().leavePaidCart('c1');
  await choose(product('Pan'))(cart(), platform);
  expect(await cart().moveToAccount(ana)).toBe(true);
  await pass(3000);
  expect(withUnits(platform.lines)).toEqual(['1 Pan']);
});

test('who goes to pay while their own cart is on its way pays the one that they see', async () => {
  const { cart, platform } = await endSession();
  await choose(rice)(cart(), platform);
  const { resumeCart } = platform;
  platform.resumeCart = async (orderFormId) => {
    const resumed = await resumeCart(orderFormId);
    cart().enterCheckout('c2');
    return resumed;
  };
  await signIn(cart(), platform);
  expect(cart().orderFormId).toBe('c2');
  expect(withUnits(platform.lines)).toEqual(['1 Arroz']);
});

test('a cart that waits behind another one is still there after a second sign-out', async () => {
  const { cart, platform } = await endSession();
  await choose(product('Pan'))(cart(), platform);
  cart().enterCheckout('c2')();
  await signIn(cart(), platform);
  await cart().keepCart(ana);
  await cart().forgetCustomer();
  await signIn(cart(), platform);
  expect(cart()).toMatchObject({ orderFormId: 'c2', items: [{ id: 'Pan' }] });
  cart().clearCart();
  await pass(9000);
  expect(withUnits(cart().items)).toEqual(all);
});

test('each cart of a customer waits for them, whatever became of the others', async () => {
  const { cart, platform } = await endSession();
  const endAgain = async () => {
    await cart().keepCart(ana);
    // A second time, as when the app was closed before the sign-out.
    await cart().keepCart(ana);
    await cart().forgetCustomer();
  };
  await choose(product('Pan'))(cart(), platform);
  cart().enterCheckout('c2')();
  await signIn(cart(), platform);
  await endAgain();
  cart().leavePaidCart('c2');
  await cart().moveToStore(5, () => platform.openCart());
  await signIn(cart(), platform);
  expect(cart().items).toEqual([]);
  await endAgain();
  await signIn(cart(), platform);
  expect(withUnits(cart().items)).toEqual(all);
});

test('no guest gets a cart that waits when the app was closed before its customer was in', async () => {
  const { cart, platform } = await endSession();
  await choose(rice)(cart(), platform);
  const { resumeCart } = platform;
  platform.resumeCart = () => new Promise(() => {});
  cart().moveToAccount(ana);
  await pass(1000);
  jest.clearAllTimers();
  platform.resumeCart = resumeCart;
  const restarted = startCart(platform);
  await restarted().syncingOrderForm();
  await pass(5000);
  expect(withUnits(restarted().items)).toEqual(['1 Arroz']);
  // When the customer turns out to be signed in, the cart comes back.
  restarted().resumeFor(ana);
  await pass(5000);
  expect(withUnits(restarted().items)).toEqual(all);
});

test('a sign-in that runs out while goods may be paid leaves the question open', async () => {
  const { cart, platform } = await openCart([line('Arroz', 'A', 1)]);
  cart().enterCheckout('c1')();
  platform.isLost = true;
  await cart().syncingOrderForm();
  await pass(0);
  await cart().keepCart(ana);
  await cart().forgetCustomer();
  expect(cart().perhapsPaid).toEqual([]);
  await signIn(cart(), platform);
  expect(cart()).toMatchObject({ items: [], perhapsPaid: [{ items: [{ id: 'Arroz' }] }] });
});

test('a cart that is paid while its customer is signed out waits no more', async () => {
  const { cart } = await endSession();
  cart().leavePaidCart('c1');
  expect(cart().keptCarts).toEqual([]);
});

test('the phone forgets the number of a cart that is paid: it opens the name and address of its customer', async () => {
  const { cart } = await openCart([line('Arroz', 'A', 1)]);
  for (const note of ['enterCheckout', 'noteShown', 'noteBank'] as const) cart()[note]('c1');
  const stored = () => JSON.stringify(savedPart(cart()));
  expect(stored()).toContain('"bankCart":"c1"');
  cart().leavePaidCart('c1');
  expect(stored()).not.toContain('c1');
});

test('a cart goes on waiting when a sign-in of somebody else comes to nothing', async () => {
  const { cart, platform } = await endSession();
  await cart().moveToAccount('luis@example.com');
  await choose(rice)(cart(), platform);
  expect(withUnits(cart().items)).toEqual(['1 Arroz']);
  await cart().forgetCustomer();
  await signIn(cart(), platform);
  expect(withUnits(cart().items)).toEqual(all);
});

test('who signs out themselves has no cart waiting any more', async () => {
  const { cart, platform } = await endSession();
  await choose(rice)(cart(), platform);
  cart().enterCheckout('c2')();
  await signIn(cart(), platform);
  await cart().forgetCustomer();
  expect(cart()).toMatchObject({ keptCarts: [], items: [] });
});

test('a kept cart that may be somebody else’s by now isn’t asked for, and its lines come back', async () => {
  const { cart, platform } = await endSession();
  jest.setSystemTime(Date.now() + 100 * 24 * 60 * 60_000);
  const resume = jest.spyOn(platform, 'resumeCart');
  await signIn(cart(), platform);
  expect(resume).not.toHaveBeenCalledWith('c1');
  expect(withUnits(platform.lines)).toEqual(all);
});

test.each([
  ['', true],
  [', once, though the app was closed before the sign-out', false],
])(
  'who is signed out while their next cart is still to be opened finds their goods%s',
  async (_, isOut) => {
    const { cart, platform } = await openCart([
      line('Televisor', 'A', 1),
      line('Garantía', 'B', 1, { isWarranty: true, parentItemId: 'A' }),
    ]);
    const open = jest.spyOn(platform, 'openCart').mockReturnValue(new Promise(() => {}));
    Object.assign(platform, { isLost: true, lines: [] });
    await cart().syncingOrderForm();
    expect(cart().orderFormId).toBeUndefined();
    // The sign-out waits for nobody.
    await cart().keepCart(ana);
    if (isOut) await cart().forgetCustomer();
    expect(cart().items).toHaveLength(isOut ? 0 : 2);
    await pass(0);
    jest.clearAllTimers();
    open.mockRestore();
    const restarted = startCart(platform);
    await choose(product('Pan'))(restarted(), platform);
    await signIn(restarted(), platform);
    expect(restarted()).toMatchObject({ keptCarts: [], queuedItems: [] });
    expect(withUnits(platform.lines)).toEqual(['1 Garantía', '1 Pan', '1 Televisor']);
  },
);

test('goods that wait for their next cart go to who has chosen them', async () => {
  const { cart, platform } = await openCart([]);
  const open = jest.spyOn(platform, 'openCart').mockResolvedValue(undefined);
  for (const [email, name] of [
    [ana, 'Arroz'],
    ['luz@example.com', 'Pan'],
  ] as const) {
    cart().saveOrderFormId(undefined);
    await cart().addItem(product(name));
    await cart().keepCart(email);
    await cart().forgetCustomer();
  }
  open.mockRestore();
  await signIn(cart(), platform);
  expect(cart().items.map(({ id }) => id)).toEqual(['Arroz']);
});
