/*
 * Checks what the fetcher hands to `httpRequest` and what it makes of the answer. The transport
 * and the settings are mocked, so nothing leaves the device.
 */
import { httpRequest, type HttpAnswer } from '@/device/http';
import { settings } from '@/device/settings';

import { fetcher } from './fetcher';

jest.mock('@/device/http', () => ({ httpRequest: jest.fn() }));
// Jest lifts these mocks above the imports. That matters here, because `constants.ts` builds the
// address and reads the token as soon as it is loaded.
jest.mock('@/device/settings', () => ({
  settings: {
    NORVANTA_STOREFRONT_HOST: 'shop.example',
    NORVANTA_STOREFRONT_TOKEN: '0123456789abcdef0123456789abcdef',
  },
}));

const answer = (status: number, body: unknown) =>
  jest
    .mocked(httpRequest)
    .mockResolvedValue({ ok: status < 300, status, json: async () => body } as HttpAnswer);

test('a document travels with the token, and its locale as a header alone', async () => {
  // An empty list of errors is no failure: the data still comes back.
  answer(200, { data: { shop: 1 }, errors: [] });
  const request = { query: '{ shop }', variables: { first: 2, locale: 'es-CO' } };
  expect(await fetcher(request)).toEqual({ shop: 1 });
  const headers = {
    'X-Shopify-Storefront-Access-Token': settings.NORVANTA_STOREFRONT_TOKEN,
    'Content-Type': 'application/json',
  };
  // `reads` is true because `{ shop }` is a query and not a mutation.
  const sent = { method: 'POST', cookies: 'omit', reads: true };
  expect(httpRequest).toHaveBeenCalledWith('https://shop.example/api/2021-07/graphql.json', {
    ...sent,
    headers: { ...headers, 'Accept-Language': 'es-CO' },
    body: '{"query":"{ shop }","variables":{"first":2}}',
  });
  // An empty locale sends no header, but it is still taken out of the variables.
  await fetcher({ query: '{ shop }', variables: { locale: '' } });
  expect(httpRequest).toHaveBeenLastCalledWith(expect.anything(), {
    ...sent,
    headers,
    body: '{"query":"{ shop }","variables":{}}',
  });
});

// A listed error is thrown even with the status 200 and data beside it. Without a list, or with a
// text in its place, the general message stands in.
test.each([
  [401, { errors: [{ message: 'No access' }] }, 'No access'],
  [200, { data: { shop: 1 }, errors: [{ message: 'Throttled' }] }, 'Throttled'],
  [500, {}, 'Failed to fetch Shopify API'],
  [403, { errors: 'Forbidden' }, 'Failed to fetch Shopify API'],
])('the status %i with %j is thrown', async (status, body, message) => {
  answer(status, body);
  await expect(fetcher({ query: '{ shop }' })).rejects.toMatchObject({ message, status });
});
