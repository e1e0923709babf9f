import { httpRequest, type HttpAnswer } from '@/device/http';
import { settings } from '@/device/settings';

import { fetchMediaItems } from './fetchMediaItems';

jest.mock('@/device/http', () => ({ httpRequest: jest.fn() }));

const link = (id: string) => `${settings.NORVANTA_VIDEO_LINKS}/${id}`;
const answer = (status: number, said: unknown) =>
  jest
    .mocked(httpRequest)
    .mockResolvedValueOnce({ ok: status === 200, status, json: async () => said } as HttpAnswer);

let last = 0;
/** What is known of a SKU stays, so each test has another. */
const find = (sku = String(++last)) => fetchMediaItems(sku, ['a.png']);

beforeEach(() => {
  jest.mocked(httpRequest).mockReset();
  jest.spyOn(console, 'error').mockImplementation(() => {});
});

test.each([
  ['its videos', 200, [{ items: [{ Videos: [link('one'), 'https://other.example/two'] }] }], 1],
  ['no videos', 200, [{ items: [{ Videos: null }] }], 0],
  ['no product', 200, [], 0],
  ['nonsense', 200, [{ items: [{ Videos: { one: 1 } }] }], 0],
  ['a refusal', 403, {}, 0],
])('a SKU of which the catalogue says %s has its pictures', async (_, status, said, videos) => {
  answer(status, said);
  const items = await find();
  expect(items).toEqual(
    [
      { type: 'image', src: 'a.png' },
      { type: 'video', src: `${settings.NORVANTA_VIDEO_HOST}/watch?v=one` },
    ].slice(0, 1 + videos),
  );
});

test('the catalogue is asked once about a SKU, and again after a failure', async () => {
  const sku = String(++last);
  answer(500, {});
  answer(200, []);
  for (let visit = 0; visit < 3; visit++) await find(sku);
  expect(httpRequest).toHaveBeenCalledTimes(2);
});
