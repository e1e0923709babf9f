/*
 * Runs the search for an offer with only HTTP and the configuration mocked, so the requests, the
 * reading of the table and the building of the cart line are the real ones. `serve` sets what both
 * endpoints answer, and `find` then looks up a product under a SKU of its own. Tests check either
 * the offer or the recorded calls. `serve` has to come first, as it also wipes the calls recorded
 * so far.
 */
import { parse } from 'graphql';

import { cookieJar } from '@/device/cookies';
import { httpRequest, type HttpAnswer } from '@/device/http';

import { canHaveWarranty, findWarrantyOffer } from './findWarrantyOffer';

jest.mock('@/device/http', () => ({ httpRequest: jest.fn() }));
jest.mock('@/framework/config/commerceConfig', () => ({
  commerceConfig: {
    variables: {
      domain: 'https://shop.example',
      'X-VTEX-API-AppKey': 'key',
      'X-VTEX-API-AppToken': 'token',
    },
  },
}));

/**
 * Complete and valid on its own: prices from 100000 to 200000 get an offer. Tests override single
 * fields to spoil it.
 */
const record = {
  plu: '9001',
  warrantyPlu: '77',
  lowerRange: '100000',
  upperRange: '200000',
  warrantyPrice: '15900',
  warrantyMonths: '12',
};
const sku = {
  Id: 77,
  NameComplete: 'Garantía 12 meses',
  BrandName: 'Norvanta',
  Images: [{ ImageUrl: 'http://shop.example/a.png' }],
  DetailUrl: '/garantia/p',
};

/**
 * Spreads an object into the key and value pairs that the table answers with. Without fields the
 * list of documents is empty, which is how a product without a warranty looks.
 */
const tableWith = (fields?: object) => ({
  data: {
    documents: fields
      ? [{ fields: Object.entries(fields).map(([key, value]) => ({ key, value })) }]
      : [],
  },
});

/** What the platform's table and its catalogue answer; an error is no answer. */
function serve(table: unknown, skuAnswer: unknown = sku) {
  jest
    .mocked(httpRequest)
    .mockReset()
    .mockImplementation(async (url) => {
      // Only the table's address contains "graphql", so one mock can serve both endpoints.
      const answer = url.includes('graphql') ? table : skuAnswer;
      if (answer instanceof Error) throw answer;
      return { ok: true, json: async () => answer } as HttpAnswer;
    });
}

let last = 9000;
/** What is known of a product stays, so each test has another. */
const find = (price: number, plu = String(++last)) =>
  findWarrantyOffer({ plu, price, parentItemId: '9001' });

beforeEach(() => void jest.spyOn(console, 'error').mockImplementation(() => {}));

// Both bounds count as covered, and one peso beyond either does not. An empty bound becomes 0,
// which rules every price out; "mucho" and a missing bound become NaN, and no comparison with NaN
// holds.
test.each([
  [100_000, {}, true],
  [200_000, {}, true],
  [99_999, {}, false],
  [200_001, {}, false],
  [150_000, { lowerRange: '0' }, false],
  [150_000, { upperRange: '' }, false],
  [150_000, { lowerRange: 'mucho' }, false],
  [150_000, { upperRange: undefined }, false],
  [150_000, { warrantyPlu: '' }, false],
  [150_000, { warrantyPrice: null }, false],
  [150_000, { warrantyMonths: '' }, false],
])('a product for %d with %j has one: %s', async (price, fields, hasOffer) => {
  serve(tableWith({ ...record, ...fields }));
  expect(!!(await find(price))).toBe(hasOffer);
});

test('an offer is a line of the cart with the price of the table', async () => {
  serve(tableWith(record));
  // The price is a number in the cart line but stays a text in the offer. The picture was served
  // with http and comes out with https.
  expect(await find(150_000)).toEqual({
    warrantyPlu: '77',
    productWarrantyMonths: '12',
    productWarrantyPrice: '15900',
    productWarranty: expect.objectContaining({
      id: '77',
      name: 'Garantía 12 meses',
      price: { value: 15900, listPrice: 15900, itemId: '77' },
      images: [{ url: 'https://shop.example/a.png', imageUrl: 'https://shop.example/a.png' }],
      path: '/garantia/p',
      isWarranty: true,
      parentItemId: '9001',
    }),
  });
});

test('the catalogue is asked with the keys and three of the cookies', async () => {
  const cookies = ['checkout=1', 'vtex_session=a', 'vtex_segment=b', 'VtexIdclientAutCookie=c'];
  // Four cookies go into the jar, and the header expected below has two: `checkout` and
  // `VtexIdclientAutCookie` stay behind.
  await cookieJar.take('https://shop.example', cookies);
  // A warranty SKU of its own, because answers of the catalogue are remembered too: 77 may be
  // known from an earlier test, and then the second request would not happen.
  serve(tableWith({ ...record, warrantyPlu: '80' }));
  await find(150_000, '7001');
  // The table is always asked first, since its record names the SKU to read from the catalogue.
  const [[tableUrl, table], [url, init]] = jest.mocked(httpRequest).mock.calls as any;
  expect(tableUrl).toBe('https://shop.example/_v/private/graphql/v1?workspace=master');
  const { query, variables } = JSON.parse(table.body);
  expect(() => parse(query)).not.toThrow();
  expect(variables).toEqual({ where: 'plu=7001', page: 1, pageSize: 10 });
  expect(url).toBe('https://shop.example/api/catalog_system/pvt/sku/stockkeepingunitbyid/80');
  expect(init).toMatchObject({
    cookies: 'omit',
    headers: {
      'X-VTEX-API-AppKey': 'key',
      'X-VTEX-API-AppToken': 'token',
      Cookie: 'vtex_session=a; vtex_segment=b',
    },
  });
});

// SKUs 81 and 82 are new to the catalogue's memory. With 77, a remembered answer could make an
// offer in spite of the failure.
test.each([
  ['no document', undefined, sku],
  ['a refusal', { ...record, warrantyPlu: '81' }, { code: 'GenericError', message: 'no' }],
  ['no connection', { ...record, warrantyPlu: '82' }, new Error('offline')],
])('%s makes no offer', async (_, fields, skuAnswer) => {
  serve(tableWith(fields), skuAnswer);
  expect(await find(150_000)).toBeUndefined();
});

// The number is how many requests three look-ups cost. Two at the same time share one; the third
// reuses an answer, even one without a warranty, but asks again after a failure, hence 2.
test.each([
  ['that has a warranty', tableWith(record), 1],
  ['that has none', tableWith(), 1],
  ['whose look-up failed', new Error('offline'), 2],
  ['whose look-up was refused', { errors: [{ message: 'Later' }] }, 2],
])('the table is asked about a product %s as often as needed', async (_, table, requests) => {
  serve(table);
  const plu = String(++last);
  await Promise.all([find(150_000, plu), find(150_000, plu)]);
  await find(150_000, plu);
  const asked = jest.mocked(httpRequest).mock.calls.filter(([url]) => url.includes('graphql'));
  expect(asked).toHaveLength(requests);
});

test('a new price reaches a phone on which the app keeps running', async () => {
  // The age of an answer is measured with this clock, so the test moves it by hand, in minutes
  // from 0.
  const now = jest.spyOn(Date, 'now').mockReturnValue(0);
  const plu = String(++last);
  const priceAfter = async (minutes: number) => {
    now.mockReturnValue(minutes * 60_000);
    return (await find(150_000, plu))?.productWarrantyPrice;
  };
  serve(tableWith(record));
  expect(await priceAfter(0)).toBe('15900');
  serve(tableWith({ ...record, warrantyPrice: '19900' }));
  expect(await priceAfter(9)).toBe('15900');
  // At 9 minutes the old price still counts; at exactly 10 the answer has expired and the table is
  // asked again.
  expect(await priceAfter(10)).toBe('19900');
  now.mockRestore();
});

// The department has to begin the path: as a second level, below "Supermercado", it doesn't count.
// Missing categories are taken as an empty list.
test.each([
  [['/Electrodomésticos y Tecnología/Televisores/'], true],
  [['/electrodomesticos-y-tecnologia/televisores/'], true],
  [['/Supermercado/Electrodomésticos y Tecnología/'], false],
  [undefined, false],
])('%j can have one: %s', (categories, can) => {
  expect(canHaveWarranty(categories)).toBe(can);
});
