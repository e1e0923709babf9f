import { StackActions } from '@react-navigation/native';
import { act, cleanup, renderHook, waitFor } from '@testing-library/react-native';

import type { AppStateName } from '@/device/appState';
import { settings } from '@/device/settings';
import { storage } from '@/device/storage';
import type { CompiledHooks } from '@/framework/documents';
import { linkTo } from '@/framework/navigation/linkTo';
import { toastHost, useToastState } from '@/framework/toasts/toastHost';
import { makeDeliveryAddress } from '@/state/address/makeDeliveryAddress';
import { rememberDelivery } from '@/state/address/rememberDelivery';
import { selectedAddresses } from '@/state/address/requests/selectedAddresses';
import { home, office } from '@/state/address/testing/addresses';
import type { SelectedAddress } from '@/state/address/types';
import { useOrderAddressBackupStore } from '@/state/address/useOrderAddressBackupStore';
import { getOrderFormDataFetch } from '@/state/cart/requests/getOrderFormDataFetch';
import { useCartStore } from '@/state/cart/useCartStore';
import { isPurchaseAwaited, notePurchaseReported } from '@/state/orders/reports/purchaseFlag';

import { openApp, type TestedApp } from '../../../../tests/content/hooks/openApp';
import { ana, openShop } from '../../../../tests/content/hooks/openShop';
import { takePaidCart } from '../../orders/purchases';
import { useAgeNoted } from '../age/useAgeNoted';
import { resyncAddress } from './resyncAddress';
import { useCheckout } from './useCheckout';

const mockDispatch = jest.fn();
let mockFront: string;
/** Whether the screen that is opened next is in front. */
let mockScreen: { isFocused: boolean };
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => jest.requireActual('react').useState(mockScreen)[0].isFocused,
  useNavigation: () => ({ canGoBack: () => true, dispatch: mockDispatch }),
}));
let mockHooks: CompiledHooks;
jest.mock('@/framework/screens/ExtensionProvider', () => ({
  useExtension: () => ({ hooks: mockHooks }),
}));
jest.mock('@/framework/navigation/linkTo', () => ({
  ...jest.requireActual('@/framework/navigation/linkTo'),
  linkTo: jest.fn(),
  navigation: {
    isReady: () => false,
    getCurrentRoute: () => ({ name: mockFront }),
    dispatch: (action: unknown) => mockDispatch(action),
  },
}));
const mockListeners = new Set<(state: AppStateName) => void>();
jest.mock('@/device/appState', () => ({
  ...jest.requireActual('@/device/appState'),
  onAppStateChange(listener: (state: AppStateName) => void) {
    mockListeners.add(listener);
    return () => void mockListeners.delete(listener);
  },
}));
jest.mock('@/framework/telemetry/reportError', () => ({ reportError: jest.fn() }));
jest.mock('@/framework/requests/ask', () => ({
  ...jest.requireActual('@/framework/requests/ask'),
}));
/** How long a customer waits for one answer. */
const waiting = jest.requireMock<{ patience: number }>('@/framework/requests/ask');
const { patience } = waiting;

const store = settings.NORVANTA_WEB_STORE;
const bank = 'https://bank.example';
const shop = openShop();
let app: TestedApp;
let orderFormId: string;
beforeEach(async () => {
  jest.clearAllMocks();
  waiting.patience = patience;
  mockScreen = { isFocused: true };
  mockFront = 'checkout';
  jest.spyOn(console, 'log').mockImplementation();
  app = await openApp(shop.url);
  mockHooks = app.hooks;
  orderFormId = await app.fillCart('9001');
  useCartStore.getState().saveOrderFormId(orderFormId);
  await useCartStore.getState().syncingOrderForm();
});

async function openCheckout() {
  const { result } = renderHook(() => useCheckout());
  await waitFor(() => expect(result.current.page).toBeDefined());
  return { ...result.current, page: result.current.page! };
}

test('an order counts once, and only on a page of the store; so do the wishes of a page', async () => {
  const { page, onNavigate, onMessage } = await openCheckout();
  expect(page.uri).toBe(
    `${store}/checkout/?orderFormId=${orderFormId}&channelId=app&utm_source=app&utm_medium=ventas/#/shipping`,
  );
  onMessage('/my-account/customer', `${bank}/pay`);
  onNavigate(`${bank}/?back=${store}/checkout/orderPlaced/?og=42`);
  expect(linkTo).not.toHaveBeenCalled();

  // A guest has no data there, but an e-mail address that they can correct.
  onMessage('/my-account/customer', store);
  // A phone reports an address twice: when the page is asked for, and when it has come.
  onNavigate(`${store}/checkout/orderPlaced/?og=42`);
  onNavigate(`${store}/checkout/orderPlaced/?og=42`);
  expect(jest.mocked(linkTo).mock.calls).toEqual([
    ['/cart/customer?question=email'],
    ['/order-placed/42', { replace: true }],
  ]);
  expect(takePaidCart('42')).toBe(orderFormId);
});

const notice = () => useToastState.getState().shown?.text1;
const lookAtBank = 'Antes de pagar otra vez, revisa en tu banco si ya pagaste.';

test('who went on to a bank or its app is told to look there before they pay that cart again, once', async () => {
  for (const place of [`${bank}/pse/7`, 'banco://pagar/7']) {
    const { onNavigate } = await openCheckout();
    expect(notice()).toBeUndefined();
    onNavigate(place);
    onNavigate(`${store}/checkout/#/payment`);
    await openCheckout();
    expect(notice()).toBe(lookAtBank);
    toastHost.hide();
  }
});

describe('a phone that ends the app', () => {
  const turn = (...states: AppStateName[]) =>
    states.forEach((state) => mockListeners.forEach((tell) => tell(state)));
  /** The app is opened again with what it had stored. */
  async function restart() {
    await app.hearAll();
    const phone = jest.requireMock('@react-native-async-storage/async-storage');
    const stored = await phone.multiGet(await phone.getAllKeys());
    cleanup();
    useCartStore.setState(useCartStore.getInitialState(), true);
    await app.hearAll();
    await phone.multiSet(stored);
    await useCartStore.persist.rehydrate();
  }

  type Checkout = Awaited<ReturnType<typeof openCheckout>>;
  test.each<[string, boolean, (checkout: Checkout) => unknown, string[]?]>([
    ['who has left it to approve a payment', true, () => turn('background')],
    ['whose iPhone says so twice', true, () => turn('inactive', 'background', 'background')],
    ['who has only looked at their messages', false, () => turn('inactive')],
    ['who is back from another app', false, () => turn('background', 'inactive', 'active')],
    [
      'whose page has got to the bank meanwhile',
      true,
      ({ onNavigate }) => {
        turn('background');
        onNavigate(bank);
        turn('active');
      },
    ],
    [
      'who was at the bank before',
      true,
      ({ onNavigate }) => {
        onNavigate(bank);
        turn('background', 'active');
      },
    ],
    ['who has only looked at the delivery', false, () => turn('background'), []],
    ['who was back there', true, () => turn('background'), ['#/payment', '#/shipping']],
  ])('has its customer, %s, told to look at their bank: %s', async (...facts) => {
    const [, isTold, act, steps = ['#/payment']] = facts;
    const checkout = await openCheckout();
    for (const step of ['#/shipping', ...steps]) checkout.onNavigate(`${store}/checkout/${step}`);
    act(checkout);
    await restart();
    for (const expected of [isTold && lookAtBank, false]) {
      await openCheckout();
      expect(notice() ?? false).toBe(expected);
      toastHost.hide();
      await restart();
    }
  });

  test('has its customer told also if they had opened the page anew before they approved the payment', async () => {
    (await openCheckout()).onNavigate(`${store}/checkout/#/payment`);
    cleanup();
    await app.hearAll();
    (await openCheckout()).onNavigate(`${store}/checkout/#/shipping`);
    turn('background');
    await restart();
    await openCheckout();
    expect(notice()).toBe(lookAtBank);
    toastHost.hide();
  });

  test('says nothing of a bank once the order is placed', async () => {
    await openCheckout();
    turn('background');
    await shop.control('POST', 'orders', { orderFormId, email: ana.email });
    await restart();
    renderHook(() => useCheckout());
    await waitFor(() => expect(mockDispatch).toHaveBeenCalledWith(StackActions.popTo('cart')));
    expect([notice(), useCartStore.getState().bankCart]).toEqual([undefined, undefined]);
  });
});

test('another try after a page was lost asks first whether the cart is paid', async () => {
  const { retry } = await openCheckout();
  await shop.control('POST', 'orders', { orderFormId, email: ana.email });
  act(retry);
  await waitFor(() => expect(mockDispatch).toHaveBeenCalledWith(StackActions.popTo('cart')));
});

describe('another screen covers the page', () => {
  /** Goes to another screen, does something there, and comes back unless `stays`. Gives the checkout as it is then. */
  async function visit(
    act: (checkout: ReturnType<typeof useCheckout>) => unknown,
    { stays = false } = {},
  ) {
    const screen = mockScreen;
    const { result, rerender } = renderHook(() => useCheckout());
    await waitFor(() => expect(result.current.page).toBeDefined());
    const { page } = result.current;
    const show = (isFocused: boolean) => {
      screen.isFocused = isFocused;
      rerender({});
    };
    show(false);
    await act(result.current);
    if (!stays) show(true);
    return { result, page };
  }
  const { addItem, syncingOrderForm } = useCartStore.getState();

  test.each<[string, boolean, () => unknown]>([
    ['has only looked at something', true, () => {}],
    [
      'may have paid by now',
      true,
      async () => {
        await shop.control('POST', 'orders', { orderFormId, email: ana.email });
        await syncingOrderForm();
        expect(useCartStore.getState().items).toEqual([]);
      },
    ],
    ['buys more', false, () => addItem({ id: '9002', quantity: 1 })],
    ['sends it elsewhere', false, () => makeDeliveryAddress(office)],
    ['sends it elsewhere unheard', false, () => loseChange(office)],
    [
      'may not send it elsewhere',
      true,
      async () => {
        await shop.control('POST', 'faults', { match: 'shippingData', kind: 'refuse' });
        expect(await makeDeliveryAddress(office)).toEqual({ outcome: 'refused' });
      },
    ],
  ])('who %s finds it as it was: %s', async (_, isSame, act) => {
    const { result, page } = await visit(act);
    expect(result.current.page === page).toBe(isSame);
    await waitFor(() => expect(result.current.page).toBeDefined());
  });

  test('the way to the data of the customer leads back to a page that has them', async () => {
    const { result, page } = await visit(({ onMessage }) =>
      onMessage('/my-account/customer', store),
    );
    expect(result.current.page).not.toBe(page);
    await waitFor(() => expect(result.current.page).toBeDefined());
  });

  test('a cart that lies over it leads to the next one, and to no second one beside it', async () => {
    const { result } = await visit(() => {}, { stays: true });
    mockScreen = { isFocused: true };
    const next = await openCheckout();
    expect(result.current.page).toBeUndefined();
    expect(next.page.orderFormId).toBe(orderFormId);
  });

  test('an order that is placed there is confirmed, in the place of the checkout', async () => {
    const { result } = await visit(() => {}, { stays: true });
    mockFront = 'product';
    act(() => result.current.onNavigate(`${store}/checkout/orderPlaced/?og=43`));
    expect(mockDispatch.mock.lastCall?.[0]).toMatchObject({
      type: 'POP_TO',
      payload: { name: 'checkout' },
    });
    expect(linkTo).toHaveBeenCalledWith('/order-placed/43', { replace: true });
  });
});

const addressOfCart = async () => (await getOrderFormDataFetch(orderFormId)).shippingData?.address;
const streetOfCart = async () => (await addressOfCart())?.street;

test('the cart goes where the app says, until the customer has seen the page', async () => {
  await makeDeliveryAddress(home);
  await selectedAddresses(orderFormId, [office]);
  const { onLoadEnd } = await openCheckout();
  expect(await streetOfCart()).toBe(home.street);

  // The customer chooses the office on the page.
  await selectedAddresses(orderFormId, [office]);
  await onLoadEnd();
  await openCheckout();
  await onLoadEnd();
  expect(await streetOfCart()).toBe(office.street);
  expect(useOrderAddressBackupStore.getState().backupAddress).toMatchObject({
    street: office.street,
    department: office.state,
  });
});

test.each<[string, () => unknown]>([
  ['a guest', () => app.send('authentication', 'EMAIL_GUEST', { email: 'new@example.co' })],
  ['a customer', () => app.run('useSignInWithEmailAndPasswordAuthentication', ana)],
])('the cart says where it goes when it hears that %s buys it', async (_, arrange) => {
  await arrange();
  await makeDeliveryAddress(home);
  await useCartStore.getState().settle();
  orderFormId = useCartStore.getState().orderFormId!;
  await selectedAddresses(orderFormId, [office]);
  await shop.control('POST', 'faults', {
    match: 'GET /api/checkout/pub/orderForm',
    kind: 'drop',
    times: 9,
  });
  await openCheckout();
  await shop.control('DELETE', 'faults');
  expect(await streetOfCart()).toBe(home.street);
});

/** Makes a change that the cart takes, but whose answer is lost. */
function loseChange(address: SelectedAddress) {
  const online = globalThis.fetch;
  let isLost = true;
  globalThis.fetch = async (...request) => {
    const answer = await online(...request);
    if (isLost && String(request[0]).includes('/orderForm/')) throw new TypeError('No network');
    return answer;
  };
  return makeDeliveryAddress(address).finally(() => (isLost = false));
}

/** Has the platform send carts to this address alone. */
function answerWith(address: SelectedAddress) {
  const online = globalThis.fetch;
  globalThis.fetch = async (url, init) =>
    online(url, {
      ...init,
      ...(String(url).endsWith('shippingData') && {
        body: JSON.stringify({ selectedAddresses: [address] }),
      }),
    });
}

/** What the customer does on the checkout's page. */
const chooseThere = (address: SelectedAddress) => selectedAddresses(orderFormId, [address]);
const farm = { ...home, street: 'Vereda El Salitre 4' };

async function dropChange(address: SelectedAddress) {
  await shop.lose('shippingData');
  await makeDeliveryAddress(address);
  await shop.control('DELETE', 'faults');
}

test.each<[string, () => Promise<unknown>, string]>([
  ['that was taken unheard is undone', () => loseChange(office), home.street!],
  [
    'that was taken unheard after the page was seen is undone',
    async () => {
      await openCheckout();
      await loseChange(office);
    },
    home.street!,
  ],
  [
    'of which one was taken unheard is undone',
    async () => {
      await openCheckout();
      await loseChange(office);
      await dropChange({ ...home, street: 'Calle 1 # 2-3' });
    },
    home.street!,
  ],
  [
    'that the platform has refused leaves what was chosen on the page',
    async () => {
      await openCheckout();
      await chooseThere(farm);
      await shop.control('POST', 'faults', { match: 'shippingData', kind: 'refuse' });
      await makeDeliveryAddress(office);
      await shop.control('DELETE', 'faults');
    },
    farm.street,
  ],
])('a lost change of address %s, and what is chosen then stays', async (_, act, goesTo) => {
  await makeDeliveryAddress(home);
  await act();
  await openCheckout();
  expect(await streetOfCart()).toBe(goesTo);
  await chooseThere(office);
  await openCheckout();
  expect(await streetOfCart()).toBe(office.street);
});

test('the next run knows whether the customer has seen the page, and has lost a change since', async () => {
  await makeDeliveryAddress(home);
  await openCheckout();
  const stored = async () =>
    JSON.parse((await storage.getItem('cart-queue-storage'))!).state.shownCart;
  await waitFor(async () => expect(await stored()).toBe(orderFormId));
  await dropChange(office);
  await waitFor(async () => expect(await stored()).toBeNull());
});

const asGuest = 'useUpdateProfileCheckoutUnauthorized';
const tellBuyer = (hook: CompiledHooks[string]) => {
  mockHooks = { ...app.hooks, [asGuest]: hook };
};

test('where a cart went before a lost change isn’t believed', async () => {
  await makeDeliveryAddress(home);
  tellBuyer(async (input) => {
    const told = await app.hooks[asGuest]!(input);
    await loseChange(office);
    return told;
  });
  await openCheckout();
  expect(await streetOfCart()).toBe(home.street);
});

test('a change that is still under way is put right too', async () => {
  await makeDeliveryAddress(home);
  await openCheckout();
  loseChange(office);
  await resyncAddress(orderFormId);
  expect(await streetOfCart()).toBe(home.street);
});

test('a cart that could not be sent where the app says goes where the customer says on its page', async () => {
  await makeDeliveryAddress(home);
  await chooseThere(office);
  await shop.lose('shippingData');
  await openCheckout();
  await shop.control('DELETE', 'faults');
  await chooseThere(farm);
  await openCheckout();
  expect(await streetOfCart()).toBe(farm.street);
});

test.each([
  ['commercial', home.street],
  ['pickup', office.street],
])('a cart that begins with an address of the type "%s"', async (addressType, goesTo) => {
  await makeDeliveryAddress(home);
  await selectedAddresses(orderFormId, [{ ...office, addressType }]);
  await openCheckout();
  expect(await streetOfCart()).toBe(goesTo);
});

test.each([
  ['nobody says where it goes', { match: 'GET /api/checkout/pub/orderForm', kind: 'drop' }],
  [
    'that is said too late',
    { match: 'GET /api/checkout/pub/orderForm', kind: 'delay', ms: 60_000 },
  ],
  ['it can’t be told', { match: 'shippingData', kind: 'drop' }],
])('a cart goes on as it is when %s', async (_, fault) => {
  tellBuyer(async () => ({ [asGuest]: { updateOrderFormProfile: {} } }));
  await makeDeliveryAddress(home);
  await selectedAddresses(orderFormId, [office]);
  await useCartStore.getState().syncingOrderForm();
  await shop.control('POST', 'faults', fault);
  waiting.patience = 1000;
  const { onLoadEnd } = await openCheckout();
  await shop.control('DELETE', 'faults');
  await onLoadEnd();
  await app.hearAll();
  expect(await streetOfCart()).toBe(office.street);
});

test.each<[string, object | undefined]>([
  ['refuses where the app says', { kind: 'refuse' }],
  ['keeps another address all the same', undefined],
])('a platform that %s has the customer look at the address, once', async (_, fault) => {
  await makeDeliveryAddress(home);
  await selectedAddresses(orderFormId, [office]);
  if (fault) await shop.control('POST', 'faults', { match: 'shippingData', ...fault });
  else answerWith(office);
  useCartStore.getState().noteBank(orderFormId);
  await openCheckout();
  // Neither notice takes the place of the other.
  expect(notice()).toBe(lookAtBank);
  toastHost.hide();
  expect(notice()).toBe('Revisa a qué dirección va tu pedido antes de pagar.');
  toastHost.hide();
  await openCheckout();
  expect(notice()).toBeUndefined();
});

test('a cart that goes nowhere yet goes where the app says', async () => {
  await makeDeliveryAddress(home);
  orderFormId = await app.fillCart('9001');
  useCartStore.getState().saveOrderFormId(orderFormId);
  await useCartStore.getState().syncingOrderForm();
  await openCheckout();
  expect(await streetOfCart()).toBe(home.street);
});

test('who signs in after seeing the page has not chosen the address of their profile there', async () => {
  await makeDeliveryAddress(home);
  await openCheckout();
  await useCartStore.getState().moveToAccount(ana.email);
  // The platform has put an address of their profile into the cart.
  await selectedAddresses(orderFormId, [office]);
  await openCheckout();
  expect(await streetOfCart()).toBe(home.street);
});

test('who has given an address as a guest and signs in gets the order under their name', async () => {
  await makeDeliveryAddress(home);
  const luz = {
    ...ana,
    email: 'luz@example.co',
    firstName: 'Luz',
    lastName: 'Mora',
    homePhone: '3001',
  };
  await shop.control('POST', 'customers', luz);
  await openCheckout();
  await app.run('useSignInWithEmailAndPasswordAuthentication', luz);
  await app.run('useCustomer');
  const receiver = { receiverName: 'Luz Mora', number: '3001' };
  await openCheckout();
  expect(await addressOfCart()).toMatchObject({ street: home.street, ...receiver });

  // Earlier versions of the app wrote placeholders for what the customer had not told.
  const before = { ...home, receiverName: 'Luz lastName1', number: 'homePhone' };
  rememberDelivery(before);
  await selectedAddresses(orderFormId, [before]);
  await openCheckout();
  expect(await addressOfCart()).toMatchObject(receiver);
});

test('an address that the cart never got is not where the next one goes', async () => {
  await makeDeliveryAddress(home);
  await shop.lose('shippingData');
  expect(await makeDeliveryAddress(office)).toMatchObject({ outcome: 'failed' });
  await openCheckout();
  expect(useOrderAddressBackupStore.getState().backupAddress?.street).toBe(home.street);
});

test('what a customer buys is reported, also when a link has led them to the checkout', async () => {
  await notePurchaseReported('1');
  await app.run('useSignInWithEmailAndPasswordAuthentication', ana);
  await openCheckout();
  expect(await isPurchaseAwaited('2')).toBe(true);
});

test('a platform that never answers who buys keeps nobody from paying', async () => {
  mockHooks = { useUpdateProfileCheckoutUnauthorized: () => new Promise(() => {}) };
  waiting.patience = 1000;
  expect((await openCheckout()).page.orderFormId).toBe(orderFormId);
});

test.each<[string, object, string | undefined]>([
  ['is told again when the first try gets lost', { kind: 'drop', times: 1 }, 'new@example.co'],
  ['counts once the cart has it, whoever says so', { kind: 'lose-answer' }, 'new@example.co'],
  ['that the cart lacks keeps a guest from paying under the old one', { kind: 'drop' }, undefined],
])('a corrected e-mail address %s', async (_, fault, paidBy) => {
  const say = (email: string) => app.send('authentication', 'EMAIL_GUEST', { email });
  say('old@example.co');
  await openCheckout();
  say('new@example.co');
  await shop.control('POST', 'faults', { match: 'updateOrderFormProfile', ...fault });
  if (paidBy) {
    await openCheckout();
    const { clientProfileData } = await getOrderFormDataFetch(orderFormId);
    expect(clientProfileData?.email).toBe(paidBy);
    return;
  }
  const { result } = renderHook(() => useCheckout());
  await waitFor(() => expect(useToastState.getState().shown?.text1).toMatch(/tu correo/));
  expect([result.current.page, mockDispatch.mock.lastCall?.[0].type]).toEqual([
    undefined,
    'POP_TO',
  ]);
});

describe('a customer who comes back to the checkout', () => {
  const { email } = ana;
  const change = (fields: object) => app.send('authentication', 'SET_USER_DATA', { user: fields });
  async function enter() {
    await app.run('useSignInWithEmailAndPasswordAuthentication', ana);
    change({ firstName: 'Ana', lastName: 'Ruiz', document: '52123456', homePhone: '3001234567' });
  }
  /** What the customer, or the platform, makes of the cart's data meanwhile. */
  const onPage = (clientProfileData: object) =>
    app.run('useSetClientProfileData', {
      env: { orderFormId },
      clientProfileData: { email, ...clientProfileData },
    });
  const fault = (kind: string, ms?: number) =>
    shop.control('POST', 'faults', { match: 'updateOrderFormProfile', kind, times: 1, ms });

  /** Breaks the connection while the platform still takes down who buys. */
  function breakOff() {
    const online = globalThis.fetch;
    globalThis.fetch = async (...request) => {
      if (!String(request[1]?.body).includes('UpdateOrderFormProfile')) return online(...request);
      globalThis.fetch = online;
      online(...request).catch(() => undefined);
      throw new TypeError('No network');
    };
    return fault('delay', 500);
  }

  /** Has the cart keep the e-mail address alone of what it hears next. */
  function forgetNext() {
    const tell = app.hooks.useUpdateProfileCheckout!;
    const useUpdateProfileCheckout = jest.fn(tell).mockImplementationOnce(async (input) => {
      await tell(input);
      await onPage({ firstName: '', lastName: '' });
      const updateOrderFormProfile = { clientProfileData: { email } };
      return { useUpdateProfileCheckout: { updateOrderFormProfile } };
    });
    mockHooks = { ...app.hooks, useUpdateProfileCheckout };
  }

  test.each<[string, number, string, () => unknown]>([
    ['isn’t told again', 0, 'Ana', () => {}],
    ['keeps what they corrected there', 0, 'Anita', () => onPage({ firstName: 'Anita' })],
    ['is told again where the cart lacks them', 1, 'Ana', () => onPage({ firstName: '' })],
    ['is told anew after a change in the app', 1, 'Eva', () => change({ firstName: 'Eva' })],
    [
      'is told once where the answer to that was lost',
      1,
      'Eva',
      () => Promise.all([change({ firstName: 'Eva' }), fault('lose-answer')]),
    ],
    [
      'is told once where the connection broke before the cart had heard all',
      1,
      'Eva',
      () => Promise.all([change({ firstName: 'Eva' }), breakOff()]),
    ],
    [
      'is told again where the cart didn’t hear that',
      2,
      'Eva',
      () => Promise.all([change({ firstName: 'Eva' }), fault('drop')]),
    ],
    [
      'is told again where that has made the cart forget them',
      2,
      'Eva',
      () => Promise.all([change({ firstName: 'Eva' }), forgetNext()]),
    ],
    [
      'isn’t told at each visit for want of a last name',
      0,
      'Ana',
      async () => {
        change({ lastName: ' ' });
        await onPage({ lastName: '' });
        await openCheckout();
      },
    ],
    [
      'is told to another cart',
      1,
      'Ana',
      async () => {
        orderFormId = await app.fillCart('9001');
        useCartStore.getState().saveOrderFormId(orderFormId);
        await useCartStore.getState().syncingOrderForm();
      },
    ],
  ])('%s', async (_, times, firstName, act) => {
    await enter();
    ({ orderFormId } = (await openCheckout()).page);
    await act();
    app.seen.length = 0;
    await openCheckout();
    const told = app.seen.filter(([, what]) => what === 'updateProfileOrderForm');
    const { clientProfileData } = await getOrderFormDataFetch(orderFormId);
    expect([told.length, clientProfileData?.firstName]).toEqual([times, firstName]);
  });

  describe('and has another telephone since gets the order under', () => {
    const [before, now, other] = ['3001234567', '3009876543', '3205556677'];
    const numberOfCart = async () => (await addressOfCart())?.number;

    test.each<[string, Partial<SelectedAddress>, string]>([
      ['the new one', {}, now],
      ['the one that they gave on the page', { number: other }, other],
      ['the old one where that is somebody else’s', { receiverName: 'Luis Mora' }, before],
      ['what is no telephone, but the number of the house', { number: '45-12' }, '45-12'],
    ])('%s', async (_, givenThere, number) => {
      await enter();
      await makeDeliveryAddress(home);
      ({ orderFormId } = (await openCheckout()).page);
      await chooseThere({
        ...home,
        ...(await addressOfCart()),
        complement: '',
        reference: 'Portería',
        ...givenThere,
      });
      expect(await numberOfCart()).toBe(givenThere.number ?? before);
      change({ homePhone: now });
      await openCheckout();
      expect(await addressOfCart()).toMatchObject({ reference: 'Portería', ...givenThere, number });
    });

    test('the newest one, whoever gave the address, and wherever the cart has the old one from', async () => {
      await makeDeliveryAddress(home);
      await enter();
      for (const homePhone of [before, other, now]) {
        change({ homePhone });
        ({ orderFormId } = (await openCheckout()).page);
        expect(await numberOfCart()).toBe(homePhone);
      }
      // The platform has put the address of their profile into the next cart.
      orderFormId = await app.fillCart('9001');
      useCartStore.getState().saveOrderFormId(orderFormId);
      await useCartStore.getState().syncingOrderForm();
      await chooseThere({ ...home, number: before });
      await openCheckout();
      expect(await numberOfCart()).toBe(now);
    });
  });

  test('and signs out leaves nothing on the phone that names their cart', async () => {
    await enter();
    ({ orderFormId } = (await openCheckout()).page);
    await app.run('useLogout');
    const phone = jest.requireMock('@react-native-async-storage/async-storage');
    const stored = async () => JSON.stringify(await phone.multiGet(await phone.getAllKeys()));
    await waitFor(async () => expect(await stored()).not.toContain(orderFormId));
  });

  test('before the platform has answered is told once', async () => {
    await enter();
    await shop.control('POST', 'faults', {
      match: 'updateOrderFormProfile',
      kind: 'delay',
      ms: 600,
    });
    const tellings = () => app.seen.filter(([, what]) => what === 'updateProfileOrderForm');
    const { unmount } = renderHook(() => useCheckout());
    await waitFor(() => expect(tellings()).toHaveLength(1));
    unmount();
    await openCheckout();
    expect(tellings()).toHaveLength(1);
  });
});

test('who has nothing to pay is led to the cart', async () => {
  useCartStore.getState().saveOrderFormId(undefined);
  renderHook(() => useCheckout());
  await act(async () => {});
  expect(mockDispatch.mock.calls).toEqual([[expect.objectContaining({ type: 'POP_TO' })]]);
});

test('a cart that may be somebody else’s by now hears nothing of who had it in the checkout', async () => {
  await openCheckout();
  useCartStore.setState({ openedAt: 0 });
  const { length } = await shop.control('GET', 'log');
  renderHook(() => useCheckout());
  await waitFor(() => expect(mockDispatch).toHaveBeenCalledWith(StackActions.popTo('cart')));
  const requests = (await shop.control('GET', 'log')).slice(length);
  expect(requests).not.toEqual([]);
  expect(JSON.stringify(requests)).not.toContain(orderFormId);
});

test('goods for adults are paid by nobody who has not confirmed their age, wherever they come from', async () => {
  const rice = { showRestriction: true, value: 'Arroz' };
  const restrictedMessages = {
    message: '',
    restrictedCategories: { liquor: rice, cigarettes: rice },
  };
  const open = () => renderHook(() => useCheckout({ restrictedMessages })).result;
  await shop.control('POST', 'faults', { match: 'v1 orderForm', kind: 'drop', times: 2 });
  for (const notice of [/^No pudimos saber/, /^Llevas productos para mayores/]) {
    const { current } = open();
    await waitFor(() => expect(useToastState.getState().shown?.text1).toMatch(notice));
    expect([current.page, mockDispatch.mock.lastCall?.[0].type]).toEqual([undefined, 'POP_TO']);
  }
  await app.run('useSetOrderFormValidationAge', { env: { orderFormId }, checkTerms: 'true' });
  const result = open();
  await waitFor(() => expect(result.current.page).toBeDefined());
});

test('who is asked for no age in the cart isn’t sent back there for it', async () => {
  const rice = { showRestriction: true, value: 'Arroz' };
  const restrictedMessages = {
    message: '',
    restrictedCategories: { liquor: rice, cigarettes: rice },
  };
  useAgeNoted.setState({ restrictions: {} });
  const { result } = renderHook(() => useCheckout({ restrictedMessages }));
  await waitFor(() => expect(result.current.page).toBeDefined());
});
