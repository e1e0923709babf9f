import { crashReporter } from '@/device/crashReports';

import { openApp, type TestedApp } from '../../../tests/content/hooks/openApp';
import { ana, openShop } from '../../../tests/content/hooks/openShop';
import { chosenAddress } from '../address/chosenAddress';
import { makeDeliveryAddress } from '../address/makeDeliveryAddress';
import { home } from '../address/testing/addresses';
import { useOrderAddressBackupStore } from '../address/useOrderAddressBackupStore';
import { getOrderFormDataFetch } from '../cart/requests/getOrderFormDataFetch';
import { useCartStore } from '../cart/useCartStore';
import { notePaidCart } from '../orders/purchases';
import { sessionInTurn } from '../session/sessionInTurn';
import type { PlacedOrder } from '../orders/types';
import { openExpress } from '../store/testing/openExpress';
import { changeStore } from '../storeSwitch/changeStore';
import { followOrder } from './followOrder';
import { generateNewCart } from './generateNewCart';

const shop = openShop();
const cart = useCartStore.getState;
const rice = { id: '9001', quantity: 2 };
const coffee = { id: '9002', quantity: 1 };

const report = jest.spyOn(crashReporter, 'recordError');
const successes = () =>
  report.mock.calls.filter(([{ message }]) => message.startsWith('CART_CREATION_SUCCESS')).length;

let app: TestedApp;

beforeEach(async () => {
  await cart().forgetCustomer();
  app = await openApp(shop.url);
  openExpress();
  await makeDeliveryAddress(home);
  report.mockClear();
});

/** The customer has paid a cart with rice. Gives the group of the order. */
async function pay(): Promise<string> {
  await cart().addItem(rice);
  await cart().settle();
  const orderFormId = cart().orderFormId!;
  cart().enterCheckout(orderFormId);
  const { orderId } = await shop.control('POST', 'orders', { orderFormId, email: ana.email });
  const [group] = orderId.split('-');
  notePaidCart(group, orderFormId);
  app.seen.length = 0;
  return group;
}

const sent = (match: string) => app.seen.filter(([what]) => String(what).includes(match));
const platformCart = () => getOrderFormDataFetch(cart().orderFormId!);

test('the next cart is empty, and goes where the paid one did; nobody asks anything about that', async () => {
  const group = await pay();
  const paid = cart().orderFormId!;
  const opening = generateNewCart(group, app.hooks);
  expect(cart()).toMatchObject({ items: [], orderFormId: undefined });
  await cart().addItem(coffee);
  await opening;
  // The confirmation is opened once more.
  await generateNewCart(group, app.hooks);
  await cart().settle();

  expect(sent('forceNewCart')).toHaveLength(1);
  expect(sent(paid)).toEqual([]);
  expect(await platformCart()).toMatchObject({
    items: [{ id: coffee.id, quantity: 1 }],
    salesChannel: '1',
    shippingData: { address: { street: home.street } },
  });
  expect(app.state('geoManager').context.idCart).toBe(`__ofid=${cart().orderFormId}`);
  expect(app.state('cartManager').context.ordersStatuses.isInProgress).toEqual([]);
  expect(successes()).toBe(1);
});

test('an order that was opened by a link leaves the cart as it is', async () => {
  await cart().addItem(rice);
  const { orderFormId, items } = cart();
  await generateNewCart('1400000500001', app.hooks);
  expect(cart()).toMatchObject({ orderFormId, items });
});

test('an express order is followed, and the next cart is of the express store', async () => {
  await changeStore(true, app.hooks);
  const group = await pay();
  await generateNewCart(group, app.hooks);
  const { customData, salesChannel } = await platformCart();
  expect({ customData, salesChannel }).toMatchObject({
    salesChannel: '5',
    customData: { customApps: [{ id: 'app' }] },
  });
  expect(app.state('cartManager').context.ordersStatuses.isInProgress).toMatchObject([
    { orderId: `${group}-01`, value: true, isDelayed: false, id: 0, startDate: expect.any(String) },
  ]);
});

describe('another address, chosen in the checkout,', () => {
  const office = {
    id: 'Oficina',
    addressId: 'Oficina',
    addressType: 'residential',
    street: 'Carrera 7 # 8-9',
    city: 'Soacha',
    state: 'Cundinamarca',
    postalCode: '25754',
    geoCoordinates: '-74.21,4.58',
  };

  test('is where the customer shops from now on: phone, cart and session know', async () => {
    const group = await pay();
    useOrderAddressBackupStore.getState().setBackupAddress(office);
    await generateNewCart(group, app.hooks);
    await sessionInTurn(async () => {});
    expect(chosenAddress()).toMatchObject({ street: office.street, department: office.state });
    expect((await platformCart()).shippingData?.address).toMatchObject({
      street: office.street,
      geoCoordinates: [-74.21, 4.58],
    });
    expect(sent('api/sessions').at(-1)).toEqual([
      'PATCH /api/sessions',
      {
        public: expect.objectContaining({
          postalCode: { value: office.postalCode },
          geoCoordinates: { value: office.geoCoordinates },
        }),
      },
    ]);
  });

  test.each([
    ['the order is picked up there', { addressType: 'pickup' }],
    ['the platform masks it', { street: 'C****** 7 # 8**', city: 'S*****', postalCode: '2****' }],
  ])('isn’t when %s', async (_, facts) => {
    const group = await pay();
    const address = { ...office, ...facts };
    useOrderAddressBackupStore.getState().setBackupAddress(address);
    await generateNewCart(group, app.hooks);
    await followOrder({}, group, [{ deliveryParcels: [{ address }] }] as PlacedOrder[]);
    expect(chosenAddress()).toMatchObject({ street: home.street });
  });

  describe('that the app hears of from the order alone,', () => {
    const orders = [{ deliveryParcels: [{ address: office }] }] as PlacedOrder[];
    const places = async () => [
      chosenAddress()?.street,
      (await platformCart()).shippingData?.address?.street,
    ];

    test('is where the next cart goes, also when that succeeds at the second reading only', async () => {
      const group = await pay();
      await followOrder({}, group, orders);
      await generateNewCart(group, app.hooks);
      expect(await places()).toEqual([home.street, home.street]);

      await shop.control('POST', 'faults', { match: 'shippingData', kind: 'refuse' });
      await followOrder({}, group, orders);
      expect(await places()).toEqual([home.street, home.street]);

      await shop.control('DELETE', 'faults');
      await followOrder({}, group, orders);
      expect(await places()).toEqual([office.street, office.street]);
    });

    test('is found by the point that it has in the profile, if by nothing else', async () => {
      const place = { street: 'Vereda El Salado', city: 'Cúcuta', state: 'Norte De Santander' };
      const farm = { ...place, addressName: 'Finca', postalCode: '54001' };
      const addresses = [{ ...farm, geoCoordinates: [-72.51, 7.93] }];
      const luz = { email: 'luz@example.co', password: ana.password, addresses };
      await shop.control('POST', 'customers', luz);
      await app.run('useSignInWithEmailAndPasswordAuthentication', luz);
      const group = await pay();
      await generateNewCart(group, app.hooks);
      await followOrder({}, group, [{ deliveryParcels: [{ address: place }] }] as PlacedOrder[]);
      expect(await places()).toEqual([farm.street, farm.street]);
    });

    test('gets its point, if the checkout told none', async () => {
      const group = await pay();
      const { geoCoordinates, ...typed } = office;
      useOrderAddressBackupStore.getState().setBackupAddress(typed);
      await generateNewCart(group, app.hooks);
      expect(chosenAddress()).toMatchObject({ street: office.street });
      await followOrder({}, group, [{ deliveryParcels: [{ address: typed }] }] as PlacedOrder[]);
      expect(chosenAddress()?.geoCoordinates).toMatch(/^-74\.\d+,4\.\d+$/);
    });

    test('isn’t when the customer has chosen another one since, or is about to', async () => {
      const group = await pay();
      await generateNewCart(group, app.hooks);
      const street = 'Calle 100 # 11-12';
      const choosing = makeDeliveryAddress({ ...home, street });
      await followOrder({}, group, orders);
      await choosing;
      await followOrder({}, group, orders);
      expect(await places()).toEqual([street, street]);
    });
  });
});

test('when the platform gives no cart, the next product still gets one', async () => {
  const group = await pay();
  await shop.control('POST', 'faults', { match: 'forceNewCart', kind: 'error' });
  await generateNewCart(group, app.hooks);
  expect(cart()).toMatchObject({ items: [], orderFormId: undefined });
  expect(successes()).toBe(0);
  await shop.control('DELETE', 'faults');
  await cart().addItem(coffee);
  await cart().settle();
  expect((await platformCart()).items).toMatchObject([coffee]);
});

test.each(['forceNewCart', 'shippingData'])(
  'who signs out before %s is answered leaves nothing of theirs to the next customer',
  async (match) => {
    const group = await pay();
    await shop.control('POST', 'faults', { match, kind: 'delay', ms: 300, times: 1 });
    const opening = generateNewCart(group, app.hooks);
    await new Promise((resolve) => setTimeout(resolve, 100));
    await app.run('useLogout');
    await opening;
    expect(cart()).toMatchObject({ items: [], orderFormId: undefined });
    expect(successes()).toBe(0);
    await cart().ensureCart();
    expect((await platformCart()).shippingData?.address ?? null).toBeNull();
  },
);
