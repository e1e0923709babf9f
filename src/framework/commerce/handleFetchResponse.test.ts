import type { HttpAnswer } from '@/device/http';

import { handleFetchResponse } from './handleFetchResponse';

const answerOf = (text: string, ok = true, setCookie: string[] = []) =>
  ({ ok, setCookie, text: async () => text }) as HttpAnswer;

const refusal = { error: 'invalid_grant', error_description: 'Wrong code' };
const errors = [{ message: 'Timeout' }];

test.each([
  ['the data of a GraphQL answer', true, { data: { address: 1 } }, true, { address: 1 }],
  ['partial data', true, { data: { a: 1, b: null }, errors }, true, { a: 1, b: null }],
  [
    'GraphQL errors without data',
    true,
    { data: null, errors },
    true,
    { data: null, errors, refused: true },
  ],
  ['the body of any other answer', true, { data: [1] }, false, { data: [1] }],
  ['a list', true, [{ email: 'ana@example.com' }], false, [{ email: 'ana@example.com' }]],
  ['a refusal', false, refusal, false, { ...refusal, refused: true }],
  ["a gateway's refusal of a GraphQL request", false, refusal, true, { ...refusal, refused: true }],
])('%s', async (_, ok, body, isGraphql, content) => {
  expect(await handleFetchResponse(answerOf(JSON.stringify(body), ok), { isGraphql })).toEqual(
    content,
  );
});

test('an answer without fields can be told from a refusal without any', async () => {
  expect(await handleFetchResponse(answerOf(''))).toBeNull();
  expect(await handleFetchResponse(answerOf('', false))).toEqual({ refused: true });
  expect(await handleFetchResponse(answerOf('"Denied"', false))).toHaveProperty('refused', true);
});

test('a page in place of an answer is none', async () => {
  await expect(handleFetchResponse(answerOf('<html>', false))).rejects.toThrow(SyntaxError);
});

test("the answer's cookies stand beside its content", async () => {
  const cookies = ['a=1; Path=/', 'b=2'];
  const graphql = answerOf('{"data":{"id":1}}', true, cookies);
  expect(await handleFetchResponse(graphql, { isGraphql: true })).toEqual({
    id: 1,
    cookies: 'a=1; Path=/, b=2',
  });
  expect(await handleFetchResponse(answerOf('null', true, cookies))).toBeNull();
});
