import type { HttpAnswer } from '@/device/http';

import { handleFetchResponse } from './handleFetchResponse';

const answerOf = (text: string, status = 200, setCookie: string[] = []) =>
  ({ ok: status < 300, status, setCookie, text: async () => text }) as HttpAnswer;

const refusal = { error: 'invalid_grant', error_description: 'Wrong code' };
const errors = [{ message: 'Timeout' }];

test.each([
  ['the data of a GraphQL answer', 200, { data: { address: 1 } }, true, { address: 1 }],
  ['partial data', 200, { data: { a: 1, b: null }, errors }, true, { a: 1 }],
  ['GraphQL errors without data', 200, { data: null, errors }, true, { errors, refused: true }],
  ['the body of any other answer', 200, { data: [1] }, false, { data: [1] }],
  ['a list', 200, [{ email: 'ana@example.com' }], false, [{ email: 'ana@example.com' }]],
  ['a refusal', 403, refusal, false, { ...refusal, refused: true }],
  ["a gateway's refusal of a GraphQL request", 400, refusal, true, { ...refusal, refused: true }],
])('%s', async (_, status, body, isGraphql, content) => {
  expect(await handleFetchResponse(answerOf(JSON.stringify(body), status), { isGraphql })).toEqual(
    content,
  );
});

test('an answer without fields can be told from a refusal without any', async () => {
  expect(await handleFetchResponse(answerOf(''))).toBeNull();
  expect(await handleFetchResponse(answerOf('', 401))).toEqual({ refused: true });
  expect(await handleFetchResponse(answerOf('"Denied"', 401))).toHaveProperty('refused', true);
});

test('a refusal can be told from a service in trouble', async () => {
  const isUnavailable = async (status: number) =>
    (await handleFetchResponse(answerOf('{}', status))).unavailable ?? false;
  for (const status of [400, 401, 403, 404, 422]) expect(await isUnavailable(status)).toBe(false);
  for (const status of [408, 429, 500, 503, 504]) expect(await isUnavailable(status)).toBe(true);
});

test('a page in place of an answer is none', async () => {
  await expect(handleFetchResponse(answerOf('<html>', 502))).rejects.toThrow(SyntaxError);
});

test("the answer's cookies stand beside its content", async () => {
  const cookies = ['a=1; Path=/', 'b=2'];
  const graphql = answerOf('{"data":{"id":1}}', 200, cookies);
  expect(await handleFetchResponse(graphql, { isGraphql: true })).toEqual({
    id: 1,
    cookies: 'a=1; Path=/, b=2',
  });
  expect(await handleFetchResponse(answerOf('null', 200, cookies))).toBeNull();
});
