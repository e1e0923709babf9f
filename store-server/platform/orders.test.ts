/*
 * Drives purchases from an open cart to the finished order, over both REST and GraphQL. fillCart
 * opens a cart with coffee in it, buy turns that cart into orders under an e-mail address, and the
 * tests read the result back with the cookie that signing in gave. The address is what ties an
 * order to its customer, so each test signs in and buys with the same one. Many checks compare the
 * state before and after a purchase, which makes the order of the calls matter.
 */
import { openTestStore } from '../testing/openTestStore';
import { smallCatalog } from '../testing/smallCatalog';

const [coffee, television] = ['9002', '9003'];
// Set at module level, so the offer holds for all tests here. Its price is in pesos, while carts
// and orders count in cents: 2000000 here becomes 200000000 in the order of this seller.
smallCatalog.products[2]!.skus[0]!.partner = {
  sellerId: 'valle',
  sellerName: 'Casa del Valle',
  offer: { price: 2000000, listPrice: 2000000, stock: 4 },
};

const home = { addressName: 'Casa', street: 'Calle 10 # 5-20', city: 'Bogotá, D.C.' };

const { send, ask, signIn } = openTestStore();
beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
});
const signInWithAddress = (email: string) => signIn(email, { firstName: 'Ana', addresses: [home] });

/**
 * Returns the id of a new cart, since buying and later reads name the cart by it. The sales
 * channel is fixed when the cart is opened and ends up as the salesChannel of the order.
 */
async function fillCart(quantity: number, sc = 1): Promise<string> {
  const { orderFormId } = (await send('POST', `/api/checkout/pub/orderForm?sc=${sc}`)).body;
  const add = `mutation ($id: ID, $items: [ItemInput]) {
    addToCart(orderFormId: $id, items: $items) { id }
  }`;
  await ask('', add, { id: orderFormId, items: [{ id: coffee, quantity, seller: '1' }] });
  return orderFormId;
}
const buy = (orderFormId: string, email: string) =>
  send('POST', '/_store/orders', { orderFormId, email });
const stockOf = async () => {
  const query =
    '{ productsByIdentifier(field: sku, values: ["9002"]) { items { sellers { commertialOffer { AvailableQuantity } } } } }';
  const [product] = await ask('', query);
  return product.items[0].sellers[0].commertialOffer.AvailableQuantity;
};

test('a cart becomes an order that its customer can read, and nobody else', async () => {
  const ana = await signInWithAddress('ana@example.co');
  const eva = await signInWithAddress('eva@example.co');
  const cart = await fillCart(3);
  const { orderId } = (await buy(cart, 'ana@example.co')).body;
  // One coffee alone earns no free one, so this order costs the full 1290000. It is bought second
  // and must therefore head the list below.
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
  // The string serves as a pattern, so a window on whatever day passes if it ends at noon. It is
  // expected twice because the three coffees make two lines, one paid and one free. The paid line
  // adds up as 5160000 × 0.25 × 2 = 2580000.
  const morning = { deliveryWindow: { endDateUtc: expect.stringMatching('T12:00') } };
  // Of three coffees at 12.900 pesos one is free.
  expect(order.body).toMatchObject({
    value: 2580000,
    totals: [{ value: 3870000 }, { value: -1290000 }, { value: 0 }, { value: 0 }],
    items: [
      { id: coffee, quantity: 2, price: 5160000, unitMultiplier: 0.25 },
      { id: coffee, quantity: 1, sellingPrice: 0 },
    ],
    clientProfileData: { email: 'ana@example.co', firstName: 'Ana' },
    shippingData: {
      address: home,
      logisticsInfo: [morning, morning],
    },
  });

  const query = `query ($group: String) {
    orderGroup(orderGroup: $group) {
      orders { orderId deliveryParcels { address { street } items { id } selectedSlaObj { name } } }
      totalDeliveryParcels { price }
    }
  }`;
  // An order id is the id of its purchase plus three more characters. The later order belongs to
  // another purchase, so the group finds only the first one.
  const group = { group: orderId.slice(0, -3) };
  expect(await ask(ana, query, group)).toEqual({
    orders: [
      {
        orderId,
        deliveryParcels: [
          {
            address: { street: home.street },
            items: [{ id: coffee }, { id: coffee }],
            selectedSlaObj: { name: 'Domicilio' },
          },
        ],
      },
    ],
    totalDeliveryParcels: [{ price: 0 }],
  });

  // Someone else's orders look as if they didn't exist: an empty list, a 404 or null. Only a
  // request without a sign-in gets 401.
  expect((await send('GET', '/api/oms/user/orders', undefined, eva)).body).toMatchObject({
    list: [],
  });
  expect((await send('GET', `/api/oms/user/orders/${orderId}`, undefined, eva)).status).toBe(404);
  expect(await ask(eva, query, group)).toBeNull();
  expect((await send('GET', '/api/oms/user/orders')).status).toBe(401);
});

test('buying takes the goods from the shelf', async () => {
  await signInWithAddress('ana@example.co');
  const cart = await fillCart(5);
  // Filling a cart reserves nothing. Both carts together ask for 10 while the shelf still shows 8.
  const sameGoods = await fillCart(5);
  expect(await stockOf()).toBe(8);
  expect((await buy(cart, 'ana@example.co')).status).toBe(200);
  expect(await stockOf()).toBe(3);

  // Only 3 are left for the 5 in this cart. The refusal must come before any stock is taken, so
  // the count stays at 3.
  expect((await buy(sameGoods, 'ana@example.co')).status).toBe(409);
  expect(await stockOf()).toBe(3);
});

test('a paid cart is one that the platform never heard of', async () => {
  const ana = await signInWithAddress('ana@example.co');
  const paid = await fillCart(1);
  await buy(paid, 'ana@example.co');
  // The second cookie names the paid cart, as a browser would still do after buying. It lets the
  // requests without an id below reach for that cart too.
  const cookie = `${ana}; checkout.vtex.com=__ofid=${paid}`;

  const path = `/api/checkout/pub/orderForm/${paid}`;
  const unknown = { status: 404, body: { error: { code: 'ORD002' } } };
  expect(await send('GET', path, undefined, cookie)).toMatchObject(unknown);
  expect(await send('POST', `${path}/items/removeAll`, {}, cookie)).toMatchObject(unknown);
  expect(await buy(paid, 'ana@example.co')).toMatchObject(unknown);
  expect(await ask(cookie, `{ orderForm(orderFormId: "${paid}") { id } }`)).toBeNull();
  expect(await ask(cookie, '{ orderForm { id } }')).toBeNull();

  // Opening a cart with the old cookie has to give a new, empty one, or the customer could not go
  // on shopping after a purchase.
  const next = await send('POST', '/api/checkout/pub/orderForm', undefined, cookie);
  expect(next.body).toMatchObject({ items: [] });
  expect(next.body.orderFormId).not.toBe(paid);
});

test('each seller has an order of its own, and every interface tells the same of it', async () => {
  const ana = await signInWithAddress('ana@example.co');
  const orderFormId = await fillCart(3);
  const warranties = '{ documents(acronym: "GE", fields: ["warrantyPlu"]) { fields { value } } }';
  const warranty = (await ask('', warranties))[0].fields[0].value;
  const add = `mutation ($id: ID, $items: [ItemInput]) {
    addToCart(orderFormId: $id, items: $items) { id }
  }`;
  const items = [
    { id: television, quantity: 1, seller: 'valle' },
    { id: warranty, quantity: 1, seller: '1' },
  ];
  await ask('', add, { id: orderFormId, items });
  await send('POST', `/api/checkout/pub/orderForm/${orderFormId}/items/2/offerings`, { id: '77' });
  // The cart must be read before it is bought, because a paid cart answers 404.
  const cart = (await send('GET', `/api/checkout/pub/orderForm/${orderFormId}`)).body;
  const card = { cardNumber: '4111111111111111', installments: 3 };
  const body = { orderFormId, email: 'ana@example.co', ...card };
  const { orderId } = (await send('POST', '/_store/orders', body)).body;

  const query = `query ($group: String) {
    orderGroup(orderGroup: $group) {
      orders {
        orderId value sellers { id name } totals { id value }
        items { id quantity bundleItems { name } }
        paymentData { transactions { payments { group lastDigits installments value } } }
        deliveryParcels { items { id } seller }
      }
    }
  }`;
  const { orders } = await ask(ana, query, { group: orderId.slice(0, -3) });
  // The partner's order sums the television, its installation and the warranty: 221990000 in all.
  // The warranty was added under seller "1", yet it goes with the television it covers, into the
  // order and the parcel of "valle".
  const price = { chain: 2580000, partner: 200000000 + 8000000 + 13990000 };
  // One card pays for both orders, and each order shows only its own share as the value of the
  // payment.
  const paid = (value: number) => ({
    transactions: [
      { payments: [{ group: 'creditCard', lastDigits: '1111', installments: 3, value }] },
    ],
  });
  expect(orders).toMatchObject([
    {
      value: price.chain,
      sellers: [{ id: '1', name: 'Norvanta' }],
      items: [
        { id: coffee, quantity: 2 },
        { id: coffee, quantity: 1 },
      ],
      paymentData: paid(price.chain),
      deliveryParcels: [{ items: [{ id: coffee }, { id: coffee }], seller: '1' }],
    },
    {
      value: price.partner,
      sellers: [{ id: 'valle', name: 'Casa del Valle' }],
      items: [{ id: television, bundleItems: [{ name: 'Instalación' }] }, { id: warranty }],
      paymentData: paid(price.partner),
      deliveryParcels: [{ items: [{ id: television }, { id: warranty }], seller: 'valle' }],
    },
  ]);
  expect(cart.value).toBe(price.chain + price.partner);

  const { list } = (await send('GET', '/api/oms/user/orders', undefined, ana)).body;
  // The list calls the sum totalValue and GraphQL calls it value. The default bridges the two, and
  // it works because value is taken apart before it.
  const told = (from: any[]) =>
    from.map(({ orderId, value, totalValue = value }) => [orderId, totalValue]);
  // The list has the newest first and the group the oldest first, so one of them must be turned
  // round.
  expect(told(list.reverse())).toEqual(told(orders));
  // The parcels are a function on the presented order, which GraphQL calls but JSON leaves out, so
  // the REST answer can't be compared on them.
  for (const { deliveryParcels, ...order } of orders) {
    const details = await send('GET', `/api/oms/user/orders/${order.orderId}`, undefined, ana);
    expect(details.body).toMatchObject(order);
    expect((await ask(ana, query, { group: order.orderId })).orders).toHaveLength(1);
  }
});
