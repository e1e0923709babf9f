import { cookieJar } from '@/device/cookies';
import { storage } from '@/device/storage';
import { commerceConfig } from '@/framework/config/commerceConfig';
import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';
import { toastHost, useToastState } from '@/framework/toasts/toastHost';

import { openApp, type TestedApp } from '../../../tests/content/hooks/openApp';
import { openShop } from '../../../tests/content/hooks/openShop';
import { makeDeliveryAddress } from '../address/makeDeliveryAddress';
import { home } from '../address/testing/addresses';
import { getOrderFormDataFetch } from '../cart/requests/getOrderFormDataFetch';
import { useCartStore } from '../cart/useCartStore';
import { validateVrumoAvailability } from '../customer/validateVrumoAvailability';
import { mendSession, sessionChannels } from '../session/mendSession';
import { sessionInTurn } from '../session/sessionInTurn';
import { activeSalesChannel, expressChannel, mainChannel } from '../store/activeSalesChannel';
import { admitToExpress, isInCoverage } from '../store/admitToExpress';
import { expressHours } from '../store/testing/expressHours';
import { openExpress } from '../store/testing/openExpress';
import { endHurry, hold, hurry } from '../store/testing/weakSignal';
import { changeStore as change, leaveClosedStore } from './changeStore';

const shop = openShop();
const fail = (match: string, kind: string, times?: number) =>
  shop.control('POST', 'faults', { match, kind, times });

// Both stores sell them.
const rice = { id: '9001', quantity: 2 };
const coffee = { id: '9002', quantity: 1 };

const cart = useCartStore.getState;
const linesOf = async (orderFormId: string) => {
  const { salesChannel, items = [] } = await getOrderFormDataFetch(orderFormId);
  return [Number(salesChannel), ...items.map(({ id }) => id)];
};
const notice = () => useToastState.getState().shown?.text1;

/** In which store the customer shops, as each place that knows it says once all changes have ended. */
async function everything() {
  await sessionInTurn(async () => {});
  const { orderFormId = '' } = cart();
  const jar = await cookieJar.get(commerceConfig.variables.domain);
  const { useValidateSession: known } = (await app.run('useValidateSession'))!;
  return {
    store: activeSalesChannel(),
    cart: (await linesOf(orderFormId))[0],
    session: [
      ...new Set([...(await sessionChannels()), Number(known.namespaces.store.channel.value)]),
    ],
    carts: new Set([
      `__ofid=${orderFormId}`,
      jar['checkout.vtex.com']?.value,
      app.state('geoManager').context.idCart,
    ]).size,
  };
}
const allIn = (sc: number) => ({ store: sc, cart: sc, session: [sc], carts: 1 });

let app: TestedApp;
const changeStore = (toExpress: boolean) => change(toExpress, app.hooks);

/** The customer has rice in the main store's cart, and coffee on its way there. */
beforeEach(async () => {
  cart().saveOrderFormId(undefined);
  await cart().forgetCustomer();
  app = await openApp(shop.url);
  openExpress();
  await makeDeliveryAddress(home);
  await cart().addItem(rice);
  await cart().syncWithBackend();
  await cart().addItem(coffee);
});
afterEach(toastHost.hide);

const publish = (content: object) => useCmsConfigStore.setState({ context: content });

afterEach(endHurry);

test('there and back: each cart is of its store, and nothing is carried along', async () => {
  const mainCart = cart().orderFormId!;
  expect(await changeStore(true)).toBe(true);
  expect(cart()).toMatchObject({ items: [], queuedItems: [] });
  await cart().addItem(coffee);
  await cart().syncWithBackend();
  const expressCart = cart().orderFormId!;
  expect(await everything()).toEqual(allIn(expressChannel));
  const { shippingData } = await getOrderFormDataFetch(expressCart);
  expect(shippingData?.address).toMatchObject({ street: home.street });

  expect(await changeStore(false)).toBe(true);
  expect(await everything()).toEqual(allIn(mainChannel));
  expect(await linesOf(mainCart)).toEqual([1, rice.id]);
  expect(await linesOf(expressCart)).toEqual([5, coffee.id]);
  expect(await linesOf(cart().orderFormId!)).toEqual([1]);
});

const kinds = ['refuse', 'error', 'drop', 'timeout', 'lose-answer', 'silence'];
test.each([
  ...kinds.map((kind) => ['forceNewCart', kind, Infinity, false] as const),
  ...kinds.map((kind) => ['api/sessions', kind, Infinity, false] as const),
  // A cart can be opened without an address.
  ['shippingData', 'refuse', Infinity, true] as const,
  ['shippingData', 'silence', Infinity, true] as const,
  ...['drop', 'lose-answer'].flatMap((kind) => [
    ['forceNewCart', kind, 1, true] as const,
    ['api/sessions', kind, 1, true] as const,
  ]),
  // A silent request takes up all the time, so there is no second try.
  ['forceNewCart', 'silence', 1, false] as const,
  ['api/sessions', 'silence', 1, false] as const,
])('%s: %s, %d times: the customer has moved = %s', async (match, kind, times, hasMoved) => {
  const mainCart = cart().orderFormId!;
  let answer = () => {};
  if (kind === 'silence') {
    hurry();
    answer = hold(match, { times });
  } else await fail(match, kind, times === Infinity ? undefined : times);
  expect(await changeStore(true)).toBe(hasMoved);
  await shop.control('DELETE', 'faults');
  answer();
  await mendSession();

  if (!hasMoved) {
    expect(notice()).toMatch(/^No pudimos abrir la tienda Vrumo/);
    expect(cart().items).toHaveLength(2);
  }
  await cart().syncWithBackend();
  expect(await everything()).toEqual(allIn(hasMoved ? expressChannel : mainChannel));
  expect(await linesOf(mainCart)).toEqual(hasMoved ? [1, rice.id] : [1, rice.id, coffee.id]);
  expect(await linesOf(cart().orderFormId!)).toHaveLength(hasMoved ? 1 : 3);
});

test('an answer that comes after the switch was given up changes nothing any more', async () => {
  hurry();
  const answer = hold('forceNewCart', { back: true });
  expect(await changeStore(true)).toBe(false);
  answer();
  await cart().syncWithBackend();
  expect(await everything()).toEqual(allIn(mainChannel));
});

test('two switches at once end where the last one led', async () => {
  const opened = () => app.seen.filter(([what]) => `${what}`.includes('forceNewCart')).length;
  const before = opened();
  expect(await Promise.all([changeStore(true), changeStore(true)])).toEqual([true, true]);
  expect(opened() - before).toBe(1);
  expect(await Promise.all([changeStore(false), changeStore(true)])).toEqual([true, true]);
  expect(await everything()).toEqual(allIn(expressChannel));
  // The customer is in that store already.
  expect(await changeStore(true)).toBe(true);
  expect(opened() - before).toBe(3);
});

test('a first cart that is being opened meanwhile, and what waits for it, belong to the store that is left', async () => {
  await cart().forgetCustomer();
  const answer = hold('forceNewCart', { times: 1 });
  await cart().addItem(rice);
  const opening = cart().ensureCart();
  const moving = changeStore(true);
  answer();
  await Promise.all([opening, moving]);
  await cart().addItem(coffee);
  await cart().syncWithBackend();
  expect(await everything()).toEqual(allIn(expressChannel));
  expect(await linesOf(cart().orderFormId!)).toEqual([5, coffee.id]);
});

test('nobody waits for a silent platform behind a first cart, and is moved later', async () => {
  await cart().forgetCustomer();
  hurry();
  const answer = hold('forceNewCart');
  let isOpening = true;
  const opening = cart().ensureCart();
  opening.then(() => (isOpening = false));
  expect(await changeStore(true)).toBe(false);
  expect(notice()).toMatch(/^No pudimos abrir la tienda Vrumo/);
  expect(isOpening).toBe(true);

  answer();
  await opening;
  await sessionInTurn(async () => {});
  await cart().ensureCart();
  expect(await everything()).toEqual(allIn(mainChannel));
});

test('a change that is on its way stays in the cart that it was for', async () => {
  const mainCart = cart().orderFormId!;
  const answer = hold('addToCart', { back: true });
  const sending = cart().syncWithBackend();
  await changeStore(true);
  await cart().addItem({ ...rice, quantity: 1 });
  answer();
  await sending;
  await cart().syncWithBackend();
  expect(cart().items.map(({ id, quantity }) => [id, quantity])).toEqual([[rice.id, 1]]);
  expect(await linesOf(mainCart)).toEqual([1, rice.id, coffee.id]);
  expect(await linesOf(cart().orderFormId!)).toEqual([5, rice.id]);
});

test('a product that is still being looked at when the store changes stays behind', async () => {
  const { getItem } = storage;
  let answer = () => {};
  const held = new Promise<void>((resolve) => (answer = resolve));
  const reading = jest.spyOn(storage, 'getItem').mockImplementation(async (key) => {
    await held;
    return getItem(key);
  });
  // For this product the customer's age is read first.
  const adding = cart().addItem({ id: '9003', quantity: 1, categories: ['/Licores/'] });
  await cart().moveToStore(expressChannel, async () => 'express');
  answer();
  expect((await adding).taken).toEqual([]);
  reading.mockRestore();
  expect(cart().items).toEqual([]);
});

test('an address that is chosen during the switch is where the new cart goes', async () => {
  const office = { ...home, addressName: 'Oficina', street: 'Carrera 7 # 8-9' };
  const moving = changeStore(true);
  const choosing = makeDeliveryAddress(office);
  expect(await moving).toBe(true);
  expect(await choosing).toMatchObject({ outcome: 'changed' });
  const { shippingData } = await getOrderFormDataFetch(cart().orderFormId!);
  expect(shippingData?.address).toMatchObject({ street: office.street });
  expect(await everything()).toEqual(allIn(expressChannel));
});

test.each(['forceNewCart', 'shippingData', 'api/sessions'])(
  'who signs out before %s is answered leaves the next customer no cart',
  async (match) => {
    const answer = hold(match, { back: true });
    const moving = changeStore(true);
    await new Promise((resolve) => setTimeout(resolve, 50));
    await app.run('useLogout');
    answer();
    expect(await moving).toBe(false);
    expect(cart()).toMatchObject({ items: [], orderFormId: undefined });
    expect(activeSalesChannel()).toBe(mainChannel);
    expect(notice()).toBeUndefined();
    expect(await cookieJar.get(commerceConfig.variables.domain)).toEqual({});
  },
);

test('mending the session waits for the switch, and the switch for it', async () => {
  await Promise.all([mendSession(), changeStore(true), mendSession()]);
  expect(await everything()).toEqual(allIn(expressChannel));
});

describe('at closing time', () => {
  test('the customer is brought to the main store once, and hears why', async () => {
    await changeStore(true);
    publish(expressHours('10:00'));
    expect(await leaveClosedStore(app.hooks)).toBe(false);
    publish({});
    // Every screen that comes to the front asks.
    expect(await Promise.all([1, 2].map(() => leaveClosedStore(app.hooks)))).toEqual([true, true]);
    expect(notice()).toBe(
      'La tienda Vrumo está cerrada. Te llevamos a Norvanta con un carrito nuevo.',
    );
    expect(await everything()).toEqual(allIn(mainChannel));
    expect(await leaveClosedStore(app.hooks)).toBe(false);
  });

  test('the content team can keep others out, and let who is there go on', async () => {
    await changeStore(true);
    publish({ ...expressHours(), availableVrumoCMS: false });
    expect(await leaveClosedStore(app.hooks)).toBe(false);
    expect(admitToExpress()).toBe(false);
    publish({ ...expressHours(), configVrumo: { availableVrumoCMS: false } });
    expect(await leaveClosedStore(app.hooks)).toBe(true);
  });

  test('goods that were in the checkout when the store closed are asked about in the main one', async () => {
    await changeStore(true);
    await cart().addItem(coffee);
    await cart().syncWithBackend();
    const { orderFormId = '', enterCheckout } = cart();
    enterCheckout(orderFormId)();
    publish({});
    expect(await leaveClosedStore(app.hooks)).toBe(true);
    expect(cart()).toMatchObject({ items: [], perhapsPaid: [{ orderFormId, items: [coffee] }] });
    // A customer who changes the store by themselves gives up goods that may be paid.
    publish(expressHours());
    await changeStore(true);
    expect(cart().perhapsPaid).toEqual([]);
  });

  /** The phone noted on another day that the express store doesn't come to the customer, who lives there. */
  async function noteOutside(geoCoordinates: string) {
    await changeStore(true);
    app.send('geoManager', 'UPDATE_USER_LOCATION', { addAddressForm: { geoCoordinates } });
    app.send('settingsStore', 'AVAILABLE_VRUMO', { isVrumo: false });
  }

  test.each([
    ['who is covered by now stays', '-75.5775,6.2476', '', false],
    ['so does who gets no answer', '-74.2,4.3', 'regions', false],
    ['who lives outside is brought to the main store', '-74.2,4.3', '', true],
  ])('the express store is asked once more where it comes: %s', async (_, point, lost, leaves) => {
    await noteOutside(point);
    if (lost) await fail(lost, 'drop');
    expect(await Promise.all([1, 2].map(() => leaveClosedStore(app.hooks)))).toEqual([
      leaves,
      leaves,
    ]);
    expect(await everything()).toEqual(allIn(leaves ? mainChannel : expressChannel));
    expect(notice()).toBe(
      leaves
        ? 'Vrumo ya no llega a tu dirección. Te llevamos a Norvanta con un carrito nuevo.'
        : undefined,
    );
  });

  test('an odd answer moves nobody, and is forgotten', async () => {
    await changeStore(true);
    const point = '-75.5785,6.2486';
    app.send('geoManager', 'UPDATE_USER_LOCATION', { addAddressForm: { geoCoordinates: point } });
    const { fetch } = globalThis;
    globalThis.fetch = (async () => new Response('[]')) as typeof fetch;
    await validateVrumoAvailability();
    globalThis.fetch = fetch;
    expect(isInCoverage()).toBe(false);
    expect(await leaveClosedStore(app.hooks)).toBe(false);
    // Who goes to the main store by themselves finds the way back.
    await validateVrumoAvailability();
    expect(isInCoverage()).toBe(true);
  });

  test('a store that has closed asks nobody where it comes', async () => {
    await noteOutside('-74.3,4.3');
    publish({});
    app.seen.length = 0;
    expect(await leaveClosedStore(app.hooks)).toBe(true);
    expect(notice()).toMatch(/^La tienda Vrumo está cerrada/);
    expect(app.seen.filter(([what]) => `${what}`.includes('regions'))).toEqual([]);
  });

  test('the way back is open when the express store delivers nowhere any more', async () => {
    await changeStore(true);
    app.send('settingsStore', 'AVAILABLE_VRUMO', { isVrumo: false });
    expect(await changeStore(false)).toBe(true);
    expect(await changeStore(true)).toBe(false);
    expect(await everything()).toEqual(allIn(mainChannel));
  });
});
