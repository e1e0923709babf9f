import type { CartStoreState } from './CartStoreState';
import type { Platform } from './testing/Platform';
import { line, openCart, pass, product, withUnits } from './testing/openCart';

beforeEach(() => {
  for (const method of ['warn', 'error'] as const) jest.spyOn(console, method).mockImplementation();
});
afterEach(() => jest.useRealTimers());

type Act = (cart: CartStoreState, platform: Platform) => unknown;

test.each<[string, Act, string | null | undefined]>([
  ['counts again', () => {}, 'c1'],
  ['counts, once it has opened anew', ({ noteShown }) => noteShown('c1'), 'c1'],
  [
    'counts no more, once the customer has signed in',
    ({ moveToAccount }) => moveToAccount(),
    undefined,
  ],
])('after a refused address the seen page of a cart %s', async (_, act, shownCart) => {
  const { cart, platform } = await openCart([line('Arroz', 'A', 1)]);
  cart().noteShown('c1');
  cart().enterCheckout('c1');
  const remember = cart().forgetShown();
  expect(cart().shownCart).toBeNull();
  await act(cart(), platform);
  remember();
  expect(cart().shownCart).toBe(shownCart);
});

const groceries = [line('Arroz', 'A', 1), line('Leche', 'B', 1)];

test.each<[string, Act, string, string[]]>([
  [
    'can’t be loaded any more, and is emptied',
    ({ clearCart }, platform) => {
      platform.broken = 'c1';
      clearCart();
    },
    'c2',
    ['1 Pan'],
  ],
  [
    'can’t be loaded any more, and is emptied line by line',
    ({ removeItem }, platform) => {
      platform.broken = 'c1';
      for (const { id } of groceries) removeItem(id);
    },
    'c2',
    ['1 Pan'],
  ],
  [
    'can’t be loaded any more, and loses one of two products',
    ({ removeItem }, platform) => {
      platform.broken = 'c1';
      removeItem('Leche');
    },
    'c1',
    ['1 Arroz', '1 Leche'],
  ],
  [
    'could not be read for a moment, and is emptied',
    ({ clearCart }, { failing }) => {
      Object.assign(failing, { name: 'read', times: 2 });
      clearCart();
    },
    'c1',
    ['1 Pan'],
  ],
  [
    'can be read, but not be emptied',
    ({ clearCart }, { failing }) => {
      Object.assign(failing, { name: 'set', times: 3 });
      clearCart();
    },
    'c1',
    ['1 Arroz', '1 Leche', '1 Pan'],
  ],
  [
    'can’t be loaded, and may have what the phone doesn’t know of',
    async ({ clearCart, doubtCart }, platform) => {
      clearCart();
      await pass(5000);
      platform.giveAway('Té');
      doubtCart();
      platform.broken = 'c1';
    },
    'c1',
    ['1 Té'],
  ],
])('the next product after a cart that %s', async (_, act, orderFormId, goods) => {
  const { cart, platform } = await openCart(groceries);
  // After a sign-out that was broken off the present cart is among the kept ones too.
  await cart().keepCart('ana@example.com');
  cart().resumeFor('ana@example.com');
  cart().enterCheckout('c1')();
  cart().doubtCart();
  await act(cart(), platform);
  await cart().syncingOrderForm();
  await cart().addItem(product('Pan'));
  await pass(20_000);
  expect(cart()).toMatchObject({ orderFormId, perhapsPaid: [] });
  expect(withUnits(platform.lines)).toEqual(goods);
});

const ofPartner = product('Bicicleta', {
  price: { value: 1000, itemId: 'Bicicleta', sellerId: 'ruedas' },
});
const buy: Act = ({ addItem }) => addItem(ofPartner);

test.each<[string, Act, string]>([
  ['a partner', buy, 'c2'],
  ['the chain', ({ addItem }) => addItem(product('Bicicleta')), 'c1'],
  [
    'a partner, twice',
    async (cart, platform) => {
      platform.answersAfter = 500;
      await buy(cart, platform);
      await pass(2200);
      await cart.updateQuantity('Bicicleta', 2);
    },
    'c3',
  ],
  [
    'a partner, of which an earlier message is repeated alone',
    (cart, { requests }) => {
      const add = requests.addToCartFetch;
      requests.addToCartFetch = async (...wishes) => {
        const answer = await add(...wishes);
        const old = { code: 'itemQuantityNotAvailable', text: 'Té', status: 'error' };
        answer.data!.addToCart!.messages = { generalMessages: [old] };
        return answer;
      };
      return cart.addItem(ofPartner);
    },
    'c2',
  ],
  [
    'a partner, while the checkout is open',
    async (cart, platform) => {
      await buy(cart, platform);
      cart.enterCheckout('c1');
    },
    'c1',
  ],
])('a cart after a product was refused of %s', async (_, act, orderFormId) => {
  const { cart, platform } = await openCart(groceries);
  cart().enterCheckout('c1')();
  platform.stock = { Bicicleta: 0 };
  await act(cart(), platform);
  await pass(30_000);
  expect(cart()).toMatchObject({ orderFormId, perhapsPaid: [], queuedItems: [] });
  expect(withUnits(cart().items)).toEqual(['1 Arroz', '1 Leche']);
  expect(withUnits(platform.lines)).toEqual(['1 Arroz', '1 Leche']);
  // Nobody can pay the same goods with the former cart.
  await platform.resumeCart('c1');
  expect(platform.lines).toHaveLength(orderFormId === 'c1' ? 2 : 0);
});
