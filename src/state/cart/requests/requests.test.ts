import { parse } from 'graphql';

import { httpRequest, type HttpAnswer } from '@/device/http';

import { addToCartFetch } from './addToCartFetch';
import { getOrderFormDataFetch } from './getOrderFormDataFetch';
import { removeAllItemsToCart } from './removeAllItemsToCart';
import { updateItemsToCartFetch } from './updateItemsToCartFetch';

jest.mock('@/device/http', () => ({ httpRequest: jest.fn() }));
jest.mock('@/framework/config/commerceConfig', () => ({
  commerceConfig: { variables: { domain: 'https://shop.example' } },
}));

const answerWith = (text: string, status = 200) =>
  jest.mocked(httpRequest).mockResolvedValueOnce({
    ok: status < 300,
    status,
    statusText: 'Server Error',
    json: async () => JSON.parse(text),
  } as HttpAnswer);

const { signal } = new AbortController();
const line = { id: '7', quantity: 0, seller: 1, uniqueId: 'A1' };
const read = () => getOrderFormDataFetch('c1', signal);
const add = () => addToCartFetch([line], 1, 'c1', signal);
const update = () => updateItemsToCartFetch([line], 'c1', signal);
const empty = () => removeAllItemsToCart('c1', signal);

beforeEach(() => void jest.spyOn(console, 'error').mockImplementation());

test.each([
  ['reading', read, '/api/checkout/pub/orderForm/c1', undefined],
  ['emptying', empty, '/api/checkout/pub/orderForm/c1/items/removeAll', 'POST'],
])('%s a cart names it in the address', async (_, request, path, method) => {
  answerWith('{"items":[]}');
  expect(await request()).toEqual({ items: [] });
  expect(httpRequest).toHaveBeenLastCalledWith(`https://shop.example${path}`, { method, signal });
});

test.each([
  ['adding', add, '&sc=1', { orderFormId: 'c1', items: [line] }],
  ['changing', update, '', { orderFormId: 'c1', orderItems: [line] }],
])('%s lines is a mutation', async (_, request, channel, variables) => {
  answerWith('{"data":{}}');
  expect(await request()).toEqual({ data: {} });
  const [url, init] = jest.mocked(httpRequest).mock.lastCall!;
  expect(url).toBe(`https://shop.example/_v/private/graphql/v1?workspace=master${channel}`);
  expect(init).toMatchObject({ method: 'POST', signal });
  const body = JSON.parse(init!.body!);
  expect(body.variables).toEqual(variables);
  expect(() => parse(body.query)).not.toThrow();
});

test.each([
  ['reading', read],
  ['adding', add],
  ['changing', update],
])('%s never rejects: a refusal comes as it is, a failure as errors', async (_, request) => {
  answerWith('{"error":{"code":"ORD002"}}', 500);
  expect(await request()).toEqual({ error: { code: 'ORD002' } });
  answerWith('<html>', 502);
  expect(await request()).toEqual({ errors: expect.any(SyntaxError) });
  jest.mocked(httpRequest).mockRejectedValueOnce(new Error('offline'));
  expect(await request()).toEqual({ errors: new Error('offline') });
});

test('emptying rejects when the platform refuses or nothing comes', async () => {
  answerWith('{}', 500);
  await expect(empty()).rejects.toThrow('Error al eliminar productos: 500 Server Error');
  jest.mocked(httpRequest).mockRejectedValueOnce(new Error('offline'));
  await expect(empty()).rejects.toThrow('offline');
});
