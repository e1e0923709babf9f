/*
 * Drives carts through the HTTP interface of a test store, changing them mostly by GraphQL and
 * reading them back by REST. The two answers differ on purpose in places, such as broken details
 * and gifts, so several tests compare a mutation with a later read. The helpers open a cart, then
 * add to it or update it by its id; stock and gifts are set through the store's own control
 * routes. Amounts are in cents, so 240000 is 2.400 pesos.
 */
import { openTestStore } from '../testing/openTestStore';

const rice = '9001';
const coffee = '9002';
const television = '9003';

const { send } = openTestStore();

/**
 * Both mutations ask for the same fields, so a line from one can be compared whole with a line
 * from the other.
 */
const lineFields = /* GraphQL */ `
  id
  quantity
  uniqueId
  availability
  name
  productCategories
  price
  sellingPrice
  listPrice
  imageUrls {
    at1x
    at2x
    at3x
  }
  seller
  attachments {
    name
    content
  }
  additionalInfo {
    brandName
  }
  unitMultiplier
  skuName
  skuSpecifications {
    fieldName
    fieldValues
  }
  detailUrl
  measurementUnit
  offerings {
    id
    name
    price
    type
    attachmentOfferings {
      name
      required
      schema
    }
  }
`;
const messageFields = /* GraphQL */ `
  generalMessages {
    code
    text
    status
  }
  couponMessages {
    code
    text
    status
  }
`;
const addToCart = /* GraphQL */ `
  mutation addToCart(
    $orderFormId: ID
    $items: [ItemInput]
    $marketingData: MarketingDataInput
    $salesChannel: String
    $allowedOutdatedData: [String!]
  ) {
    addToCart(
      orderFormId: $orderFormId
      items: $items
      marketingData: $marketingData
      salesChannel: $salesChannel
      allowedOutdatedData: $allowedOutdatedData
    ) @context(provider: "vtex.checkout-graphql") {
      id
      totalizers {
        id
        name
        value
      }
      items {
        ${lineFields}
      }
      messages {
        ${messageFields}
      }
    }
  }
`;
const updateItems = /* GraphQL */ `
  mutation updateItems($orderFormId: ID, $orderItems: [ItemInput]) {
    updateItems(orderFormId: $orderFormId, orderItems: $orderItems)
      @context(provider: "vtex.checkout-graphql@0.x") {
      id
      items {
        ${lineFields}
      }
      messages {
        ${messageFields}
      }
    }
  }
`;

/**
 * Forces a new cart unless a test gives its own query, and returns the id that the other helpers
 * need.
 */
const open = async (query = 'forceNewCart=true&sc=1', cookie?: string) =>
  (await send('POST', `/api/checkout/pub/orderForm?${query}`, undefined, cookie)).body.orderFormId;
const read = (id: string) => send('GET', `/api/checkout/pub/orderForm/${id}`);

/**
 * The uniqueId sent here is not the one that the line gets: a later test uses 'temp-1' for a line
 * that the cart lacks.
 */
const add = async (orderFormId: string, id: string, quantity: number) => {
  // The seller travels as a number where a product names none.
  const items = [{ id, quantity, seller: 1, uniqueId: 'temp-1' }];
  const { body } = await send('POST', '/_v/private/graphql/v1?workspace=master&sc=1', {
    query: addToCart,
    variables: { orderFormId, items },
  });
  return body;
};
/**
 * Each change names rice, even where a test changes a line of coffee, so it is the uniqueId that
 * has to find the line.
 */
const update = async (orderFormId: string, ...changes: [uniqueId: string, quantity: number][]) => {
  const orderItems = changes.map(([uniqueId, quantity]) => ({
    id: rice,
    quantity,
    seller: '1',
    uniqueId,
  }));
  const { body } = await send('POST', '/_v/private/graphql/v1?workspace=master', {
    query: updateItems,
    variables: { orderFormId, orderItems },
  });
  return body;
};

test('a cart is filled, changed, read and emptied', async () => {
  const id = await open();
  await add(id, coffee, 7);
  // Rice goes in last, so its line is the last one. Seven are asked for and six are let in, which
  // is what the warning below tells.
  const { data } = await add(id, rice, 7);

  const line = data.addToCart.items.at(-1);
  const picture = line.imageUrls.at1x;
  expect(picture).toMatch(
    /^\/\/localhost:\d+\/_pictures\/arquivos\/ids\/\d+-55-55\/picture-9001\.svg$/,
  );
  expect(line).toEqual({
    id: rice,
    quantity: 6,
    uniqueId: expect.any(String),
    availability: 'available',
    name: 'Arroz blanco 500 g',
    productCategories: { 1: 'Supermercado', 11: 'Despensa', 111: 'Arroz' },
    price: 240000,
    sellingPrice: 240000,
    listPrice: 300000,
    imageUrls: { at1x: picture, at2x: picture, at3x: picture },
    seller: '1',
    attachments: [],
    additionalInfo: { brandName: 'Doña Inés' },
    unitMultiplier: 1,
    skuName: 'Única',
    skuSpecifications: [],
    detailUrl: '/arroz-blanco-500-g/p',
    measurementUnit: 'un',
    offerings: [],
  });
  expect(data.addToCart.messages).toEqual({
    generalMessages: [
      {
        code: 'itemQuantityNotAvailable',
        text: 'Solo puedes llevar 6 de Arroz blanco 500 g',
        status: 'warning',
      },
    ],
    couponMessages: [],
  });

  // Two are within the limit, so the warning of the first change must be gone and the rest of the
  // line unchanged.
  const updated = (await update(id, [line.uniqueId, 2])).data.updateItems;
  expect(updated.items.at(-1)).toEqual({ ...line, quantity: 2 });
  expect(updated.messages.generalMessages).toEqual([]);

  const { body } = await read(id);
  // Of seven coffees at 12.900 pesos two are free. A kilo has four.
  const ofKilo = { price: 5160000, listPrice: 5160000, unitMultiplier: 0.25 };
  // Seven coffees at 1290000 make 9030000, and two bags of rice 480000, together 9510000. The two
  // free coffees take off 2580000, which leaves 6930000. The price is that of a kilo: 5160000
  // times 0.25 is the 1290000 of one pack.
  expect(body).toMatchObject({
    orderFormId: id,
    value: 6930000,
    totalizers: [
      { id: 'Items', value: 9510000 },
      { id: 'Discounts', value: -2580000 },
    ],
    items: [
      { ...ofKilo, quantity: 5, sellingPrice: 1290000, priceDefinition: { total: 6450000 } },
      { ...ofKilo, quantity: 2, sellingPrice: 0, priceDefinition: { total: 0 } },
      { id: rice, quantity: 2, imageUrl: `http:${picture}`, isGift: false, priceTags: [] },
    ],
  });

  await send('POST', `/api/checkout/pub/orderForm/${id}/items/removeAll`);
  expect((await read(id)).body).toMatchObject({ value: 0, totalizers: [], items: [] });
});

test('what the catalogue cannot tell of a product is an error beside the lines that have changed', async () => {
  const id = await open();
  const { data, errors } = await add(id, '9005', 2);
  // The change itself succeeds: the field is null and has its one error, while the read below does
  // give the specification.
  expect(data.addToCart.items).toMatchObject([{ quantity: 2, skuSpecifications: null }]);
  expect(errors).toHaveLength(1);
  const specification = { fieldName: 'Talla', fieldValues: ['L'] };
  expect((await read(id)).body.items).toMatchObject([{ skuSpecifications: [specification] }]);
});

test('one line that the cart lacks makes an update fail as a whole', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const id = await open();
  const [line] = (await add(id, rice, 1)).data.addToCart.items;
  // The first change is valid and comes before the unknown line, yet the read must still show a
  // quantity of 1.
  const { data, errors } = await update(id, [line.uniqueId, 3], ['temp-1', 1]);
  expect(data.updateItems).toBeNull();
  expect(errors).toMatchObject([{ message: expect.stringContaining('temp-1') }]);
  expect((await read(id)).body.items).toMatchObject([{ quantity: 1 }]);
});

test('a line keeps its quantity while its product runs out and comes back', async () => {
  const id = await open();
  await add(id, coffee, 3);
  // Sets the stock and reads the same cart again, without changing it in between. The three units
  // lie on lines of 2 and 1, and a stock of 2 makes both unavailable, though it would cover the
  // first line alone.
  const lineAt = async (stock: number) => {
    await send('PUT', `/_store/stock/${coffee}`, { stock });
    const { items } = (await read(id)).body;
    return items.map((line: any) => `${line.quantity} ${line.availability}`);
  };
  // One of three is free, on a line of its own.
  expect(await lineAt(2)).toEqual(['2 withoutStock', '1 withoutStock']);
  expect(await lineAt(0)).toEqual(['2 withoutStock', '1 withoutStock']);
  expect(await lineAt(3)).toEqual(['2 available', '1 available']);
});

// The first three rows have a known SKU and a bad body: a negative stock, a stock as text, a price
// of zero. The last has a good body for an unknown SKU.
test.each([
  [rice, { stock: -1 }, 400],
  [rice, { stock: '3' }, 400],
  [rice, { stock: 3, price: 0 }, 400],
  ['1', { stock: 3 }, 404],
])('the stock of SKU %s cannot become %j', async (sku, stock, status) => {
  expect((await send('PUT', `/_store/stock/${sku}`, stock)).status).toBe(status);
});

test('a gift comes and goes with its product, and only a read says that it is one', async () => {
  const email = 'ana@example.co';
  await send('POST', '/_store/customers', { email, addresses: [{ street: 'Calle 5 # 10-20' }] });
  // A gift has to be a product of the catalogue, and there is no SKU '1'.
  expect((await send('PUT', '/_store/gifts', { [rice]: '1' })).status).toBe(404);
  await send('PUT', '/_store/gifts', { [rice]: coffee });
  const id = await open();
  const [bag, gift] = (await add(id, rice, 1)).data.addToCart.items;
  expect(gift).toMatchObject({ id: coffee, quantity: 1, sellingPrice: 0 });
  // Coffee that is paid for gets its own line beside the free one. Asking for five of the gift
  // changes nothing: it stays at one.
  await add(id, coffee, 2);
  await update(id, [gift.uniqueId, 5]);
  await send('PUT', `/_store/stock/${coffee}`, { stock: 2 });
  const { items } = (await read(id)).body;
  expect(items).toMatchObject([
    { id: rice, isGift: false },
    { id: coffee, quantity: 2, isGift: false },
    { uniqueId: gift.uniqueId, quantity: 1, isGift: true },
  ]);
  // Taking the rice off takes its gift along, and leaves the line of bought coffee.
  expect((await update(id, [bag.uniqueId, 0])).data.updateItems.items).toHaveLength(1);

  // The bought coffee goes too, so the cart is empty before rice is added again and the gift is
  // the second line.
  await update(id, [items[1].uniqueId, 0]);
  await add(id, rice, 1);
  await send('PUT', `/_store/stock/${coffee}`, { stock: 0 });
  expect((await read(id)).body.items[1]).toMatchObject({
    isGift: true,
    availability: 'withoutStock',
  });
  // A gift that has run out stays visible in the cart but does not hold up the order, which is
  // made without it.
  const order = (await send('POST', '/_store/orders', { orderFormId: id, email })).body;
  expect(order.items).toMatchObject([{ id: rice }]);
});

test('an installation is bought with each unit of its line, until it is taken off', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const id = await open();
  await send('PUT', `/_store/stock/${television}`, { stock: 5 });
  await add(id, rice, 1);
  await add(id, television, 2);
  // The value before the service is the base for both checks below: two televisions add 2 times
  // 8000000, and removing the service must lead back to exactly this amount.
  const { value, items } = (await read(id)).body;
  const [offering] = items[1].offerings;
  expect(offering).toMatchObject({ name: 'Instalación', price: 8000000 });

  const offerings = `/api/checkout/pub/orderForm/${id}/items/1/offerings`;
  await send('POST', offerings, { id: offering.id, input: 'something else' });
  // A second time changes nothing.
  const { body } = await send('POST', offerings, { id: offering.id });
  expect(body).toMatchObject({
    value: value + 2 * offering.price,
    items: [{ bundleItems: [] }, { bundleItems: [{ id: offering.id, quantity: 2 }] }],
  });
  expect((await send('POST', `${offerings}/${offering.id}/remove`)).body.value).toBe(value);

  const riceOfferings = offerings.replace('/1/', '/0/');
  expect((await send('POST', riceOfferings, { id: offering.id })).status).toBe(400);
});

test('the cookie leads back to its cart, until a new one is forced', async () => {
  const { headers, body } = await send('POST', '/api/checkout/pub/orderForm?sc=5');
  const id = body.orderFormId;
  const cookie = `checkout.vtex.com=__ofid=${id}`;
  expect(headers.get('Set-Cookie')).toBe(`${cookie}; Path=/`);
  // Without forceNewCart the cookie decides, and the same cart comes back.
  expect(await open('sc=5', cookie)).toBe(id);
  expect(await open('forceNewCart=true&sc=5', cookie)).not.toBe(id);
});

test('a cart that nobody opened is refused, and not opened', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  // The array is filled in order, so the second read comes after removeAll and shows that a change
  // has not created the cart.
  for (const { status, body } of [
    await read('unknown'),
    await send('POST', '/api/checkout/pub/orderForm/unknown/items/removeAll'),
    await read('unknown'),
  ]) {
    expect(status).toBe(404);
    expect(body.error).toMatchObject({ code: 'ORD002', message: expect.any(String) });
  }
  // GraphQL reports the unknown cart among its errors.
  expect((await add('unknown', rice, 1)).errors).toHaveLength(1);
});
