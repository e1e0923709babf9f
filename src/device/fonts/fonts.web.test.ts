import { fontFiles } from './fontFiles';

jest.mock('expo-asset', () => ({ Asset: { fromModule: () => ({ uri: '/font.ttf' }) } }));

test('a browser asks again for a font that did not arrive', async () => {
  jest.useFakeTimers();
  const declared = new Set<{ name: string; fail: () => void }>();
  class FontFace {
    fail = () => {};
    loaded = new Promise((_, reject) => (this.fail = () => reject(new Error('offline'))));
    constructor(readonly name: string) {}
  }
  Object.assign(globalThis, { FontFace, document: { fonts: declared } });
  jest.requireActual('./index.web');

  const [first] = declared;
  first!.fail();
  await jest.advanceTimersByTimeAsync(5000);
  expect(declared.has(first!)).toBe(false);
  const names = [...declared].map(({ name }) => name);
  expect(names.sort()).toEqual(Object.keys(fontFiles).sort());
});
