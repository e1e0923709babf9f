/*
 * Checks with a mocked request and a clock set by hand how long `askOnce` keeps a reply, and that
 * it keeps no failure.
 */
import { askOnce } from './askOnce';
import { answered, nothing, refusal, type Reply } from './Reply';

const request = jest.fn<Promise<Reply<string>>, [string]>();

test('one request tells everybody, until its answer may be outdated', async () => {
  const now = jest.spyOn(Date, 'now').mockReturnValue(0);
  const ask = askOnce(request, { minutes: 10 });
  request.mockResolvedValue(answered('yes'));
  expect(await Promise.all([ask('a'), ask('a'), ask('b')])).toEqual(Array(3).fill(answered('yes')));
  now.mockReturnValue(599_999);
  await ask('a');
  expect(request.mock.calls).toEqual([['a'], ['b']]);
  now.mockReturnValue(600_000);
  await ask('a');
  expect(request).toHaveBeenCalledTimes(3);
  // The phone's clock was turned back.
  now.mockReturnValue(0);
  // A plain difference would be -600,000 ms, which is below the limit and would keep the old
  // answer for long.
  await ask('a');
  expect(request).toHaveBeenCalledTimes(4);
  now.mockRestore();
});

test.each([
  ['no answer', async () => nothing],
  ['a refusal', async () => refusal('no')],
  ['an answer that makes no sense', async () => Promise.reject(new TypeError('null'))],
])('after %s the next one asks again', async (_, fail) => {
  // Without `minutes` an answer holds forever, so a second request can only come from the failed
  // one being forgotten.
  const ask = askOnce(request);
  request.mockImplementationOnce(fail).mockResolvedValueOnce(answered('yes'));
  await ask('a').catch(() => {});
  expect(await ask('a')).toEqual(answered('yes'));
});
