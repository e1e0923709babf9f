import { stateMachines } from '@/framework/machines/stateMachines';
import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';
import { linkTo } from '@/framework/navigation/linkTo';
import { toastHost, useToastState } from '@/framework/toasts/toastHost';

import { openApp, type TestedApp } from '../../../tests/content/hooks/openApp';
import { openShop } from '../../../tests/content/hooks/openShop';
import { home } from '../address/testing/addresses';
import { addToCartFetch } from '../cart/requests/addToCartFetch';
import { getOrderFormDataFetch } from '../cart/requests/getOrderFormDataFetch';
import { useCartStore } from '../cart/useCartStore';
import { isPurchaseAwaited, notePurchaseReported } from '../orders/reports/purchaseFlag';
import { createSessionFetch } from '../session/createSessionFetch';
import { isSignedIn } from '../session/isSignedIn';
import { sessionChannels } from '../session/mendSession';
import { sessionInTurn } from '../session/sessionInTurn';
import { expressHours } from '../store/testing/expressHours';
import { openExpress } from '../store/testing/openExpress';
import { endHurry, hold, hurry } from '../store/testing/weakSignal';
import { changeStore } from '../storeSwitch/changeStore';
import { setCookie } from '../token/setCookie';
import { tokenStore } from '../token/tokenStore';
import { useLastCraving } from './lastCraving/useLastCraving';
import { pay } from './pay';
import type { LastCravingSettings } from './types';

let mockFront: string;
jest.mock('@/framework/navigation/linkTo', () => ({
  ...jest.requireActual('@/framework/navigation/linkTo'),
  linkTo: jest.fn(),
  navigation: {
    isReady: () => true,
    getRootState: () => undefined,
    getCurrentRoute: () => ({ key: mockFront }),
  },
}));

const shop = openShop();
const cart = useCartStore.getState;
const notice = () => useToastState.getState().shown?.text1;

// Both stores sell them.
const rice = { id: '9001', quantity: 2 };
const coffee = { id: '9002', quantity: 1 };
const unitsOf = (lines: { id: string; quantity: number }[] = []) =>
  lines.map(({ id, quantity }) => [id, quantity]);
const both = unitsOf([rice, coffee]);

const luz = { email: 'luz@example.co', password: 'Papaya-43', document: 'AB123456' };
const signIn = async (customer = luz) => {
  await shop.control('POST', 'customers', customer);
  await app.run('useSignInWithEmailAndPasswordAuthentication', customer);
};
const givePair = async () =>
  tokenStore.write(await shop.control('POST', 'tokens', { email: luz.email }));

/** In these tests rice is for adults alone. */
const restrictions = {
  message: '',
  restrictedCategories: {
    liquor: { showRestriction: true, value: 'Arroz' },
    cigarettes: { showRestriction: true, value: 'Cigarrillos' },
  },
};
const confirmAge = async () =>
  app.run('useSetOrderFormValidationAge', {
    env: { orderFormId: await cart().ensureCart() },
    checkTerms: true,
  });

const press = (offer?: LastCravingSettings) => pay({ hooks: app.hooks, restrictions, offer });
/** Where that press has led. */
const goal = () => jest.mocked(linkTo).mock.lastCall?.[0];

let app: TestedApp;
beforeEach(async () => {
  mockFront = 'cart';
  cart().saveOrderFormId(undefined);
  await cart().forgetCustomer();
  app = await openApp(shop.url);
  openExpress();
  jest.mocked(linkTo).mockClear();
});
afterEach(() => {
  endHurry();
  toastHost.hide();
});

describe('on a weak signal', () => {
  /** A customer whose press takes every step that asks for something. */
  async function fillExpressCart({ hasPair = true }) {
    await signIn();
    if (hasPair) await givePair();
    await changeStore(true, app.hooks);
    await cart().addItem(rice);
    await cart().syncWithBackend();
    await confirmAge();
    // The session sells from the other store, as after a change of store during which the app was closed.
    await createSessionFetch({ sc: 1 });
    await cart().addItem(coffee);
    toastHost.hide();
  }

  const age = 'No pudimos saber si ya confirmaste tu edad. Intenta de nuevo.';
  const changes = 'No pudimos confirmar tu carrito. Revísalo y vuelve a intentar.';
  const signInTrouble = 'No pudimos confirmar tu sesión. Intenta de nuevo o vuelve a ingresar.';
  const store = 'No pudimos preparar tu pedido en Vrumo. Intenta de nuevo.';
  const profile = 'No pudimos leer tus datos. Intenta de nuevo.';

  /** The texts in the addresses or bodies of these requests. */
  const asSent: Record<string, string> = {
    'v1 orderForm': 'query orderForm(',
    'PATCH /api/sessions': '/api/sessions',
    'v1 profile': 'profile(',
  };
  /** What the customer reads when a request fails; where they read nothing, they are in the checkout. */
  const requests: [
    match: string,
    told: { refusedOnce?: string; refused?: string; lost?: string },
  ][] = [
    ['v1 orderForm', { refusedOnce: age, refused: age, lost: age }],
    ['addToCart', { refused: changes, lost: changes }],
    ['refresh-token', {}],
    ['/exchange', {}],
    ['credential/validate', { refusedOnce: signInTrouble, refused: signInTrouble }],
    ['customData/app', {}],
    ['PATCH /api/sessions', { refused: store, lost: store }],
    ['v1 profile', { refusedOnce: profile, refused: profile, lost: profile }],
  ];

  const cases = requests.flatMap(([match, { refusedOnce, refused, lost }]) => [
    { match, times: 1, kind: 'refuse', told: refusedOnce },
    { match, times: 1, kind: 'lose-answer', told: undefined },
    // A silent request takes up all the time, so there is no second try.
    { match, times: 1, kind: 'silence', told: lost },
    { match, times: 9, kind: 'refuse', told: refused },
    { match, times: 9, kind: 'drop', told: lost },
    { match, times: 9, kind: 'silence', told: lost },
  ]);

  test.each(cases)('$match: $kind, $times times: $told', async ({ match, kind, times, told }) => {
    await fillExpressCart({ hasPair: match !== 'credential/validate' });
    let release = () => {};
    if (kind === 'silence') {
      hurry(30);
      release = hold(asSent[match] ?? match, { times });
    } else await shop.control('POST', 'faults', { match, kind, times });

    expect(await press()).toBeUndefined();
    expect([notice(), goal()]).toEqual(told ? [told, undefined] : [undefined, '/checkout']);

    release();
    endHurry();
    await shop.control('DELETE', 'faults');
    await sessionInTurn(async () => {});
    await press();
    expect(goal()).toBe('/checkout');
    expect(isSignedIn()).toBe(true);
    // The cart no longer shows a change that was given up, and the customer has been told.
    const isGivenUp = match === 'addToCart' && told && kind !== 'silence';
    const expected = isGivenUp ? unitsOf([rice]) : both;
    expect(unitsOf(cart().items)).toEqual(expected);
    expect(unitsOf((await getOrderFormDataFetch(cart().orderFormId!)).items)).toEqual(expected);
  });
});

describe('a press leads', () => {
  const offer = { status: true, showCheckoutLastCravingShowCase: true } as LastCravingSettings;
  const enterExpress = async () => {
    await changeStore(true, app.hooks);
    await cart().addItem(coffee);
  };
  const closeExpress = () =>
    useCmsConfigStore.setState({ context: expressHours('10:00', 'never') });
  interface Road {
    who: string;
    arrange?: () => Promise<unknown>;
    dialog?: string;
    path?: string;
  }
  const roads: Road[] = [
    { who: 'a guest to the question for their e-mail', dialog: 'email' },
    {
      who: 'whoever has goods for adults to the question for their age',
      arrange: () => cart().addItem(rice),
      dialog: 'age',
    },
    {
      who: 'who has answered it on',
      arrange: async () => {
        await cart().addItem(rice);
        await confirmAge();
      },
      dialog: 'email',
    },
    { who: 'a customer to the last offer', arrange: () => signIn(), dialog: 'offer' },
    {
      who: 'a customer of the express store to the checkout',
      arrange: async () => {
        await signIn();
        await enterExpress();
      },
      path: '/checkout',
    },
    {
      who: 'a customer without a document to their data',
      arrange: () => signIn({ ...luz, document: ' ' }),
      path: '/my-account/customer',
    },
    {
      who: 'a customer whose sign-up was refused to their data',
      arrange: async () => {
        await signIn();
        stateMachines.send('authentication', 'SET_USER_DATA', { user: { register: 'refused' } });
      },
      path: '/my-account/customer',
    },
    {
      who: 'whoever is in the closed express store to the home of the main one',
      arrange: async () => {
        await enterExpress();
        closeExpress();
      },
      path: '/home',
    },
  ];

  test.each(roads)('$who', async ({ arrange, dialog, path }) => {
    useLastCraving.setState({ products: [{} as never] });
    await notePurchaseReported('1');
    await cart().addItem(coffee);
    await arrange?.();
    expect(await press(offer)).toBe(dialog);
    expect(goal()).toBe(path);
    // Only purchases of signed-in customers are noted like this.
    expect(await isPurchaseAwaited('2')).toBe(isSignedIn());
  });

  test.each<[string, () => unknown, string | undefined]>([
    ['guest to a question', () => {}, undefined],
    [
      'customer to the checkout',
      () => signIn(),
      'Algunos productos no están disponibles. Quítalos para poder pagar.',
    ],
  ])('no %s while something has just sold out', async (_, arrive, told) => {
    await arrive();
    await cart().addItem(coffee);
    await cart().settle();
    await shop.control('PUT', `stock/${coffee.id}`, { stock: 0 });
    expect(await press()).toBeUndefined();
    expect([goal(), notice()]).toEqual([undefined, told]);
    expect(unitsOf(cart().unavailableChangedItems)).toEqual(unitsOf([coffee]));
  });

  test('nobody on while the closed store cannot be left', async () => {
    await enterExpress();
    closeExpress();
    await shop.lose('forceNewCart');
    expect(await press()).toBeUndefined();
    expect([goal(), notice()]).toEqual([
      undefined,
      expect.stringMatching(/^No pudimos abrir la tienda Norvanta/),
    ]);
    expect(unitsOf(cart().items)).toEqual(unitsOf([coffee]));
  });

  /** The phone has noted that the express store doesn't come to its customer. */
  const noteOutside = (geoCoordinates: string) => {
    app.send('geoManager', 'UPDATE_USER_LOCATION', { addAddressForm: { ...home, geoCoordinates } });
    app.send('settingsStore', 'AVAILABLE_VRUMO', { isVrumo: false });
  };

  test('on who gets no answer whether the express store still comes to them', async () => {
    await enterExpress();
    noteOutside('-74.2,4.3');
    await shop.lose('regions');
    expect(await press()).toBe('email');
    expect(unitsOf(cart().items)).toEqual(unitsOf([coffee]));
  });

  test('who lives outside to the main store, by one answer', async () => {
    await enterExpress();
    noteOutside('-75.5785,6.2486');
    const { fetch } = globalThis;
    let asked = 0;
    globalThis.fetch = (async (url: string, init?: RequestInit) =>
      url.includes('regions') && ++asked === 1 ? new Response('[]') : fetch(url, init)) as never;
    await press();
    globalThis.fetch = fetch;
    expect([asked, goal()]).toEqual([1, '/home']);
  });

  test.each(['validate', 'checkout'])(
    'nobody away from where they have gone meanwhile (%s)',
    async (match) => {
      await signIn();
      await cart().addItem(coffee);
      await shop.control('POST', 'faults', { match, kind: 'delay', ms: 100 });
      const pressed = press();
      await new Promise((resolve) => setTimeout(resolve, 20));
      mockFront = 'home';
      expect(await pressed).toBeUndefined();
      expect([goal(), notice()]).toEqual([undefined, undefined]);
    },
  );
});

test('a session that a change of stores has left in the other one sells from the main store again', async () => {
  await cart().addItem(coffee);
  await createSessionFetch({ sc: 5 });
  await shop.control('POST', 'faults', { match: 'PATCH /api/sessions', kind: 'drop' });
  expect(await press()).toBeUndefined();
  expect(notice()).toBe('No pudimos preparar tu pedido. Intenta de nuevo.');
  await shop.control('DELETE', 'faults');
  expect(await press()).toBe('email');
  expect(new Set(await sessionChannels())).toEqual(new Set([1]));
});

test.each([
  ['before the first step', () => cart().doubtCart()],
  ['on the way', () => {}],
])('who has paid already hears that, and nothing else: %s', async (_, arrange) => {
  const addresses = [{ street: 'Calle 10 # 43-12', city: 'Medellín', state: 'Antioquia' }];
  const customer = { ...luz, addresses };
  await signIn(customer);
  await cart().addItem(coffee);
  await press();
  const orderFormId = cart().orderFormId!;
  useCartStore.setState({ checkoutCart: orderFormId, checkoutSince: 0 });
  await shop.control('POST', 'orders', { orderFormId, email: luz.email });
  // The orders are known before the next cart is there.
  await shop.control('POST', 'faults', { match: 'forceNewCart', kind: 'delay', ms: 500 });
  arrange();
  jest.mocked(linkTo).mockClear();
  await press();
  expect(goal()).toBeUndefined();
  await cart().findPayment();
  expect(useToastState.getState().shown?.text2).toMatch(/^Este carrito ya se pagó/);
});

test.each([
  ['a customer', () => signIn(), undefined, '/checkout'],
  ['a guest', () => {}, 'email', undefined],
])('%s sees first what others have changed in their cart', async (_, arrive, dialog, path) => {
  await arrive();
  await cart().addItem(coffee);
  await cart().settle();
  await addToCartFetch([{ ...coffee, seller: '1', uniqueId: '' }], 1, cart().orderFormId!);
  expect(await press()).toBeUndefined();
  const changed = 'Tu carrito cambió. Revísalo y vuelve a intentar.';
  expect([goal(), notice()]).toEqual([undefined, changed]);
  // What they change themselves stops nobody.
  const pressed = press();
  await cart().updateQuantity(coffee.id, 3);
  expect([await pressed, goal()]).toEqual([dialog, path]);
});

test('two taps at once are one press', async () => {
  await signIn();
  await cart().addItem(coffee);
  await Promise.all([press(), press()]);
  expect(jest.mocked(linkTo).mock.calls).toEqual([['/checkout']]);
  expect(app.seen.filter(([what]) => `${what}`.includes('credential'))).toHaveLength(1);
});

test('a sign-in that has ended and cannot be renewed is told, and one whose tokens were refused alone serves', async () => {
  await signIn();
  await cart().addItem(coffee);
  await tokenStore.write({ accessToken: 'old', refreshToken: 'old' });
  await press();
  expect(goal()).toBe('/checkout');

  jest.mocked(linkTo).mockClear();
  await setCookie('VtexIdclientAutCookie', 'old');
  await press();
  expect([goal(), notice()]).toEqual([
    undefined,
    expect.stringMatching(/^No pudimos confirmar tu/),
  ]);
  expect(isSignedIn()).toBe(true);
});
