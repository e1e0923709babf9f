import { openApp, type TestedApp } from '../../../tests/content/hooks/openApp';
import { ana, openShop } from '../../../tests/content/hooks/openShop';
import { passDay } from '../../../tests/content/hooks/passDay';
import { storage } from '@/device/storage';
import { useCartStore } from '../cart/useCartStore';
import { addToCartFetch } from '../cart/requests/addToCartFetch';
import { getOrderFormDataFetch } from '../cart/requests/getOrderFormDataFetch';
import { removeAllItemsToCart } from '../cart/requests/removeAllItemsToCart';
import { createSessionFetch } from '../session/createSessionFetch';
import { mendAfterLoss, mendSession } from '../session/mendSession';
import { openExpress } from '../store/testing/openExpress';
import { endHurry, hold, hurry } from '../store/testing/weakSignal';
import { useShopChanges } from '../store/useShopChanges';
import { makeDeliveryAddress } from './makeDeliveryAddress';
import { addToProfile, deleteFromProfile, updateInProfile } from './profileAddresses';
import { getProfileAddressesFetch } from './requests/getProfileAddressesFetch';
import { saveAddressFetch } from './requests/saveAddressFetch';
import { home, office } from './testing/addresses';
import { useAddressStore } from './useAddressStore';
import { useOrderAddressBackupStore } from './useOrderAddressBackupStore';

const shop = openShop();
const rice = '9001';

let app: TestedApp;
beforeEach(async () => {
  passDay();
  app = await openApp(shop.url);
  useAddressStore.getState().clearAddress();
  useCartStore.getState().saveOrderFormId(undefined);
});

const ensureCart = () => useCartStore.getState().ensureCart();

const fail = (match: string, kind: string, times?: number) =>
  shop.control('POST', 'faults', { match, kind, times });

const cartOfPlatform = () => getOrderFormDataFetch(useCartStore.getState().orderFormId!);
const addressOfCart = async () => (await cartOfPlatform()).shippingData?.address;
/** The addresses in the profile after the first, which the customer has from the start. */
const newInProfile = async () =>
  (await getProfileAddressesFetch()).data!.profile!.addresses!.slice(1);

test("a guest's address reaches the cart, the session and the device", async () => {
  expect(await makeDeliveryAddress(home)).toMatchObject({ outcome: 'changed' });

  const place = { ...home, postalCode: '11001', neighborhood: 'Centro' };
  const { isDisposable, ...known } = place;
  expect(await addressOfCart()).toMatchObject({ ...place, geoCoordinates: [-74.106, 4.6498] });
  const text = '-74.106,4.6498';
  const [, session] = app.seen.findLast(([what]) => what === 'PATCH /api/sessions')!;
  expect(session).toEqual({
    public: {
      country: { value: 'COL' },
      postalCode: { value: '11001' },
      geoCoordinates: { value: text },
      sc: { value: 1 },
    },
  });

  const location = { ...known, department: home.state, geoCoordinates: text };
  expect(useAddressStore.getState().address).toMatchObject(location);
  const { context } = app.state('geoManager');
  expect(context).toMatchObject({ selectedAddress: home.street, addAddressForm: location });
  expect(app.state('settingsStore').context.availableVrumo).toBe(true);
  expect(useOrderAddressBackupStore.getState().backupAddress).toMatchObject({
    id: 'Casa',
    department: home.state,
    geoCoordinates: text,
    isDisposable: false,
  });
});

test('nothing stays of the address before', async () => {
  await makeDeliveryAddress({ ...home, complement: 'Apto 301' });
  await makeDeliveryAddress(office);
  expect(app.state('geoManager').context.addAddressForm.complement).toBeUndefined();
  expect(await addressOfCart()).not.toHaveProperty('complement');
});

test('a session that did not hear of the new address is told of it later, and once', async () => {
  await makeDeliveryAddress(home);
  await fail('api/sessions', 'drop', 2);
  expect(await makeDeliveryAddress(office)).toMatchObject({ outcome: 'changed' });
  app.seen.length = 0;
  await mendSession();
  await mendSession();
  const told = app.seen.filter(([what]) => what === 'PATCH /api/sessions');
  expect(told).toEqual([
    [
      expect.anything(),
      expect.objectContaining({
        public: expect.objectContaining({ postalCode: { value: '25754' } }),
      }),
    ],
  ]);
});

test('a session from another day is told anew, and goods are asked for again where the shops are others', async () => {
  await makeDeliveryAddress(home);
  const told = () => app.seen.filter(([what]) => what === 'PATCH /api/sessions').length;
  const nextDay = () => storage.setItem('session-told-at', '0');
  const { getState: changes } = useShopChanges;
  await nextDay();
  await shop.control('DELETE', 'shops');
  await fail('api/sessions', 'drop', 1);
  app.seen.length = 0;
  // A service in trouble is asked once.
  await mendSession();
  await mendSession();
  expect([told(), changes()]).toEqual([1, 0]);
  await mendAfterLoss();
  expect([told(), changes()]).toEqual([2, 1]);
  await mendAfterLoss();
  await nextDay();
  await mendAfterLoss();
  expect([told(), changes()]).toEqual([3, 1]);
});

test('a session that knows of no address names no shops, and isn’t told anew', async () => {
  await createSessionFetch({ sc: 1 });
  await storage.setItem('session-told-at', '0');
  app.seen.length = 0;
  await mendAfterLoss();
  expect(app.seen).toEqual([]);
});

test('a municipality of the same name elsewhere is no answer', async () => {
  await makeDeliveryAddress({ ...home, city: 'Armenia', state: 'Antioquia' });
  expect(await addressOfCart()).toMatchObject({ postalCode: '05059' });
});

test('an address is looked for with the number of its house, also where that stands apart', async () => {
  const apart = { street: 'Calle 5', number: '10-20' };
  await makeDeliveryAddress({ ...home, ...apart });
  expect(await addressOfCart()).toMatchObject({ ...apart, geoCoordinates: [-74.106, 4.6498] });
});

test('Bogotá lies in Cundinamarca too', async () => {
  await makeDeliveryAddress({ ...home, state: 'Cundinamarca' });
  expect(await addressOfCart()).toMatchObject({ postalCode: '11001' });
});

test.each([
  ['nobody finds', undefined],
  ['is answered by errors', '{"errors":[{"message":"Address not found"}]}'],
])('a saved address in the country, which %s, lies where it says', async (_, errors) => {
  const send = globalThis.fetch;
  globalThis.fetch = async (url, init) => {
    const answer = await send(url, init);
    const isUnknown = errors && String(init?.body).includes('query Address(');
    return isUnknown ? ({ ...answer, text: async () => errors } as Response) : answer;
  };
  const street = 'Vereda El Salado, Finca La Esperanza';
  const point = { geoCoordinates: [-72.51, 7.93], postalCode: '54001' };
  const farm = { ...home, street, city: 'Cúcuta', state: 'Norte De Santander' };
  expect(await makeDeliveryAddress(farm)).toEqual({ outcome: 'unknown' });
  expect(await makeDeliveryAddress({ ...farm, ...point })).toMatchObject({ outcome: 'changed' });
  expect(await addressOfCart()).toMatchObject({ street, ...point });
});

test.each(['graphql/v1 address', 'regions', 'forceNewCart', 'shippingData', 'sessions'])(
  'one lost answer changes nothing: %s',
  async (match) => {
    await fail(match, 'lose-answer', 1);
    expect(await makeDeliveryAddress(home)).toMatchObject({ outcome: 'changed' });
    expect(await addressOfCart()).toMatchObject({ street: home.street });
  },
);

test('the express store is known to come to an address, or else nobody has said so', async () => {
  const isCovered = () => app.state('settingsStore').context.availableVrumo;
  await makeDeliveryAddress(home);
  passDay();
  await fail('regions', 'error');
  await makeDeliveryAddress({ ...home, complement: 'Apto 301' });
  expect(isCovered()).toBe(true);
  await makeDeliveryAddress(office);
  expect(isCovered()).toBe(false);
});

test('the main store needs no word about the express store, and the session hears of the address', async () => {
  hurry();
  const release = hold('regions');
  expect(await makeDeliveryAddress(home)).toMatchObject({ outcome: 'changed' });
  release();
  endHurry();
  const told = app.seen.filter(([what]) => what === 'PATCH /api/sessions');
  expect(JSON.stringify(told)).toContain('"postalCode":{"value":"11001"}');
});

test('the cart has the last word: it took the address, though that was answered twice by a time-out', async () => {
  await fail('shippingData', 'timeout', 2);
  expect(await makeDeliveryAddress(home)).toMatchObject({ outcome: 'changed' });
  expect(useAddressStore.getState().address).toMatchObject({ street: home.street });
});

test.each([
  ['has heard of it', true, 'changed', office],
  ['has not', false, 'failed', home],
])('a checkout that is silent is given up, and read: it %s', async (_, back, outcome, goesTo) => {
  await makeDeliveryAddress(home);
  hurry();
  const begun = Date.now();
  hold('shippingData', { back });
  expect(await makeDeliveryAddress(office)).toMatchObject({ outcome });
  expect(Date.now() - begun).toBeLessThan(30_000);
  endHurry();
  expect(await addressOfCart()).toMatchObject({ street: goesTo.street });
  expect(useAddressStore.getState().address).toMatchObject({ street: goesTo.street });
});

test('an address that has to wait for a silent change of the cart still reaches it', async () => {
  await makeDeliveryAddress(home);
  hurry(2);
  const release = hold('removeAll');
  const emptying = removeAllItemsToCart(useCartStore.getState().orderFormId!);
  expect(await makeDeliveryAddress(office)).toMatchObject({ outcome: 'changed' });
  endHurry();
  release();
  await emptying;
  expect(await addressOfCart()).toMatchObject({ street: office.street });
});

test('a product whose line was parted meanwhile is taken out whole after a change of address', async () => {
  const cart = useCartStore.getState;
  const coffee = { id: '9002', quantity: 2 };
  await makeDeliveryAddress(home);
  await cart().addItem(coffee);
  await cart().syncWithBackend();
  // Of three units an offer puts one on a line of its own.
  const third = { ...coffee, quantity: 1, seller: '1', uniqueId: coffee.id };
  await addToCartFetch([third], 1, cart().orderFormId!);
  await makeDeliveryAddress(office);
  cart().removeItem(coffee.id);
  await cart().syncWithBackend();
  expect(await cartOfPlatform()).toMatchObject({ items: [] });
});

test('of two addresses at once the later one counts, everywhere', async () => {
  await shop.control('POST', 'faults', { match: 'shippingData', kind: 'delay', ms: 300, times: 1 });
  await Promise.all([makeDeliveryAddress(home), makeDeliveryAddress(office)]);
  expect(await addressOfCart()).toMatchObject({ street: office.street });
  expect(useAddressStore.getState().address).toMatchObject({ street: office.street });
});

test('who signs out meanwhile leaves no address to the next customer', async () => {
  await ensureCart();
  await shop.control('POST', 'faults', { match: 'shippingData', kind: 'delay', ms: 500, times: 1 });
  const changing = makeDeliveryAddress(home);
  while (!app.seen.some(([what]) => String(what).includes('shippingData'))) {
    await new Promise((resolve) => setTimeout(resolve, 10));
  }
  await app.run('useLogout');
  expect(await changing).toEqual({ outcome: 'failed' });
  expect(useAddressStore.getState().address).toBeNull();
});

describe('a failure leaves the address as it was, and says which it was', () => {
  const everything = async () =>
    JSON.stringify([
      await addressOfCart(),
      useAddressStore.getState().address,
      app.state('geoManager').context,
    ]);

  test.each([
    ['failed', 'the geocoder is down', office, 'graphql/v1 address'],
    ['failed', 'the cart refuses it', office, 'shippingData'],
    ['unknown', 'nobody knows it', { ...office, city: 'Macondo' }, undefined],
  ])('%s: %s', async (outcome, _, address, broken) => {
    await makeDeliveryAddress(home);
    const before = await everything();
    const isCovered = () => app.state('settingsStore').context.availableVrumo;
    expect(isCovered()).toBe(true);
    if (broken) await fail(broken, 'error');
    expect(await makeDeliveryAddress(address)).toEqual({ outcome });
    expect(await everything()).toEqual(before);
    expect(isCovered()).toBe(true);
  });

  test('uncovered: the express store is too far away', async () => {
    openExpress();
    app.send('settingsStore', 'SWITCH_STORE', { vrumo: true });
    expect(await makeDeliveryAddress(home)).toMatchObject({ outcome: 'changed' });
    expect(await cartOfPlatform()).toMatchObject({ salesChannel: '5' });
    const before = await everything();
    expect(await makeDeliveryAddress(office)).toEqual({ outcome: 'uncovered' });
    expect(app.state('settingsStore').context.availableVrumo).toBe(true);
    // Without an answer about the regions, the address counts as failed and not as uncovered.
    await fail('regions', 'error');
    const cali = { ...home, city: 'Cali', state: 'Valle Del Cauca' };
    expect(await makeDeliveryAddress(cali)).toEqual({ outcome: 'failed' });
    expect(await everything()).toEqual(before);

    app.send('settingsStore', 'SWITCH_STORE', { norvanta: true });
    expect(await makeDeliveryAddress(office)).toMatchObject({ outcome: 'changed' });
  });
});

describe("a signed-in customer's address", () => {
  beforeEach(() => app.run('useSignInWithEmailAndPasswordAuthentication', ana));

  test.each(['saveAddress', 'updateAddress', 'profile', 'shippingData'])(
    'is in the profile once, also when an answer gets lost: %s',
    async (match) => {
      await fail(match, 'lose-answer', 1);
      const delivery = await makeDeliveryAddress(home, addToProfile());
      expect(delivery).toMatchObject({
        outcome: 'changed',
        address: { id: expect.any(String), cacheId: expect.any(String), name: 'Casa' },
      });
      expect(await newInProfile()).toMatchObject([{ addressName: 'Casa' }]);
    },
  );

  test('is in it once too when the customer tries again after a failure', async () => {
    await fail('shippingData', 'error');
    expect(await makeDeliveryAddress(home, addToProfile())).toEqual({ outcome: 'failed' });
    await shop.control('DELETE', 'faults');
    await makeDeliveryAddress(home, addToProfile());
    expect(await newInProfile()).toMatchObject([{ addressName: 'Casa' }]);
  });

  test('is in it once also when it was corrected after a failure', async () => {
    const keep = addToProfile();
    await fail('shippingData', 'error');
    expect(await makeDeliveryAddress(home, keep)).toEqual({ outcome: 'failed' });
    await shop.control('DELETE', 'faults');
    await makeDeliveryAddress({ ...home, street: office.street }, keep);
    expect(await newInProfile()).toMatchObject([{ addressName: 'Casa', street: office.street }]);
  });

  test('is in it once also when the connection broke off while it was saved', async () => {
    const keep = addToProfile();
    const online = globalThis.fetch;
    let isOnline = true;
    globalThis.fetch = async (...request) => {
      const answer = isOnline ? await online(...request) : undefined;
      isOnline &&= !String(request[1]?.body).includes('saveAddress');
      if (!answer || !isOnline) throw new TypeError('Network request failed');
      return answer;
    };
    expect(await makeDeliveryAddress(home, keep)).toEqual({ outcome: 'failed' });
    globalThis.fetch = online;
    await makeDeliveryAddress({ ...office, addressName: 'Finca' }, keep);
    expect(await newInProfile()).toMatchObject([{ addressName: 'Finca', street: office.street }]);
  });

  test('is the one that is deleted, also when another one has its name', async () => {
    await saveAddressFetch({ addressName: 'Casa', street: home.street });
    await saveAddressFetch({ addressName: 'Casa', street: office.street });
    const [, second] = await newInProfile();
    expect(await deleteFromProfile(second!)).toBe(true);
    expect(await newInProfile()).toMatchObject([{ street: home.street }]);
  });

  test('changes there', async () => {
    await makeDeliveryAddress(home, addToProfile());
    const [{ cacheId } = home] = await newInProfile();
    await makeDeliveryAddress({ ...office, cacheId }, updateInProfile);
    expect(await newInProfile()).toMatchObject([{ addressName: 'Oficina', city: 'Soacha' }]);
  });

  test.each([
    ['new', {}],
    ['saved before they had told it', { receiverName: ana.email.split('@')[0] }],
    ['saved so long ago', { receiverName: 'Leo lastName1', number: 'homePhone' }],
  ])('has their name and telephone: %s', async (_, before) => {
    const user = { firstName: 'Leo', lastName: 'Ríos', homePhone: '3001112233' };
    app.send('authentication', 'SET_USER_DATA', { user });
    await makeDeliveryAddress({ ...home, ...before }, addToProfile());
    const receiver = { receiverName: 'Leo Ríos', number: '3001112233' };
    expect(await addressOfCart()).toMatchObject(receiver);
    expect(await newInProfile()).toMatchObject([receiver]);
  });

  test('that the profile refuses is nowhere', async () => {
    await fail('saveAddress', 'refuse');
    expect(await makeDeliveryAddress(home, addToProfile())).toEqual({ outcome: 'refused' });
    expect(useAddressStore.getState().address).toBeNull();
  });
});

describe('a customer has one cart', () => {
  const opened = async () =>
    (await shop.control('GET', 'log')).filter(({ path }: { path: string }) =>
      path.includes('forceNewCart'),
    ).length;

  test('however many ask for it at once, and later', async () => {
    const [one, other] = await Promise.all([ensureCart(), ensureCart()]);
    expect(one).toEqual(expect.any(String));
    expect([other, await ensureCart()]).toEqual([one, one]);
    expect(useCartStore.getState().orderFormId).toBe(one);
    expect(await opened()).toBe(1);
  });

  test('and another one with the same goods and address when the platform has lost it', async () => {
    const cart = useCartStore.getState;
    const wanted = async () =>
      (await cartOfPlatform()).items?.map(({ id, quantity }) => [id, quantity]);
    await makeDeliveryAddress(home);
    await cart().addItem({ id: rice, quantity: 2 });
    await cart().syncWithBackend();
    const lost = cart().orderFormId;
    expect(await wanted()).toEqual([[rice, 2]]);

    await shop.control('POST', 'reset');
    await cart().incrementQuantity(cart().items[0]!.uniqueId);
    await cart().syncWithBackend();
    expect(cart().orderFormId).toBeUndefined();
    expect(await ensureCart()).not.toBe(lost);
    await cart().syncWithBackend();
    expect(await wanted()).toEqual([[rice, 3]]);
    expect(await addressOfCart()).toMatchObject({ street: home.street });
  });

  test('or none while the platform gives none', async () => {
    app.send('geoManager', 'SET-CART-ID', { idCart: 'idCart' });
    await fail('forceNewCart', 'drop', 2);
    expect(await ensureCart()).toBeUndefined();
    expect(app.state('geoManager').context.idCart).toBe('idCart');
    expect(await ensureCart()).toEqual(expect.any(String));
  });
});
