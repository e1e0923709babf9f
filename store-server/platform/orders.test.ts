import { createStoreServer, type StoreServer } from '../createStoreServer';

jest.mock('../catalog/buildCatalog', () => ({
  buildCatalog: () => structuredClone(jest.requireActual('../testing/smallCatalog').smallCatalog),
}));

const coffee = '9002';
const home = { addressName: 'Casa', street: 'Calle 10 # 5-20', city: 'Bogotá, D.C.' };

let server: StoreServer;
beforeAll(async () => {
  server = await createStoreServer({ port: 0 });
});
beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  await send('POST', '/_store/reset');
});
afterAll(() => server.close());

async function send(method: string, path: string, body?: unknown, token = '') {
  const answer = await fetch(server.url + path, {
    method,
    headers: { 'Content-Type': 'application/json', Cookie: `VtexIdclientAutCookie=${token}` },
    body: JSON.stringify(body),
  });
  return { status: answer.status, body: await answer.json() };
}

/** A new customer with an address, who signs in by a code. */
async function signIn(email: string): Promise<string> {
  await send('POST', '/_store/customers', { email, firstName: 'Ana', addresses: [home] });
  const post = async (path: string, body?: unknown) =>
    (await send('POST', `/api/vtexid/pub/authentication/${path}`, body)).body;
  const { authenticationToken } = await post('start');
  await post('accesskey/send', { email, authenticationToken });
  const [{ code }] = (await send('GET', '/_store/mails')).body.slice(-1);
  const proof = { login: email, accesskey: code, authenticationToken };
  return (await post('accesskey/validate', proof)).accountAuthCookie.Value;
}

async function fillCart(quantity: number, sc = 1): Promise<string> {
  const { orderFormId } = (await send('POST', `/api/checkout/pub/orderForm?sc=${sc}`)).body;
  await send('POST', '/_v/private/graphql/v1', {
    query: `mutation ($id: ID, $items: [ItemInput]) {
      addToCart(orderFormId: $id, items: $items) { id }
    }`,
    variables: { id: orderFormId, items: [{ id: coffee, quantity, seller: '1' }] },
  });
  return orderFormId;
}
const buy = (orderFormId: string, email: string) =>
  send('POST', '/_store/orders', { orderFormId, email });
const stockOf = async () => {
  const query =
    '{ productsByIdentifier(field: sku, values: ["9002"]) { items { sellers { commertialOffer { AvailableQuantity } } } } }';
  const { data } = (await send('POST', '/_v/private/graphql/v1', { query })).body;
  return data.productsByIdentifier[0].items[0].sellers[0].commertialOffer.AvailableQuantity;
};

test('a cart becomes an order that its customer can read, and nobody else', async () => {
  const ana = await signIn('ana@example.co');
  const eva = await signIn('eva@example.co');
  const cart = await fillCart(3);
  const { orderId } = (await buy(cart, 'ana@example.co')).body;
  const later = (await buy(await fillCart(1, 5), 'ana@example.co')).body;

  const { list } = (await send('GET', '/api/oms/user/orders?page=1', undefined, ana)).body;
  expect(list).toEqual([
    expect.objectContaining({ orderId: later.orderId, salesChannel: '5', totalValue: 1290000 }),
    {
      orderId,
      creationDate: expect.any(String),
      sequence: '500001',
      status: 'payment-approved',
      statusDescription: 'Pago aprobado',
      totalValue: 2580000,
      salesChannel: '1',
    },
  ]);

  const order = await send('GET', `/api/oms/user/orders/${orderId}`, undefined, ana);
  // Of three coffees at 12.900 pesos one is free.
  expect(order.body).toMatchObject({
    value: 2580000,
    totals: [{ value: 3870000 }, { value: -1290000 }, { value: 0 }, { value: 0 }],
    items: [{ id: coffee, quantity: 3, price: 1290000 }],
    clientProfileData: { email: 'ana@example.co', firstName: 'Ana' },
    shippingData: {
      address: home,
      logisticsInfo: [{ deliveryWindow: { endDateUtc: expect.stringMatching('T12:00') } }],
    },
  });

  const query = `query ($group: String) {
    orderGroup(orderGroup: $group) {
      orders { orderId deliveryParcels { address { street } items { id } selectedSlaObj { name } } }
      totalDeliveryParcels { price }
    }
  }`;
  const group = (token: string) =>
    send(
      'POST',
      '/_v/private/graphql/v1',
      { query, variables: { group: orderId.slice(0, -3) } },
      token,
    );
  expect((await group(ana)).body.data.orderGroup).toEqual({
    orders: [
      {
        orderId,
        deliveryParcels: [
          {
            address: { street: home.street },
            items: [{ id: coffee }],
            selectedSlaObj: { name: 'Domicilio' },
          },
        ],
      },
    ],
    totalDeliveryParcels: [{ price: 0 }],
  });

  expect((await send('GET', '/api/oms/user/orders', undefined, eva)).body).toEqual({ list: [] });
  expect((await send('GET', `/api/oms/user/orders/${orderId}`, undefined, eva)).status).toBe(404);
  expect((await group(eva)).body.data.orderGroup).toBeNull();
  expect((await send('GET', '/api/oms/user/orders')).status).toBe(401);
});

test('buying takes the goods from the shelf and empties the cart', async () => {
  await signIn('ana@example.co');
  const cart = await fillCart(5);
  const sameGoods = await fillCart(5);
  expect(await stockOf()).toBe(8);
  expect((await buy(cart, 'ana@example.co')).status).toBe(200);
  expect(await stockOf()).toBe(3);

  expect((await buy(cart, 'ana@example.co')).status).toBe(400);
  expect((await buy(sameGoods, 'ana@example.co')).status).toBe(409);
  expect(await stockOf()).toBe(3);
});
