import { type HttpAnswer, httpRequest } from '@/device/http';

import { recordHistory } from './assistantServices';

jest.mock('@/device/http', () => ({ httpRequest: jest.fn() }));

const answerWith = (status: number, body: unknown) =>
  jest.mocked(httpRequest).mockResolvedValue({
    ok: status < 400,
    status,
    statusText: '',
    json: async () => body,
  } as HttpAnswer);

test.each([
  ['an empty list', 200, []],
  ['that it knows of none', 404, { message: 'Not found' }],
])('a service that answers with %s has kept no conversation', async (_, status, body) => {
  answerWith(status, body);
  expect(await recordHistory('ana')).toEqual({ history: [] });
});

test('one that is in trouble or silent has failed', async () => {
  answerWith(503, []);
  expect(await recordHistory('ana')).toEqual([]);
  jest.mocked(httpRequest).mockRejectedValue(new TypeError('Network request failed'));
  expect(await recordHistory('ana')).toEqual([]);
});
