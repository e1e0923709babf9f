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
  Images: [{ ImageUrl: 'a.png' }],
  DetailUrl: '/garantia/p',
};

/** What the platform's table and its catalogue answer. */
function serve(fields: object | undefined, skuAnswer: unknown = sku) {
  const documents = fields
    ? [{ fields: Object.entries(fields).map(([key, value]) => ({ key, value })) }]
    : [];
  const answers = [{ data: { documents } }, skuAnswer];
  jest
    .mocked(httpRequest)
    .mockReset()
    .mockImplementation(async () => {
      const answer = answers.shift();
      if (answer instanceof Error) throw answer;
      return { ok: true, json: async () => answer } as HttpAnswer;
    });
}
const find = (price: number) => findWarrantyOffer({ plu: '9001', price, parentItemId: '9001' });

beforeEach(() => void jest.spyOn(console, 'error').mockImplementation(() => {}));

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
])('a product for %d with %j has one: %s', async (price, fields, hasOffer) => {
  serve({ ...record, ...fields });
  expect(!!(await find(price))).toBe(hasOffer);
});

test('an offer is a line of the cart with the price of the table', async () => {
  serve(record);
  expect(await find(150_000)).toEqual({
    warrantyPlu: '77',
    productWarrantyMonths: '12',
    productWarrantyPrice: '15900',
    productWarranty: expect.objectContaining({
      id: '77',
      name: 'Garantía 12 meses',
      price: { value: 15900, listPrice: 15900, itemId: '77' },
      images: [{ url: 'a.png', imageUrl: 'a.png' }],
      path: '/garantia/p',
      isWarranty: true,
      parentItemId: '9001',
    }),
  });
});

test('the catalogue is asked with the keys and three of the cookies', async () => {
  const cookies = ['checkout=1', 'vtex_session=a', 'vtex_segment=b', 'VtexIdclientAutCookie=c'];
  await cookieJar.take('https://shop.example', cookies);
  serve(record);
  await find(150_000);
  const [[tableUrl, table], [url, init]] = jest.mocked(httpRequest).mock.calls as any;
  expect(tableUrl).toBe('https://shop.example/_v/private/graphql/v1?workspace=master');
  const { query, variables } = JSON.parse(table.body);
  expect(() => parse(query)).not.toThrow();
  expect(variables).toEqual({ where: 'plu=9001', page: 1, pageSize: 10 });
  expect(url).toBe('https://shop.example/api/catalog_system/pvt/sku/stockkeepingunitbyid/77');
  expect(init).toMatchObject({
    cookies: 'omit',
    headers: {
      'X-VTEX-API-AppKey': 'key',
      'X-VTEX-API-AppToken': 'token',
      Cookie: 'vtex_session=a; vtex_segment=b',
    },
  });
});

test.each([
  ['no document', undefined, sku],
  ['a refusal', record, { code: 'GenericError', message: 'no' }],
  ['no connection', record, new Error('offline')],
])('%s makes no offer', async (_, fields, skuAnswer) => {
  serve(fields, skuAnswer);
  expect(await find(150_000)).toBeUndefined();
});

test.each([
  [['/Electrodomésticos y Tecnología/Televisores/'], true],
  [['/electrodomesticos-y-tecnologia/televisores/'], true],
  [['/Supermercado/Electrodomésticos y Tecnología/'], false],
  [undefined, false],
])('%j can have one: %s', (categories, can) => {
  expect(canHaveWarranty(categories)).toBe(can);
});
