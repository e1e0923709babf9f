/*
 * Loads the browser's font module against a fake font set, fails one font and expects it to be
 * declared anew.
 */
import { fontFiles } from './fontFiles';

jest.mock('expo-asset', () => ({ Asset: { fromModule: () => ({ uri: '/font.ttf' }) } }));

test('a browser asks again for a font that did not arrive', async () => {
  jest.useFakeTimers();
  const declared = new Set<FontFace>();
  class FontFace {
    fail = () => {};
    /**
     * Must follow the field above, whose empty function would otherwise replace this one.
     */
    loaded = new Promise((_, reject) => (this.fail = () => reject(new Error('offline'))));
    constructor(
      readonly name: string,
      readonly source: string,
    ) {}
  }
  Object.assign(globalThis, { FontFace, document: { fonts: declared } });
  // The module declares its fonts while it loads, so the fakes have to be in place before.
  jest.requireActual('./index.web');

  const fetched = () => [...declared].filter(({ source }) => source.startsWith('url'));
  const [first] = fetched();
  first!.fail();
  await jest.advanceTimersByTimeAsync(5000);
  expect(declared.has(first!)).toBe(false);
  const names = fetched().map(({ name }) => name);
  expect(names.sort()).toEqual(Object.keys(fontFiles).sort());
});
