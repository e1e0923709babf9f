/*
 * Checks the hooks for carts, checkout, profiles, addresses, orders, sessions and signing out by
 * the requests and events they cause and the answers they give. For most of them an entry in the
 * table has an input function that brings app and store into the needed state and returns the
 * hook's input, beside the expected effects and answer. Small helpers at the top build the common
 * states, and later ones rely on earlier ones, as buying needs a sign-in first. Two tests after
 * the table look at request headers and at a profile that cannot be loaded.
 */
import type { HookInput } from '@/framework/documents';
import { updateItemToCartParser } from '@/state/cart/requests/updateItemToCartParser';

import { openApp, type TestedApp } from './openApp';
import { ana, openShop } from './openShop';
import { createsSession, type Expected, graphql, someText, testTemplates } from './testTemplates';

const shop = openShop();
const { email, password } = ana;
const television = '9003';
const installation = '77';

async function signIn(app: TestedApp) {
  await app.run('useSignInWithEmailAndPasswordAuthentication', { email, password });
}

/**
 * Places the order straight through the store's control path, with the cart that the app has
 * filled. The email ties it to the signed-in customer, whose orders the hooks then ask for.
 * Callers take the orderId from the result.
 */
async function buyRice(app: TestedApp) {
  await signIn(app);
  return shop.control('POST', 'orders', { email, orderFormId: await app.fillCart('9001') });
}

/**
 * Stock is set before the cart is filled, so that the television can be added. The position 0 in
 * env is the 0 after items in the offerings path, and holds because the television is the only
 * product put in.
 */
async function chooseTelevision(app: TestedApp) {
  await shop.control('PUT', `stock/${television}`, { stock: 1 });
  const orderFormId = await app.fillCart(television);
  return {
    env: { orderFormId, positionProduct: 0, offeringId: installation },
    offeringId: installation,
  };
}

/**
 * The store gives out the address ids, so the id is looked up and not written down here. Ana has a
 * single address, which makes the first one her home.
 */
async function findHome(app: TestedApp) {
  await signIn(app);
  const result = await app.run('useGetUserAddress');
  return result?.useGetUserAddress.profile.addresses[0].addressId;
}

/**
 * Two hooks share this entry because both are expected to send the same request and leave the cart
 * without items.
 */
const emptiesCart: Expected = {
  input: async (app) => ({ env: { orderFormId: await app.fillCart('9001') } }),
  does: [[expect.stringMatching(/^POST .*\/orderForm\/\w+\/items\/removeAll$/)]],
  answers: { items: [] },
};

/**
 * The text becomes a regular expression, hence the doubled backslashes: \\w in the string is \w in
 * the pattern. Those who use it add ^ and $, so that the path for adding does not also match the
 * one for removing.
 */
const offerings = 'POST \\/api\\/checkout\\/pub\\/orderForm\\/\\w+\\/items\\/0\\/offerings';

const supportRecord = { email, session: '***cafe', segment: 'e30=', orderFormId: '1' };
/**
 * What leaving an account does to the app, shared by signing out and by deleting the account,
 * where it is expected besides the DELETE request.
 */
const signsOut = [
  ['geoManager RESET'],
  ['cartManager CLEAR_CART'],
  ['authentication LOGOUT'],
  ['open', '/walkthrough'],
  ['authentication REDIRECT_TO_DEFAULT_PAGE', { url: '/walkthrough' }],
  ['customList CLEAR_LIST'],
  ['settingsStore AVAILABLE_VRUMO', { isVrumo: false }],
  ['settingsStore SWITCH_STORE', { norvanta: true }],
];

testTemplates(shop, {
  useAddOffering: {
    input: chooseTelevision,
    does: [
      [expect.stringMatching(`^${offerings}$`), { id: installation, offeringId: installation }],
    ],
    answers: { items: [{ bundleItems: [{ id: installation }] }] },
  },
  useRemoveOffering: {
    // An offering can be removed only after it was added, so the same input first goes through
    // useAddOffering. With installation 77 the path ends in offerings/77/remove.
    async input(app) {
      const input = await chooseTelevision(app);
      await app.run('useAddOffering', input);
      return input;
    },
    does: [
      [
        expect.stringMatching(`^${offerings}/${installation}/remove$`),
        { id: installation, offeringId: installation },
      ],
    ],
    answers: { items: [{ bundleItems: [] }] },
  },
  useSelectedAddress: {
    // The address is nested two levels deep, and the flag beside the list has to reach the request
    // unchanged as false.
    async input(app) {
      const orderFormId = await app.fillCart('9001');
      const selectedAddresses = [{ addressId: 'Casa', street: 'Calle 8 # 9-10' }];
      return {
        env: { orderFormId },
        selectedAddress: { selectedAddresses, clearAddressIfPostalCodeNotFound: false },
        postalCode: '91001',
        sc: 1,
      };
    },
    does: [
      [
        expect.stringMatching(/^POST .*\/orderForm\/\w+\/attachments\/shippingData$/),
        expect.objectContaining({ clearAddressIfPostalCodeNotFound: false }),
      ],
    ],
    answers: { shippingData: { address: { street: 'Calle 8 # 9-10' } } },
  },
  useCustomDataOrderForm: {
    // The orderId here is the id of an open cart, not of an order that was placed.
    input: async (app) => ({ env: { orderId: await app.fillCart('9001') } }),
    does: [[expect.stringMatching(/^PUT .*\/customData\/app\/origin$/), { value: 'norvanta-app' }]],
    answers: { customData: { customApps: [{ id: 'app', fields: { origin: 'norvanta-app' } }] } },
  },
  useOrderForm: {
    // Writes the custom data first, since the query is expected to bring back the app entry that
    // this creates.
    async input(app) {
      const orderFormId = await app.fillCart('9001');
      await app.run('useCustomDataOrderForm', { env: { orderId: orderFormId } });
      return { input: { orderFormId } };
    },
    does: [[graphql, 'orderForm', expect.objectContaining({ orderFormId: someText })]],
    answers: { customData: { customApps: [{ id: 'app' }] } },
  },
  useCart: {
    input: async (app) => ({ inputCart: { orderFormId: await app.fillCart('9001') } }),
    does: [[graphql, 'orderFormQuery', expect.objectContaining({ orderFormId: someText })]],
    answers: { productsCart: [{ products: [{ id: '9001', quantity: 1, uniqueId: someText }] }] },
  },
  useUpdateItemToCart: {
    // The update needs the items as the cart reports them, with their unique ids, so the cart is
    // read first. Its first group of products then goes through the parser.
    async input(app) {
      const orderFormId = await app.fillCart('9001');
      const result = await app.run('useCart', { inputCart: { orderFormId } });
      const [cart] = result?.useCart.productsCart;
      return { orderFormId, orderItems: updateItemToCartParser(cart.products) };
    },
    does: [[graphql, 'updateItemsOrderForm', expect.objectContaining({ orderFormId: someText })]],
    answers: { updateItems: { items: [], messages: { generalMessages: [] } } },
  },
  useObservationOrder: {
    // The same text is expected twice: in the body that is sent and in the order form that comes
    // back.
    input: async (app) => ({ env: { orderFormId: await app.fillCart('9001') }, value: 'Tocar' }),
    does: [[expect.stringMatching(/^POST .*\/attachments\/openTextField$/), { value: 'Tocar' }]],
    answers: { openTextField: { value: 'Tocar' } },
  },
  useSelectableGifts: {
    // The cart and gift ids are made up and no cart is filled, so the entry states just the
    // request and expects no particular answer.
    input: async () => ({
      env: { orderFormId: 'c1', selectableGifts: 'g1' },
      input: { id: 'g1', selectedGifts: [{ id: '9001', seller: 1, index: 0 }] },
    }),
    does: [
      [
        'POST /api/checkout/pub/orderForm/c1/selectable-gifts/g1',
        expect.objectContaining({ id: 'g1', selectedGifts: [{ id: '9001', seller: 1, index: 0 }] }),
      ],
    ],
  },
  useGenerateCart: {
    does: [['POST /api/checkout/pub/orderForm?forceNewCart=true']],
    answers: { idCart: expect.stringMatching(/^__ofid=\w+$/) },
  },
  useRemoveAllProductsCart: emptiesCart,
  useDeleteAllProductsToCart: emptiesCart,
  useCartSimulation: {
    // The array with one expect.any(Object) asks for exactly one item but leaves its fields open;
    // the quantity of 2 is checked in the answer.
    input: async () => ({ input: { items: [{ id: '9001', quantity: 2, seller: '1' }] } }),
    does: [[graphql, 'cartSimulation', expect.objectContaining({ items: [expect.any(Object)] })]],
    answers: { shipping: { items: [{ id: '9001', quantity: 2 }] } },
  },
  useUpdateOrderFormShipping: {
    // Only the street is given, and the same street must turn up in the request and in the
    // shipping data of the cart.
    input: async (app) => ({
      input: { orderFormId: await app.fillCart('9001'), address: { street: 'Calle 8 # 9-10' } },
    }),
    does: [
      [
        graphql,
        'updateOrderFormShipping',
        expect.objectContaining({ address: { street: 'Calle 8 # 9-10' } }),
      ],
    ],
    answers: {
      updateOrderFormShipping: { shippingData: { address: { street: 'Calle 8 # 9-10' } } },
    },
  },
  useCustomDataOrderFormPersonalize: {
    // Sets the same field as useCustomDataOrderForm does, but as a GraphQL mutation that takes the
    // app, field and value from its input.
    async input(app) {
      const orderFormId = await app.fillCart('9001');
      return { input: { orderFormId, appId: 'app', field: 'origin', value: 'norvanta-app' } };
    },
    does: [[graphql, 'setOrderFormCustomData', expect.objectContaining({ field: 'origin' })]],
    answers: { setOrderFormCustomData: { orderFormId: someText } },
  },
  useUpdateProfileCheckout: {
    async input(app) {
      await signIn(app);
      // Reads their profile, which has nothing but a name and an e-mail address.
      await app.run('useCustomer');
      // The document type is passed in, while email and first name must come from the profile
      // loaded above. The nested input is compared as a whole, so a further field with a value
      // would fail the test.
      return { orderFormId: await app.fillCart('9001'), documentType: 'Cédula' };
    },
    does: [
      [
        graphql,
        'updateProfileOrderForm',
        expect.objectContaining({
          orderFormId: someText,
          input: { email, firstName: 'Ana', documentType: 'Cédula' },
        }),
      ],
    ],
    answers: { updateOrderFormProfile: { clientProfileData: { email, firstName: 'Ana' } } },
  },
  useUpdateProfileCheckoutUnauthorized: {
    // A guest has no profile to read. The email reaches the request through the machine, which is
    // why the event must be sent before the hook runs.
    async input(app) {
      app.send('authentication', 'EMAIL_GUEST', { email });
      return { orderFormId: await app.fillCart('9001') };
    },
    does: [
      [
        graphql,
        'updateProfileOrderForm',
        expect.objectContaining({ orderFormId: someText, input: { email } }),
      ],
    ],
    answers: { updateOrderFormProfile: { clientProfileData: { email } } },
  },
  useGetAddress: {
    // The city is sent with its department in one string, and the answer is expected to hold the
    // same code, 91001, that other entries use as a postal code.
    input: async () => ({ input: { city: 'Leticia, Amazonas', street: 'Calle 8 # 9-10' } }),
    does: [
      [
        graphql,
        'getAddress',
        expect.objectContaining({ city: 'Leticia, Amazonas', street: 'Calle 8 # 9-10' }),
      ],
    ],
    answers: { address: { codeDane: '91001' } },
  },
  useValidateSession: {
    does: [['GET /api/sessions?items=*']],
    answers: { namespaces: { store: { channel: { value: '1' } } } },
  },
  useCreateSession: {
    input: async () => ({ public: { storeUserEmail: { value: email } } }),
    does: createsSession(email),
  },
  useValidateExistAccount: {
    input: async () => ({ env: { email: 'ana+1@example.co' } }),
    does: [['GET /api/dataentities/CL/search?_fields=email&_where=email=ana%2B1%40example.co']],
    answers: [],
  },
  useCustomer: {
    input: signIn,
    does: [
      [graphql, 'getCustomerQuery', { customFields: 'documentType' }],
      [
        'authentication SET_USER_DATA',
        {
          user: {
            id: someText,
            email,
            firstName: 'Ana',
            lastName: 'lastName1',
            document: 'document',
            homePhone: 'homePhone',
            birthDate: 'profile.birthDate',
            typeDocument: 'CC',
            onLoaderData: true,
          },
        },
      ],
    ],
  },
  useOrderSearch: {
    // The total is formatted for display: the rice costs 240000 in hundredths, as the value in
    // useOrderPlaced shows, which gives 2400 and is written with a no-break space after the sign
    // and a dot for the thousands.
    async input(app) {
      await buyRice(app);
      return { input: { page: 1, includeProfileLastPurchases: true } };
    },
    does: [
      [
        expect.stringMatching(
          /^GET \/api\/oms\/user\/orders\?.*\bpage=1&includeProfileLastPurchases=true$/,
        ),
      ],
    ],
    answers: { orders: [{ salesChannel: '1', totalValue: '$\u00a02.400' }] },
  },
  useOrderDetail: {
    // The order id is used whole, with its -01 ending, unlike the group that useOrderPlaced asks
    // for.
    input: async (app) => ({ env: { orderId: (await buyRice(app)).orderId } }),
    does: [[expect.stringMatching(/^GET \/api\/oms\/user\/orders\/\d+-01$/)]],
    answers: { items: [{ id: '9001' }] },
  },
  useGetOrders: {
    // The void drops the order that was placed, so the hook runs without input and has to find the
    // orders by who is signed in.
    input: async (app) => void (await buyRice(app)),
    does: [['GET /v1/api/userservice/orders']],
    answers: { result: [{ orderId: expect.stringMatching(/^\d+-01$/), salesChannel: '1' }] },
  },
  useOrderPlaced: {
    async input(app) {
      // Cuts off the ending to get the group: an id such as 123-01 gives 123, which fits the
      // expected pattern of digits alone.
      const { orderId } = await buyRice(app);
      return { input: { orderGroup: orderId.split('-')[0] } };
    },
    does: [
      [
        graphql,
        'orderPlaced',
        expect.objectContaining({ orderGroup: expect.stringMatching(/^\d+$/) }),
      ],
    ],
    answers: { ProductSearch: [{ value: 240_000, items: [{ id: '9001' }] }] },
  },
  useGetUserAddressApi: {
    // The id passed in belongs to nobody in the store, yet Ana's address is expected: the sign-in
    // decides whose addresses are returned.
    async input(app) {
      await signIn(app);
      return { id: { email: 'u1' } };
    },
    does: [[graphql, 'getUserAddresses', expect.anything()]],
    answers: { addresses: [{ street: 'Calle 8 # 9-10' }] },
  },
  useGetUserAddress: {
    input: signIn,
    does: [[graphql, 'getUserAddresses', {}]],
    answers: { profile: { email, addresses: [{ street: 'Calle 8 # 9-10' }] } },
  },
  useEditAddress: {
    // Only the street is changed. That the answer still has Cali as the city shows that fields
    // left out keep their value.
    input: async (app) => ({
      input: { id: await findHome(app), fields: { street: 'Calle 1 # 2-3' } },
    }),
    does: [
      [graphql, 'updateAddress', expect.objectContaining({ fields: { street: 'Calle 1 # 2-3' } })],
    ],
    answers: { updateAddress: { addresses: [{ street: 'Calle 1 # 2-3', city: 'Cali' }] } },
  },
  useDeleteUserAddress: {
    // Ana has one address, so deleting it must leave an empty list.
    input: async (app) => ({ input: { id: await findHome(app) } }),
    does: [[graphql, 'deleteAddress', expect.objectContaining({ id: someText })]],
    answers: { deleteAddress: { addresses: [] } },
  },
  useGetWhiteLabelsByGeo: {
    // Longitude goes before latitude in the query, joined by a semicolon; swapping them would ask
    // about another place.
    input: async () => ({ env: { longitude: -75.5742, latitude: 6.2457 } }),
    does: [['GET /api/checkout/pub/regions?country=Col&geoCoordinates=-75.5742;6.2457&sc=5']],
    answers: [{ sellers: [{ id: '1' }] }],
  },
  useIsPuntosCirel: {
    // No holder is registered in this test, so an error status is the expected answer and not a
    // failure of the request.
    async input(app) {
      await signIn(app);
      return { input: { documentType: 'CC', documentNumber: '1020', secret: 'key' } };
    },
    does: [
      [
        'POST /v1/api/userservice/membership',
        expect.objectContaining({ documentType: 'CC', documentNumber: '1020', secret: 'key' }),
      ],
    ],
    answers: { status: 'error' },
  },
  useCheckUserQP: {
    input: signIn,
    does: [['GET /v1/api/userservice/membership/own']],
    answers: { isQPToken: false },
  },
  useGetNorvantaEmployee: {
    // Someone who is not an employee still gets code 200; the difference lies in the empleado
    // field of the result.
    async input(app) {
      await signIn(app);
      return { input: { tipoDocumento: 'CC', numeroDocumento: '1020' } };
    },
    does: [
      [
        'POST /v1/api/userservice/employees',
        expect.objectContaining({ tipoDocumento: 'CC', numeroDocumento: '1020' }),
      ],
    ],
    answers: { code: 200, result: [{ empleado: false }] },
  },
  useLogout: { input: signIn, does: signsOut },
  useGetDataToCart: {
    input: async (app) => ({ env: { orderFormId: await app.fillCart('9001') } }),
    does: [[expect.stringMatching(/^GET .*\/orderForm\/\w+$/)]],
    answers: { orderFormId: someText },
  },
  useUserInformation: {
    // The record is sent both nested under input and spread beside it, so the expected body
    // repeats its fields.
    async input(app) {
      await signIn(app);
      return { input: supportRecord };
    },
    does: [['POST /api/dataentities/SI/documents', { input: supportRecord, ...supportRecord }]],
    answers: { DocumentId: someText },
  },
  useDeleteAccount: {
    // The account id is known to the app only after useCustomer has put it into the machine, so
    // the profile is loaded before the id is read.
    async input(app) {
      await signIn(app);
      await app.run('useCustomer');
      return { env: { id: app.state('authentication').context.user.id } };
    },
    does: [[expect.stringMatching(/^DELETE .*\/account\/\w+$/)], ...signsOut],
    answers: { status: 'success' },
  },
});

test('headers tell what a request holds, its language, and who sends it', async () => {
  const app = await openApp(shop.url);
  // Takes the headers of the last request, so it tells about a hook only if that hook's own
  // request is the last one it sends.
  const headersOf = async (hook: string, input?: HookInput) => {
    await app.run(hook, input);
    return app.headers.at(-1);
  };
  // Signing in comes first because the cookie checks below need the session and the keys that it
  // leaves.
  await signIn(app);
  expect(await headersOf('useSendCodeOTP', { email, locale: 'es-CO' })).toMatchObject({
    'Content-Type': 'application/x-www-form-urlencoded',
    'Accept-Language': 'es-CO',
  });
  expect(await headersOf('useValidateExistAccount', { env: { email } })).toMatchObject({
    Accept: 'application/vnd.vtex.masterdata.v10.profileSchema+json',
    'X-VTEX-API-AppKey': 'app-key',
    'X-VTEX-API-AppToken': 'app-token',
  });
  expect((await headersOf('useTopSearches'))?.Cookie).toMatch(/vtex_session=.*vtex_segment=/);
  // The pattern is anchored at both ends: exactly three sign-in cookies, each closed by a
  // semicolon and a space, and no session cookie among them.
  expect((await headersOf('useCustomer'))?.Cookie).toMatch(
    /^(VtexIdclientAutCookie[\w-]*=\w+; ){3}$/,
  );
});

test('without an answer a customer stays as they were, and has a name', async () => {
  const app = await openApp(shop.url);
  const { state, send } = app;
  await signIn(app);
  // The store begins to drop these requests after the sign-in is done, so what fails below is the
  // loading of the profile.
  await shop.lose('profile');

  send('authentication', 'SET_USER_DATA', { user: { email } });
  await app.run('useCustomer');
  const { user } = state('authentication').context;
  expect(user).toMatchObject({ email, firstName: 'ana' });
  // Fields that nobody knows must be absent, so that they cannot pass for real data.
  expect(user).not.toHaveProperty('lastName');
  expect(user).not.toHaveProperty('homePhone');

  const known = { id: '7', firstName: 'Ana', lastName: 'Ruiz', birthDate: '1990-05-12' };
  send('authentication', 'SET_USER_DATA', { user: known });
  await app.run('useCustomer');
  // The failed load must keep every known field, so the first name stays Ana and is not replaced
  // by the one made from the email. The email itself is not part of known and remains from before.
  expect(state('authentication').context.user).toEqual({ ...user, ...known });
});
