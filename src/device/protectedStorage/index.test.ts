import * as SecureStore from 'expo-secure-store';

import { protectedStorage } from '.';

const { getItem, setItem, removeItem } = protectedStorage;
const long = (letter: string) => letter.repeat(5000);

beforeEach(() => removeItem('key'));
afterEach(() => jest.restoreAllMocks());

test.each(['', 'short', '=', long('a'), `${'a'.repeat(1999)}ñ${'🛒'.repeat(1200)}`])(
  'keeps a text whole, in values that the phone takes (%#)',
  async (text) => {
    const write = jest.spyOn(SecureStore, 'setItemAsync');
    await setItem('key', text);
    expect(await getItem('key')).toBe(text);
    for (const [, value] of write.mock.calls) expect(Buffer.byteLength(value)).toBeLessThan(2048);
  },
);

test('a text replaces another of any length, and removal leaves nothing behind', async () => {
  const write = jest.spyOn(SecureStore, 'setItemAsync');
  for (const text of [long('a'), long('b'), 'short', long('c')]) {
    await setItem('key', text);
    expect(await getItem('key')).toBe(text);
  }
  await removeItem('key');
  for (const [key] of write.mock.calls) expect(await SecureStore.getItemAsync(key)).toBeNull();
});

test('a text that an earlier version of the app has stored is read as it is, and replaced', async () => {
  for (const text of ['eyJhbGciOiJIUzI1NiJ9.e30.b7', 'a12.e30', 'b']) {
    await SecureStore.setItemAsync('key', text);
    expect(await getItem('key')).toBe(text);
    await setItem('key', 'short');
    expect(await getItem('key')).toBe('short');
  }
});

test('an interrupted write leaves the old text', async () => {
  await setItem('key', long('a'));
  const write = SecureStore.setItemAsync;
  for (const lastWrite of [1, 2, 3]) {
    let writes = 0;
    jest.spyOn(SecureStore, 'setItemAsync').mockImplementation(async (...args) => {
      if (++writes > lastWrite) throw new Error('The phone went off');
      await write(...args);
    });
    await expect(setItem('key', long('b'))).rejects.toThrow('The phone went off');
    expect(await getItem('key')).toBe(long('a'));
    jest.restoreAllMocks();
  }
});

test('overlapping writes and reads see whole texts, the last write wins', async () => {
  const [, first] = await Promise.all([
    setItem('key', long('a')),
    getItem('key'),
    setItem('key', long('b')),
  ]);
  expect(first).toBe(long('a'));
  expect(await getItem('key')).toBe(long('b'));
});

test('a value whose key the phone has lost can be written anew', async () => {
  await setItem('key', 'old');
  const read = SecureStore.getItemAsync;
  let lost = true;
  jest.spyOn(SecureStore, 'getItemAsync').mockImplementation((...args) => {
    return lost ? Promise.reject(new Error('No such key')) : read(...args);
  });
  await expect(getItem('key')).rejects.toThrow('No such key');
  await setItem('key', 'new');
  lost = false;
  expect(await getItem('key')).toBe('new');
});
