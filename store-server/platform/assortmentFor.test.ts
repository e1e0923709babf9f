import { openTestStore } from '../testing/openTestStore';

const { send, ask } = openTestStore();

const express = `vtex_segment=${btoa(JSON.stringify({ channel: '5' }))}`;
const main = `vtex_segment=${btoa(JSON.stringify({ channel: '1' }))}`;

const names = '{ productName }';
const offers = '{ items { sellers { commertialOffer { Price AvailableQuantity } } } }';
const offer = (Price: number, AvailableQuantity: number) => ({
  items: [{ sellers: [{ commertialOffer: { Price, AvailableQuantity } }] }],
});
const [rice, coffee, shirt] = ['Arroz blanco 500 g', 'Café molido 250 g', 'Camiseta básica'].map(
  (productName) => ({ productName }),
);

test.each([
  [
    `productSearch(orderBy: "OrderByNameASC") { products ${offers} }`,
    { products: [offer(2900, 4), offer(12900, 5)] },
  ],
  [`product(slug: "arroz-blanco-500-g") ${offers}`, offer(2900, 4)],
  ['product(slug: "camiseta-básica") { productName }', null],
  [`productsByIdentifier(field: sku, values: ["9001", "9005"]) ${offers}`, [offer(2900, 4)]],
  [`productSuggestions(fullText: "c") { products ${names} }`, { products: [coffee] }],
  [
    'facets { facets { values { name } } }',
    { facets: expect.arrayContaining([{ values: [{ name: 'Supermercado' }] }]) },
  ],
  ['topSearches { searches { term } }', { searches: [{ term: 'arroz' }, { term: 'café' }] }],
  [
    'autocompleteSearchSuggestions(fullText: "ca") { searches { term } }',
    { searches: [{ term: 'café' }] },
  ],
])('a session of the express store hears what that one sells: %s', async (field, answer) => {
  expect(await ask(express, `{ ${field} }`)).toEqual(answer);
});

test.each([
  ['the store that it names', main, ', salesChannel: "5"', [rice]],
  ['the store that it names, also the main one', express, ', salesChannel: "1"', [rice, shirt]],
  ['the main store without a session', '', '', [rice, shirt]],
  ['the main store with a segment that nobody can read', 'vtex_segment=%', '', [rice, shirt]],
])('a request is answered for %s', async (_, cookie, named, products) => {
  const field = `productsByIdentifier(field: sku, values: ["9001", "9005"]${named})`;
  expect(await ask(cookie, `{ ${field} ${names} }`)).toEqual(products);
});

test('a session hears what the sellers of its region have, and nothing once these have closed', async () => {
  const tell = async (postalCode: string) => {
    const said = { public: { postalCode: { value: postalCode } } };
    return `vtex_segment=${(await send('PATCH', '/api/sessions', said)).body.segmentToken}`;
  };
  const count = async (cookie: string) =>
    (await ask(cookie, '{ productSearch { recordsFiltered } }')).recordsFiltered;
  const medellin = await tell('05001');
  expect([await count(medellin), await count(await tell('91001'))]).toEqual([4, 1]);
  await send('DELETE', '/_store/shops');
  expect([await count(medellin), await count(await tell('05001')), await count('')]).toEqual([
    0, 4, 4,
  ]);
});

test('a new cart buys from the store of the session, unless told otherwise', async () => {
  const open = async (query: string) => {
    const path = `/api/checkout/pub/orderForm?forceNewCart=true${query}`;
    return (await send('POST', path, undefined, express)).body.salesChannel;
  };
  expect([await open(''), await open('&sc=1')]).toEqual(['5', '1']);
});

test('a cart has the prices and the stock of its store, and an order takes from that alone', async () => {
  const addresses = [{ city: 'Medellín', street: 'Calle 10 # 43-12' }];
  await send('POST', '/_store/customers', { email: 'ana@example.co', addresses });
  const { body } = await send('POST', '/api/checkout/pub/orderForm?forceNewCart=true&sc=5');
  const id = body.orderFormId;
  const items = '[{ id: "9001", quantity: 6, seller: 1 }]';
  // The session has gone back to the main store meanwhile.
  const cart = await ask(
    main,
    `mutation { addToCart(orderFormId: "${id}", items: ${items}, salesChannel: "1") { items { quantity price } } }`,
  );
  expect(cart).toEqual({ items: [{ quantity: 4, price: 290000 }] });

  await send('POST', '/_store/orders', { orderFormId: id, email: 'ana@example.co' });
  const left = (cookie: string) => ask(cookie, `{ product(slug: "arroz-blanco-500-g") ${offers} }`);
  expect([await left(express), await left(main)]).toEqual([offer(2900, 0), offer(2400, 40)]);
});

test.each([
  [{ stock: 7 }, 7, 7],
  [{ stock: 7, salesChannel: '5' }, 40, 7],
  [{ stock: 7, salesChannel: 1 }, 7, 4],
])('the control %j sets the stock', async (body, inMain, inExpress) => {
  await send('PUT', '/_store/stock/9001', body);
  const left = (cookie: string) => ask(cookie, `{ product(slug: "arroz-blanco-500-g") ${offers} }`);
  expect([await left(main), await left(express)]).toEqual([
    offer(2400, inMain),
    offer(2900, inExpress),
  ]);
});
