import { deviceInfo } from '@/device/deviceInfo';
import { storage } from '@/device/storage';

import { keepDocument, takeKeptDocument } from './keptDocument';

jest.mock('@/device/deviceInfo', () => ({ deviceInfo: { appVersion: '3.4.0' } }));

const key = 'framework-document';
const document = { content: { 'store.home': { children: [{ componentName: 'slider' }] } } };

beforeEach(async () => {
  deviceInfo.appVersion = '3.4.0';
  await storage.removeItem(key);
});
afterEach(() => jest.restoreAllMocks());

test('the screens of a document are known once, and unless the app is another version by then', async () => {
  const configuration = { cmsManager: { config: { context: { season: 'spring' } } } };
  await keepDocument({ ...document, machine: configuration });
  expect(await takeKeptDocument()).toEqual(document);
  expect(await takeKeptDocument()).toBeUndefined();

  await keepDocument(document);
  deviceInfo.appVersion = '3.5.0';
  expect(await takeKeptDocument()).toBeUndefined();
  await keepDocument();
  expect(await takeKeptDocument()).toEqual({});
});

test('a document that is kept already isn’t written again', async () => {
  const write = jest.spyOn(storage, 'setItem');
  for (const season of [document, document, {}, {}]) await keepDocument(season);
  expect(write).toHaveBeenCalledTimes(2);
});

test.each([
  ['no JSON', '{"version":', undefined],
  ['no record', '"3.4.0"', undefined],
  ['content that is none', '{"version":"3.4.0","content":7}', {}],
  [
    'a malformed screen',
    JSON.stringify({
      version: '3.4.0',
      content: { ...document.content, 'store.cart': { children: 7 } },
    }),
    document,
  ],
])('%s in the storage costs no more than itself', async (_, stored, known) => {
  jest.spyOn(console, 'error').mockImplementation();
  await storage.setItem(key, stored);
  expect(await takeKeptDocument()).toEqual(known);
});

test.each(['getItem', 'setItem', 'removeItem'] as const)(
  'a storage whose %s fails costs nothing',
  async (operation) => {
    jest.spyOn(storage, operation).mockRejectedValue(new Error('disk full'));
    await keepDocument(document);
    expect(await takeKeptDocument()).toBeUndefined();
  },
);
