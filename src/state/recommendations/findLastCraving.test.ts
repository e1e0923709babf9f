import { cookieJar } from '@/device/cookies';
import { httpRequest, type HttpAnswer } from '@/device/http';
import { commerceConfig } from '@/framework/config/commerceConfig';

import type { CartItem } from '../cart/types';
import { product, seller, sku } from '../catalog/catalogFixtures';
import { NormalizeProduct } from '../catalog/normalizers/NormalizeProduct';
import { findLastCraving } from './findLastCraving';

jest.mock('@/device/http', () => ({ httpRequest: jest.fn() }));
const request = jest.mocked(httpRequest);

/** Products with these letters as ids; small ones are out of stock. */
const goods = (letters: string[]) =>
  letters.map((id) => {
    const AvailableQuantity = id === id.toUpperCase() ? 7 : 0;
    return product([sku(id, seller({ AvailableQuantity }))], { productId: id, productName: id });
  });

interface Service {
  /** What the service recommends, one text for each time. It refuses an empty one. */
  recommended?: string[];
  sponsored?: Record<string, string>;
  settings?: object;
}

const recommend = (products?: string) =>
  products
    ? { recommendations: { productList: [...products] } }
    : { code: 'GenericError', message: 'no' };

/** What the customer is offered beside a line, as one text; a star stands behind what is sponsored. */
async function offer(line: Partial<CartItem>, service: Service) {
  const { recommended = [], sponsored = {}, settings } = service;
  const answers = [...recommended];
  request.mockReset().mockImplementation(async (url) => {
    const answer = url.includes('settings')
      ? (settings ?? { cravings: { collection: '1', secondCollection: '2' } })
      : recommend(answers.shift());
    return { ok: true, json: async () => answer } as HttpAnswer;
  });
  const useSearch = jest.fn(async ({ input }: any) => {
    const found = sponsored[input.collection];
    return found === undefined
      ? null
      : { useSearch: { products: NormalizeProduct(goods([...found])) } };
  });
  const useProductPersonalizeById = jest.fn(async ({ input }: any) => ({
    useProductPersonalizeById: { productsByIdentifier: goods(input.values) },
  }));
  const useGetUserID = async () => ({ useGetUserID: { userId: 'u9' } });
  const hooks: any = { useSearch, useProductPersonalizeById, useGetUserID };
  const address = { postalCode: '05001', geoCoordinates: '-75,6' };
  const found = await findLastCraving(
    hooks,
    { id: '7', uniqueId: 'A', quantity: 1, ...line },
    { user: undefined, address: address as never },
  );
  return {
    shown: found.map(({ name, isSponsored }) => name + (isSponsored ? '*' : '')).join(''),
    loads: useProductPersonalizeById.mock.calls.map(([{ input }]) => input.values.join('')),
    searches: useSearch.mock.calls.map(([{ input }]) => input),
  };
}

const food = { categories: ['/Supermercado/', '/Supermercado/Despensa/'] };
const letters = 'ABCDEFGHIJKLMNOP';

beforeEach(() => {
  for (const method of ['log', 'warn'] as const) jest.spyOn(console, method).mockImplementation();
});

test.each<[string, Partial<CartItem>, Service, string]>([
  [
    'beside food seven that are recommended and five that are sponsored',
    food,
    { recommended: [letters], sponsored: { 1: 'UVWXYZ' } },
    'ABCDEFGU*V*W*X*Y*',
  ],
  ['elsewhere the recommended alone', {}, { recommended: [letters] }, 'ABCDEFGHIJKL'],
  [
    'the same beside what is sold without a page',
    { ...food, id: '2322141' },
    { recommended: [letters], sponsored: { 1: 'BYZ' } },
    'AB*CDEFGHIJKL',
  ],
  [
    'more from a second answer, without what is sold out',
    {},
    { recommended: ['ABc', 'BDe'] },
    'ABD',
  ],
  ['what comes after a failure', {}, { recommended: ['', 'AB'] }, 'AB'],
  ['what is sponsored where nothing is recommended', food, { sponsored: { 2: 'XY' } }, 'X*Y*'],
  ['nothing where there is neither', food, {}, ''],
])('offers %s', async (_, line, service, shown) => {
  expect((await offer(line, service)).shown).toBe(shown);
});

test('asks for no product twice, and searches no collection that has no name', async () => {
  const settings = { cravings: { secondCollection: '2' } };
  const { loads, searches } = await offer(food, {
    recommended: ['AB', 'AB'],
    sponsored: { 2: 'B' },
    settings,
  });
  expect(loads).toEqual(['AB']);
  expect(searches).toEqual([{ collection: '2', from: 0, to: 11 }]);
});

test('tells the service of the line, the place, and no more of the session than it needs', async () => {
  const { domain } = commerceConfig.variables;
  await cookieJar.take(domain, ['vtex_segment=seg; Path=/', 'checkout.vtex.com=__ofid=1; Path=/']);
  await offer({ categories: ['/Hogar/'] }, { recommended: [] });
  const [, init] = request.mock.calls.find(([url]) => url.includes('personalizeservice'))!;
  expect(init).toMatchObject({ cookies: 'omit', headers: { Cookie: 'vtex_segment=seg' } });
  expect(JSON.parse(init!.body!)).toEqual({
    request: {
      userId: 'u9',
      itemId: '7',
      category_l1: 'Hogar',
      category_l2: 'Not Available',
      category_l3: 'Not Available',
      country: 'COL',
      postalCode: '05001',
      geoCoordinates: '-75,6',
    },
  });
});
