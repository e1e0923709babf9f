import { createStoreServer, type StoreServer } from '../createStoreServer';

jest.mock('../catalog/buildCatalog', () => ({
  buildCatalog: () => jest.requireActual('../testing/smallCatalog').smallCatalog,
}));

let server: StoreServer;
beforeAll(async () => {
  server = await createStoreServer({ port: 0 });
});
afterAll(() => server.close());

async function send(method: string, path: string, body?: unknown, cookie = '') {
  const answer = await fetch(server.url + path, {
    method,
    headers: { 'Content-Type': 'application/json', Cookie: cookie },
    body: JSON.stringify(body),
  });
  return answer.json();
}
const open = async (): Promise<string> =>
  (await send('POST', '/api/checkout/pub/orderForm')).orderFormId;
const ask = async (query: string, orderFormId?: string, cookie?: string) => {
  const { data } = await send(
    'POST',
    '/_v/private/graphql/v1',
    { query, variables: { orderFormId, input: 'not declared' } },
    cookie,
  );
  return data;
};

test('a cart keeps what its customer says, and tells it in GraphQL and REST alike', async () => {
  const id = await open();
  expect(await send('GET', `/api/checkout/pub/orderForm/${id}`)).toMatchObject({
    clientProfileData: null,
    shippingData: null,
  });

  await ask(
    /* GraphQL */ `
      mutation ($orderFormId: ID) {
        name: updateOrderFormProfile(
          orderFormId: $orderFormId
          input: { email: "ana@example.co", firstName: "Ana" }
        ) {
          id
        }
        document: updateOrderFormProfile(
          orderFormId: $orderFormId
          input: { lastName: "Ruiz", document: "1020" }
        ) {
          id
        }
        home: updateSelectedAddress(
          orderFormId: $orderFormId
          input: { addressId: "home", city: "Bogotá", geoCoordinates: [-74.1, 4.6] }
        ) {
          id
        }
        work: updateSelectedAddress(
          orderFormId: $orderFormId
          input: { addressId: "work", city: "Cali" }
        ) {
          id
        }
        movedHome: updateSelectedAddress(
          orderFormId: $orderFormId
          input: { addressId: "home", city: "Chía" }
        ) {
          id
        }
        updateOrderFormOpenTextField(orderFormId: $orderFormId, input: { value: "Tocar" }) {
          value
        }
      }
    `,
    id,
  );
  await ask(
    /* GraphQL */ `
      mutation ($orderFormId: String) {
        number: setOrderFormCustomData(
          orderFormId: $orderFormId
          appId: "age"
          field: "number"
          value: "1020"
        ) {
          orderFormId
        }
        terms: setOrderFormCustomData(
          orderFormId: $orderFormId
          appId: "age"
          field: "terms"
          value: "yes"
        ) {
          orderFormId
        }
      }
    `,
    id,
  );

  const home = { addressId: 'home', city: 'Chía' };
  const customApps = [{ id: 'age', major: 1, fields: { number: '1020', terms: 'yes' } }];
  expect(await send('GET', `/api/checkout/pub/orderForm/${id}`)).toMatchObject({
    clientProfileData: { email: 'ana@example.co', firstName: 'Ana', lastName: 'Ruiz' },
    shippingData: {
      address: home,
      selectedAddresses: [home],
      availableAddresses: [home, { addressId: 'work' }],
    },
    openTextField: { value: 'Tocar' },
    customData: { customApps },
  });

  const read = /* GraphQL */ `
    query ($orderFormId: ID) {
      orderForm(orderFormId: $orderFormId) {
        clientProfileData {
          firstName
          isValid
        }
        shipping {
          selectedAddress {
            city
          }
        }
        openTextField {
          value
        }
        customData {
          customApps {
            id
            major
            fields
          }
        }
      }
    }
  `;
  const { orderForm } = await ask(read, id);
  expect(orderForm).toEqual({
    clientProfileData: { firstName: 'Ana', isValid: true },
    shipping: { selectedAddress: { city: 'Chía' } },
    openTextField: { value: 'Tocar' },
    customData: { customApps },
  });
  // Who names no cart means the one of their cookie.
  expect(await ask(read, undefined, `checkout.vtex.com=__ofid=${id}`)).toEqual({ orderForm });
});
