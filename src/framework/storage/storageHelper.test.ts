import { storage } from '@/device/storage';

import { storageHelper } from './storageHelper';

const { getData, removeValue, storeData } = storageHelper;

beforeEach(() => Promise.all(['key', 'other'].map((key) => storage.removeItem(key))));
afterEach(() => jest.restoreAllMocks());

test.each([[{ a: [1, null] }], ['true'], [false], [0], ['']])(
  '%j comes back as it was stored',
  async (value) => {
    expect(await storeData('key', value)).toEqual({ success: true });
    expect(await getData('key')).toEqual(value);
  },
);

test('a key that holds nothing gives null', async () => {
  expect(await removeValue('key')).toEqual({ success: true });
  expect(await getData('key')).toBeNull();
  await storage.setItem('key', '');
  expect(await getData('key')).toBeNull();
});

test('what JSON cannot read or write is a failure that keeps what is stored', async () => {
  await storage.setItem('key', 'not JSON');
  expect(await getData('key')).toEqual({ success: false, error: expect.any(SyntaxError) });
  expect(await storeData('key', undefined)).toMatchObject({ success: false });
  expect(await storage.getItem('key')).toBe('not JSON');
});

test("the storage's failures come back as values", async () => {
  const failure = { success: false, error: new Error('disk full') };
  for (const operation of ['getItem', 'setItem', 'removeItem'] as const) {
    jest.spyOn(storage, operation).mockRejectedValueOnce(failure.error);
  }
  expect(await getData('key')).toEqual(failure);
  expect(await storeData('key', 1)).toEqual(failure);
  expect(await removeValue('key')).toEqual(failure);
});
