/*
 * Follows orders from purchase to delivery through the courier, the platform and the chain, which
 * must agree on how far an order has come. The clock stands still at one evening, and a test moves
 * it by telling the courier how many minutes ahead it is. Most tests buy something, turn the clock
 * and then read, in that order, since what is read depends on the minute. The rest covers
 * cancelling, who may see an order, goods of a partner, and the pages behind the links.
 */
import { openTestStore } from '../testing/openTestStore';
import { smallCatalog } from '../testing/smallCatalog';

const [coffee, television] = ['9002', '9003'];
// Gives the catalogue a partner that sells beside the chain, so that buy can name the seller
// 'valle'. It stands ahead of openTestStore, so the store is opened with it. Jest loads modules
// anew for each test file, so other files don't see the change.
smallCatalog.products[1]!.skus[0]!.partner = {
  sellerId: 'valle',
  sellerName: 'Casa del Valle',
  offer: { price: 13000, listPrice: 13000, stock: 4 },
};

const { send, visit, ask, signIn } = openTestStore();

/** In the evening, when the day has already changed in UTC. */
const evening = Date.parse('2026-03-05T20:30:00-05:00');
let ana: string;
beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  // The time is fixed before Ana signs in, so her session and her orders start from the same
  // moment.
  jest.spyOn(Date, 'now').mockReturnValue(evening);
  ana = await signIn('ana@example.co', { addresses: [{ city: 'Bogotá, D.C.', state: 'Bogotá' }] });
});

/**
 * Opens a cart without a cookie, so each purchase has its own, then puts in two coffees and two of
 * whatever else is named, and orders it for Ana.
 */
async function buy(salesChannel: number, seller = '1', ...more: string[]) {
  const path = `/api/checkout/pub/orderForm?sc=${salesChannel}`;
  const { orderFormId } = (await send('POST', path)).body;
  const add = `mutation ($id: ID, $items: [ItemInput]) {
    addToCart(orderFormId: $id, items: $items) { id }
  }`;
  const items = [coffee, ...more].map((id) => ({ id, quantity: 2, seller }));
  await ask('', add, { id: orderFormId, items });
  const purchase = { orderFormId, email: 'ana@example.co' };
  return (await send('POST', '/_store/orders', purchase)).body.orderId as string;
}
const steer = (facts: object) => send('PUT', '/_store/courier', facts);
/**
 * The minutes count from the fixed evening and not from the last call: turnClock(1) and then
 * turnClock(5) is minute 5, not 6. Leaving out minutesLate sets the delay back to 0.
 */
const turnClock = (minutesAhead: number, minutesLate = 0) => steer({ minutesAhead, minutesLate });
const read = async (path: string, cookie = ana) =>
  (await send('GET', path, undefined, cookie)).body;
const follow = (id: string, what: string, cookie = ana) =>
  send('GET', `/v1/api/courierservice/orders/${id}/${what}`, undefined, cookie);
const platform = async (id: string) => (await read(`/api/oms/user/orders/${id}`)).status;
const chain = async (id: string) => (await read(`/v1/api/userservice/order?order=${id}`)).result;
const cancel = async (id: string) =>
  (await send('POST', `/api/checkout/pub/orders/${id}/user-cancel-request`, {}, ana)).status;

/**
 * Offsets are in minutes. From 20:30 to 08:00 are 11.5 hours, so morning is minute 690.
 */
const hours = 60;
/** The next morning at eight. */
const morning = 11.5 * hours;

// A row holds the minute, the courier's step, whether that step is done, the chain's number, the
// platform's status and who is busy. In the main store the driver sets out at morning - 90, which
// is 06:30, and has delivered by 09:00.
test.each<[string, number, [minute: number, step: string, isDone: boolean, ...rest: unknown[]][]]>([
  [
    'the express store in a quarter of an hour',
    5,
    [
      [0, 'ALISTAMIENTO', false, 1, 'payment-approved', ''],
      [1, 'ALISTAMIENTO', false, 2, 'handling', 'picker'],
      [5, 'DESPACHO', false, 3, 'invoice', 'driver'],
      [8, 'LLEGADA A PUNTO', false, 3, 'invoice', 'driver'],
      [11, 'ENTREGA', false, 3, 'invoice', 'driver'],
      [14, 'ENTREGA', true, 4, 'invoiced', ''],
    ],
  ],
  [
    'the main store on the next morning',
    1,
    [
      [0, 'ALISTAMIENTO', false, 1, 'payment-approved', ''],
      [4, 'ALISTAMIENTO', false, 1, 'window-to-cancel', ''],
      [10, 'ALISTAMIENTO', false, 2, 'handling', 'picker'],
      [morning - 90, 'DESPACHO', false, 3, 'invoice', 'driver'],
      [morning + 30, 'ENTREGA', false, 3, 'invoice', 'driver'],
      [morning + 60, 'ENTREGA', true, 4, 'invoiced', ''],
    ],
  ],
])('an order is brought by %s', async (_, salesChannel, way) => {
  const id = await buy(salesChannel);
  const seen = [];
  for (const [minute] of way) {
    await turnClock(minute);
    const { name, checked } = (await follow(id, 'status')).body;
    const picker = (await follow(id, 'picker')).body.first_name;
    const driver = (await follow(id, 'driver')).body.first_name;
    // A driver counts before a picker. Where neither has a name the result is the empty string, as
    // the rows expect.
    const busy = driver ? 'driver' : picker && 'picker';
    seen.push([minute, name, checked, (await chain(id)).statusId, await platform(id), busy]);
  }
  expect(seen).toEqual(way);
});

test('an appliance comes days after the groceries beside it, and nobody may note the hour', async () => {
  await send('PUT', `/_store/stock/${television}`, { stock: 2 });
  const id = await buy(1, '1', television!);
  // The windows below give the local hour with a Z behind it: eight in the morning in Colombia is
  // written 08:00Z, though it is 13:00 in UTC.
  const days = ['2026-03-06', '2026-03-08'];
  const { shippingData } = await read(`/api/oms/user/orders/${id}`);
  // The platform and the chain must give the same windows, in the order of the goods.
  for (const { logisticsInfo } of [shippingData, (await chain(id)).shippingData]) {
    const windows = logisticsInfo.map(({ deliveryWindow }: any) => deliveryWindow.startDateUtc);
    expect(windows).toEqual(days.map((day) => `${day}T08:00:00.000Z`));
  }
  const parcels = `{ orderGroup(orderGroup: "${id}") { orders { deliveryParcels { items { id } } } } }`;
  expect((await ask(ana, parcels)).orders).toEqual([
    { deliveryParcels: [{ items: [{ id: coffee }] }, { items: [{ id: television }] }] },
  ]);

  // At ten on the 6th the groceries' hour has passed, but the order as a whole is still under way
  // because of the television. At 49 hours past the first morning it is nine on the 8th, and both
  // have come.
  await turnClock(morning + 2 * hours);
  expect((await follow(id, 'status')).body).toMatchObject({ name: 'DESPACHO' });
  await turnClock(morning + 49 * hours);
  const unset = '--/--/-- - --:--:--';
  const last = { name: 'ENTREGA', checked: true };
  expect((await follow(id, 'status')).body).toMatchObject({ ...last, end_date: unset });
  // An express order bought for comparison does get an end date, so the unset one above belongs to
  // the order with the appliance.
  const next = await buy(5);
  await turnClock(morning + 50 * hours);
  expect((await follow(next, 'status')).body).toMatchObject({
    ...last,
    end_date: expect.stringMatching(/^2026/),
  });
});

test('whoever is late is so on the way, and a step keeps its id', async () => {
  const id = await buy(5);
  // At minute 9 two steps have ended, at minutes 5 and 8. From 20:30 that is 20:35 and 20:38, or
  // 01:35 and 01:38 of the next day in UTC.
  await turnClock(9);
  const inTime = (await follow(id, 'steps')).body;
  expect(inTime.map(({ end_date }: any) => end_date)).toEqual([
    '2026-03-06T01:35:00.000Z',
    '2026-03-06T01:38:00.000Z',
    '--/--/-- - --:--:--',
    '--/--/-- - --:--:--',
  ]);
  // In time, this order would have been delivered at minute 14. With 20 minutes of delay the
  // arrival step runs from minute 28 to 31, so minute 30 falls within it.
  await turnClock(30, 20);
  const late = (await follow(id, 'steps')).body;
  // Compares the whole step, its id and its end included: the delay must not touch the picking.
  expect(late[0]).toEqual(inTime[0]);
  expect((await follow(id, 'status')).body).toMatchObject({ name: 'LLEGADA A PUNTO' });
});

// The two states are the platform's status right after the request and one minute later. At minute
// 4.5 the order leaves at 5, before the picker has answered, so the request comes to nothing.
test.each([
  ['before anybody picks it', 0, 200, ['canceled', 'canceled']],
  ['while it is picked', 2, 200, ['waiting-for-seller-decision', 'canceled']],
  ['when it is about to leave', 4.5, 200, ['waiting-for-seller-decision', 'payment-approved']],
  ['on its way', 6, 409, ['invoice', 'invoice']],
])('an order that is cancelled %s', async (_, minute, status, states) => {
  const stock = async () => {
    const query = `{ productsByIdentifier(field: sku, values: ["${coffee}"], salesChannel: "5") {
      items { sellers { commertialOffer { AvailableQuantity } } }
    } }`;
    return (await ask('', query))[0].items[0].sellers[0].commertialOffer.AvailableQuantity;
  };
  // Measured before the purchase, so a cancelled order must bring the stock back to this number,
  // and any other leaves it two lower.
  const full = await stock();
  const id = await buy(5);
  await turnClock(minute);
  expect(await cancel(id)).toBe(status);
  // A second request is refused in every row, also where the first one was accepted.
  expect(await cancel(id)).toBe(409);

  const before = await platform(id);
  await turnClock(minute + 1);
  expect([before, await platform(id)]).toEqual(states);
  const isGone = states[1] === 'canceled';
  expect(await stock()).toBe(isGone ? full : full - 2);
  expect((await follow(id, 'status')).status).toBe(isGone ? 404 : 200);
  expect((await chain(id)).statusId).toBe(isGone ? 6 : 3);
});

test('whoever picks an order can refuse to stop', async () => {
  const id = await buy(5);
  // Uses steer itself because turnClock sends no stopsPicking. With a picker who agrees, the same
  // minutes, 2 and then 3, end in 'canceled' in the table above.
  await steer({ minutesAhead: 2, stopsPicking: false });
  expect([await cancel(id), await platform(id)]).toEqual([200, 'waiting-for-seller-decision']);
  await turnClock(3);
  expect(await platform(id)).toBe('payment-approved');
});

test('customers follow and cancel their own orders alone', async () => {
  const id = await buy(5);
  const eva = await signIn('eva@example.co');
  const path = `/api/checkout/pub/orders/${id}/user-cancel-request`;
  // Somebody else's order looks like one that doesn't exist, while a visitor without a session is
  // told to sign in.
  expect((await follow(id, 'status', eva)).status).toBe(404);
  expect((await follow(id, 'map', '')).status).toBe(401);
  expect((await send('POST', path, {}, eva)).status).toBe(404);
  expect(await platform(id)).toBe('payment-approved');

  // This service has no statuses.
  const refused = { status: 200, body: { code: 'GenericError', message: expect.any(String) } };
  expect(await send('GET', '/v1/api/userservice/orders')).toMatchObject(refused);
  const record = `/v1/api/userservice/order?order=${id}`;
  expect(await send('GET', record, undefined, eva)).toMatchObject(refused);
});

test('only the main store plans an hour, and a partner has its goods carried', async () => {
  const own = await buy(1);
  const partners = await buy(1, 'valle');
  expect(await chain(own)).toMatchObject({
    seller: 'norvantaswl1013',
    shippingData: {
      logisticsInfo: [
        {
          deliveryWindow: {
            startDateUtc: '2026-03-06T08:00:00.000Z',
            endDateUtc: '2026-03-06T12:00:00.000Z',
          },
        },
      ],
    },
  });
  // Coffee from the express store has no window, although the chain brings it itself.
  const express = (await chain(await buy(5))).shippingData.logisticsInfo[0];
  expect(express).not.toHaveProperty('deliveryWindow');
  const record = await chain(partners);
  expect(record).toMatchObject({ seller: 'valle', guia: expect.stringMatching(/^\d+$/) });
  expect(record.shippingData.logisticsInfo[0]).not.toHaveProperty('deliveryWindow');
  // The platform keeps the field and makes it null, where the chain leaves it out.
  const { shippingData } = await read(`/api/oms/user/orders/${partners}`);
  expect(shippingData.logisticsInfo[0].deliveryWindow).toBeNull();
  expect((await visit(record.seguimiento)).text).toContain(record.guia);
  // The courier has no part in what a partner sends, so it doesn't know the order.
  expect((await follow(partners, 'status')).status).toBe(404);
});

test('the pages of an order open by its key alone, and nobody keeps them', async () => {
  const id = await buy(5);
  await turnClock(6);
  for (const page of ['map', 'timeline', 'chat']) {
    const { url } = (await follow(id, page)).body;
    expect(url).not.toContain(id);
    expect((await visit(url)).status).toBe(200);
    // Puts the order's id where the key stands, the word before the last part of the path, so a
    // URL ending in KEY/map is asked for with the id instead.
    expect((await visit(url.replace(/\w+(?=\/\w+$)/, id))).status).toBe(404);
    const { headers } = await fetch(url);
    expect(headers.get('cache-control')).toBe('no-store');
    expect(headers.get('x-robots-tag')).toBe('noindex');
  }
});

test('in the chat somebody answers, and what a customer writes stays text', async () => {
  const id = await buy(5);
  const { url } = (await follow(id, 'chat')).body;
  const write = (text: string) => visit(url, '', { text });
  // At minute 0 nobody is picking yet, and what is written then does not appear.
  expect((await write('¿Hola?')).text).not.toContain('¿Hola?');

  await turnClock(2);
  const { text } = await write('Faltó <img src=x onerror=alert(1)>');
  // The angle bracket must come back escaped, or the browser would run the customer's text as
  // markup.
  expect(text).toContain('Faltó &lt;img src=x');
  expect(text).toContain('Escribiendo…');
  // A tenth of a minute is six seconds, after which the answer has taken the place of the wait.
  await turnClock(2.1);
  expect((await visit(url)).text).toContain('Dime cuál producto');
});
