import { openApp, type TestedApp } from '../../../tests/content/hooks/openApp';
import { ana, openShop } from '../../../tests/content/hooks/openShop';
import { passDay } from '../../../tests/content/hooks/passDay';
import { setAttributionCustomer } from '@/device/attribution';
import { crashReporter } from '@/device/crashReports';
import { pushContactsModule } from '@/device/pushContacts';
import { storage } from '@/device/storage';
import * as navigation from '@/framework/navigation/linkTo';
import { watchSession } from '@/main/watchSession';

import { makeDeliveryAddress } from '../address/makeDeliveryAddress';
import { selectedAddresses } from '../address/requests/selectedAddresses';
import type { SelectedAddress } from '../address/types';
import { createCartFetch } from '../cart/requests/createCartFetch';
import { getOrderFormDataFetch } from '../cart/requests/getOrderFormDataFetch';
import { useCartStore } from '../cart/useCartStore';
import { isExpressActive } from '../store/activeSalesChannel';
import { openExpress } from '../store/testing/openExpress';
import { changeStore } from '../storeSwitch/changeStore';
import { checkEmployee } from './checkEmployee';
import { checkIfLoggedInBefore } from './checkIfLoggedInBefore';
import { checkVrumo } from './checkVrumo';
import { customerAddress } from './customerAddress';
import { getAmbrelClient } from './getAmbrelClient';
import { getOrderForm } from './getOrderForm';
import { handleEditProfile } from './handleEditProfile';
import { registerContact } from './registerContact';
import { validateVrumoAvailability } from './validateVrumoAvailability';

jest.mock('@/device/pushContacts', () => ({
  pushContactsModule: {
    registerContact: jest.fn(),
    setContactKey: jest.fn(),
    removeTag: jest.fn(),
    clearProfileAttribute: jest.fn(),
  },
}));

jest.mock('@/device/attribution', () => ({
  ...jest.requireActual('@/device/attribution'),
  setAttributionCustomer: jest.fn(async () => {}),
}));

const shop = openShop();
let app: TestedApp;
beforeEach(async () => {
  passDay();
  app = await openApp(shop.url);
  useCartStore.getState().saveOrderFormId(undefined);
});

const fail = (match: string, kind = 'error', times?: number) =>
  shop.control('POST', 'faults', { match, kind, times });
const phone = () => app.state('geoManager').context;
const isCovered = () => app.state('settingsStore').context.availableVrumo;
const cartId = () => useCartStore.getState().orderFormId!;
const addressOfCart = async () => (await getOrderFormDataFetch(cartId())).shippingData?.address;

/** What reached the platform since the last look. */
function requests(): string[] {
  const sent = app.seen.map(([what]) => String(what)).filter((what) => what.includes(' /'));
  app.seen.length = 0;
  return sent.map((request) =>
    request.replace(/^undefined/, 'GET').replace(/(?<=orderForm\/)\w+/, ':id'),
  );
}

async function visit() {
  await customerAddress(app.hooks);
  await validateVrumoAvailability();
}

const home: SelectedAddress = {
  addressName: 'Casa',
  addressId: 'Casa',
  addressType: 'residential',
  street: 'Calle 10 # 43-12, Torre 2',
  city: 'Medellín',
  state: 'Antioquia',
  country: 'COL',
  isDisposable: false,
};
const geoCoordinates = [-75.5742, 6.2457];

describe('the cart and where it goes', () => {
  test('a newcomer gets a cart, and the next visit has nothing to ask', async () => {
    await Promise.all([visit(), visit()]);
    expect(requests()).toEqual([
      'POST /api/checkout/pub/orderForm?forceNewCart=true&sc=1',
      'PATCH /api/sessions',
    ]);
    expect(phone().idCart).toBe(`__ofid=${cartId()}`);
    await visit();
    expect(requests()).toEqual([]);
  });

  test('without a cart that is reported, and the next visit tries again', async () => {
    const report = jest.spyOn(crashReporter, 'recordError');
    await fail('forceNewCart', 'error', 2);
    await visit();
    expect(report.mock.calls.map(([{ message }]) => message)).toContain(
      'CART_CREATION_FAILURE: Error al crear carrito en useCustomerInfoHook',
    );
    await visit();
    expect(cartId()).toEqual(expect.any(String));
  });

  test('a phone without an address takes over that of the cart', async () => {
    const { orderFormId } = await createCartFetch(1);
    await selectedAddresses(orderFormId!, [{ ...home, geoCoordinates }]);
    useCartStore.getState().saveOrderFormId(orderFormId);
    requests();
    await visit();
    expect(requests()).toEqual([
      'POST /api/checkout/pub/orderForm/:id/attachments/shippingData',
      `GET /api/checkout/pub/regions?country=Col&geoCoordinates=${geoCoordinates.join(';')}&sc=5`,
    ]);
    expect(phone().addAddressForm).toMatchObject({
      id: 'Casa',
      addressId: 'Casa',
      street: home.street,
      department: 'Antioquia',
      geoCoordinates: geoCoordinates.join(),
      reload: true,
    });
    expect(isCovered()).toBe(true);
    expect(await addressOfCart()).toMatchObject({
      addressName: 'Casa',
      reference: 'CALLE 10 # 43-12  TORRE 2',
      geoCoordinates,
    });
  });

  test('the shop where an order was picked up is nobody’s address', async () => {
    const { orderFormId } = await createCartFetch(1);
    await selectedAddresses(orderFormId!, [{ ...home, addressType: 'pickup', geoCoordinates }]);
    useCartStore.getState().saveOrderFormId(orderFormId);
    await visit();
    expect(phone().addAddressForm.street).toBeUndefined();
  });

  test('a cart that could not be read is not one without an address', async () => {
    await makeDeliveryAddress(home);
    // Another cart of the customer, that goes elsewhere.
    const { orderFormId } = await createCartFetch(1);
    await selectedAddresses(orderFormId!, [{ ...home, street: 'Calle 1 # 2-3', geoCoordinates }]);
    await createCartFetch(1);
    useCartStore.getState().saveOrderFormId(orderFormId);
    await fail('GET /api/checkout/pub/orderForm');
    await visit();
    await shop.control('DELETE', 'faults');
    expect(await addressOfCart()).toMatchObject({ street: 'Calle 1 # 2-3' });
    expect(phone().addAddressForm.street).toBe(home.street);
  });

  test('a cart that has lost the address gets it again', async () => {
    await makeDeliveryAddress(home);
    useCartStore.getState().saveOrderFormId((await createCartFetch(1)).orderFormId);
    await visit();
    expect(await addressOfCart()).toMatchObject({ street: home.street, addressName: 'Casa' });
    requests();
    await visit();
    expect(requests()).toEqual([]);
  });

  test('only an answer says whether the express store comes there', async () => {
    await makeDeliveryAddress(home);
    passDay();
    await fail('regions');
    await visit();
    expect(isCovered()).toBe(true);

    app.send('settingsStore', 'AVAILABLE_VRUMO', { isVrumo: false });
    await shop.control('DELETE', 'faults');
    await visit();
    expect(isCovered()).toBe(true);
  });
});

describe('who the customer is', () => {
  const luz = {
    email: 'luz@example.co',
    password: 'Mango-42',
    firstName: 'Luz',
    document: 'AV104567',
    documentType: '(CE)Cédula de extranjería',
    isMember: true,
    employeeCode: '40123',
  };
  const customer = () => app.state('authentication').context.user;

  async function signIn(facts = {}) {
    const customer = { ...luz, ...facts };
    await shop.control('POST', 'customers', customer);
    await app.run('useSignInWithEmailAndPasswordAuthentication', customer);
    await app.run('useCustomer');
    requests();
  }
  const lookUp = () => Promise.all([getAmbrelClient(app.hooks), checkEmployee(app.hooks)]);

  test('a member who works for the chain is known as both after one look', async () => {
    await signIn();
    await Promise.all([lookUp(), lookUp()]);
    expect(customer()).toMatchObject({ isAmbrel: true, isEmployee: true, employeeCode: '40123' });
    expect(app.seen).toContainEqual([
      'POST /v1/api/userservice/employees',
      expect.objectContaining({ tipoDocumento: 'CE', numeroDocumento: luz.document }),
    ]);
    expect(app.seen).toContainEqual([
      'POST /v1/api/userservice/membership',
      expect.objectContaining({ documentType: 'CE', documentNumber: luz.document }),
    ]);
    expect(requests()).toHaveLength(3);
    await lookUp();
    expect(requests()).toEqual([]);
  });

  test('a member and employee whose profile has dots in their document is known as both', async () => {
    await signIn({ document: '52.104.567' });
    await lookUp();
    expect(customer()).toMatchObject({ isAmbrel: true, isEmployee: true });
  });

  test('who is neither is asked about once', async () => {
    await signIn({ isMember: false, employeeCode: undefined });
    await lookUp();
    expect(customer()).toMatchObject({ isAmbrel: false, isEmployee: false });
    expect(requests()).toHaveLength(2);
    await lookUp();
    expect(requests()).toEqual([]);
  });

  test('whoever signs in next with the same document inherits nothing, not even what comes late', async () => {
    await signIn();
    await getAmbrelClient(app.hooks);
    const { useGetNorvantaEmployee } = app.hooks;
    const hooks: typeof app.hooks = {
      ...app.hooks,
      async useGetNorvantaEmployee(input) {
        const results = await useGetNorvantaEmployee!(input);
        await app.run('useLogout');
        await signIn({ email: 'eva@example.co', isMember: false, employeeCode: undefined });
        return results;
      },
    };
    await checkEmployee(hooks);
    expect(customer()).not.toHaveProperty('isEmployee');
    await lookUp();
    expect(customer()).toMatchObject({ isAmbrel: false, isEmployee: false });
  });

  test('who joins while they are looked up stays a member', async () => {
    await signIn({ isMember: false });
    const looking = lookUp();
    app.send('authentication', 'SET_USER_AMBREL_CLIENT', { isAmbrelCirel: true });
    await looking;
    expect(customer().isAmbrel).toBe(true);
  });

  test('without an answer nothing is known, and the next visit asks again', async () => {
    await signIn();
    await fail('userservice', 'drop');
    await lookUp();
    expect([customer().isAmbrel, customer().isEmployee]).toEqual([undefined, undefined]);
    await shop.control('DELETE', 'faults');
    await lookUp();
    expect(customer()).toMatchObject({ isAmbrel: true, isEmployee: true });
  });

  test('nobody asks about guests, or about who has told no document', async () => {
    await lookUp();
    registerContact();
    await signIn({ document: undefined });
    await lookUp();
    registerContact();
    expect(requests()).toEqual([]);
    expect(pushContactsModule!.registerContact).not.toHaveBeenCalled();
  });

  test('the marketing contact goes by the document, and holds what the customer has said', async () => {
    const endWatch = watchSession();
    await signIn();
    registerContact();
    expect(pushContactsModule!.registerContact).toHaveBeenCalledWith(
      'AV104567',
      { FirstName: 'Luz', Email: luz.email },
      ['id', customer().id],
    );
    const { id } = customer();
    await app.run('useLogout');
    expect(pushContactsModule!.removeTag).toHaveBeenLastCalledWith(id);
    expect(pushContactsModule!.setContactKey).toHaveBeenLastCalledWith(
      expect.stringMatching(/^guest-/),
    );
    expect(pushContactsModule!.clearProfileAttribute).toHaveBeenCalledWith('Email');
    endWatch();
  });

  test('what a newcomer has said of themselves is saved once', async () => {
    await signIn();
    app.send('authentication', 'SET_USER_DATA', { user: { register: true, lastName: 'Ríos' } });
    await Promise.all([handleEditProfile(app.hooks), handleEditProfile(app.hooks)]);
    await handleEditProfile(app.hooks);
    expect(requests()).toHaveLength(1);
    expect(customer()).not.toHaveProperty('register');
  });

  test('the attribution service hears whose events these are, and that they are nobody’s', async () => {
    jest.mocked(setAttributionCustomer).mockClear();
    const endWatch = watchSession();
    await signIn();
    await visit();
    const { id } = customer();
    expect(await storage.getItem('appsflyer_customer_user_id')).toBe(JSON.stringify(id));

    // The answer about another of their carts comes after the sign-out.
    const { orderFormId } = await createCartFetch(1);
    await createCartFetch(1);
    const match = `GET /api/checkout/pub/orderForm/${orderFormId}`;
    await shop.control('POST', 'faults', { match, kind: 'delay', ms: 300 });
    const reading = getOrderForm(orderFormId!);
    await app.run('useLogout');
    expect(await reading).toBeDefined();
    expect(jest.mocked(setAttributionCustomer).mock.calls).toEqual([[id], ['']]);
    expect(await storage.getItem('appsflyer_customer_user_id')).toBeNull();
    endWatch();
  });
});

describe('once in the life of an installation', () => {
  test('a guest is brought to the main store', async () => {
    const linkTo = jest.spyOn(navigation, 'linkTo').mockImplementation();
    openExpress();
    await makeDeliveryAddress(home);
    for (const endsInExpress of [false, true]) {
      expect(await changeStore(true, app.hooks)).toBe(true);
      await checkVrumo(app.hooks);
      expect(isExpressActive()).toBe(endsInExpress);
    }
    expect(linkTo.mock.calls).toEqual([['/home']]);
  });

  test('who was signed in by an earlier version is signed out', async () => {
    const signIn = async () => {
      await app.run('useSignInWithEmailAndPasswordAuthentication', ana);
      await checkIfLoggedInBefore(app.hooks);
      return app.state('authentication').value;
    };
    expect(await signIn()).toBe('unauthorized');
    expect(await signIn()).toBe('authorized');
  });
});
