/*
 * Plays whole app starts against findMostPopular, to check what it shows from the last start, what
 * it shows after the service answers and what it stores. Each start loads the module afresh, while
 * mockTexts carries the stored record from one start to the next within a test. The list that
 * start returns holds what was shown on the way, in order, and the final reply last. Ids are
 * single letters, so a text like 'abc' stands for three products.
 */
import { nothing } from '@/framework/requests/Reply';
import { reportError } from '@/framework/telemetry/reportError';
import { product, seller, sku } from '@/state/catalog/catalogFixtures';
import type { Shopper } from '@/state/recommendations/readShopper';

/** What the phone has stored, which outlives a restart of the app. */
const mockTexts = new Map<string, string>();
/**
 * Called only when a text differs from the stored one, so its count is that of real changes, not
 * of setItem calls.
 */
const mockWrite = jest.fn((key: string, text: string) => void mockTexts.set(key, text));
jest.mock('@/device/storage', () => ({
  storage: {
    getItem: async (key: string) => mockTexts.get(key) ?? null,
    setItem: async (key: string, text: string) =>
      mockTexts.get(key) !== text && mockWrite(key, text),
    removeItem: async (key: string) => void mockTexts.delete(key),
  },
}));
/**
 * Collects what the loaded modules want done at sign-out. The mocked onSignOut runs none of it, so
 * a test has to call them itself.
 */
const mockForget: (() => void)[] = [];
jest.mock('@/state/session/onSignOut', () => ({
  onSignOut: (forget: () => void) => void mockForget.push(forget),
}));
jest.mock('@/framework/telemetry/reportError', () => ({ reportError: jest.fn() }));

jest.useFakeTimers();

const ana = { id: 'u1', email: 'ana@example.co' };
const home = { postalCode: '11001', geoCoordinates: [-74, 4] };

interface Visit {
  /** The ids that the service names, one text for each time. Null is no answer. */
  recommended: (string | null)[];
  /** The products that can be had. */
  sold?: string;
  /** Whether the catalogue's first answer gets lost. */
  isSilent?: boolean;
  user?: object;
  address?: object;
  category_l1?: string;
  /** Whether another home takes the place of the first one at once. */
  isDrawnAnew?: boolean;
  /** What happens before the service answers. */
  meanwhile?: () => void;
}

/** Starts the app, and gives what the shelf shows first and in the end. */
async function start(visit: Visit) {
  const { recommended, sold = 'abcdefghijklmnopqrstuvwxyz', isSilent, isDrawnAnew } = visit;
  const { user = ana, address = home, category_l1 = 'Home-Principal', meanwhile } = visit;
  // Drops what modules keep in memory, as a restart would; hence the module is required below and
  // not imported above.
  jest.resetModules();
  const { findMostPopular } =
    jest.requireActual<typeof import('./findMostPopular')>('./findMostPopular');
  const answers = [...recommended];
  let silences = isSilent ? 1 : 0;
  const hooks = {
    async useGetMostPopular() {
      // Storage and catalogue answer here without a timer, so stored products can be shown before
      // this answer arrives.
      await new Promise((resolve) => setTimeout(resolve, 5));
      meanwhile?.();
      // Each ask takes the next text; once they have run out, the service gives no answer.
      const ids = answers.shift();
      return ids ? { useGetMostPopular: { recommendations: { productList: [...ids] } } } : null;
    },
    async useProductsByIdentifier({ input }: any) {
      if (silences-- > 0) return null;
      // Products that aren't sold still come back, but with a quantity of 0, so leaving them out
      // is up to the code under test.
      const found = input.values.map((id: string) =>
        product([sku(id, seller({ AvailableQuantity: sold.includes(id) ? 7 : 0 }))], {
          productId: id,
          productName: id,
        }),
      );
      return { useProductsByIdentifier: { productsByIdentifier: found } };
    },
  };
  const names = (products: { name?: string }[]) => products.map(({ name }) => name).join('');
  const shown: string[] = [];
  const find = () =>
    findMostPopular(
      hooks as any,
      { isMostPopular: true, category_l1 },
      { user, address } as Shopper,
      { from: 0, show: (some) => shown.push(names(some)), search: async () => nothing },
    );
  if (isDrawnAnew) find();
  const finding = find();
  // The clock has to move before the reply is awaited, since under fake timers the service's delay
  // would otherwise never end.
  await jest.advanceTimersByTimeAsync(1000);
  const reply = await finding;
  // Without an answer the kind of reply is put in instead, so a failure shows up in the compared
  // list.
  shown.push(reply.came === 'answer' ? names(reply.answer) : reply.came);
  return shown;
}

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  mockTexts.clear();
});

test('a start shows what was recommended in the last one, and stores what is new', async () => {
  expect(await start({ recommended: ['abcdefghij'] })).toEqual(['abcdefghij']);
  expect(await start({ recommended: ['klmnopqrst'] })).toEqual(['abcdefghij']);
  expect(mockWrite).toHaveBeenCalledTimes(2);
  expect(await start({ recommended: ['klmnopqrst'] })).toEqual(['klmnopqrst']);
  expect(mockWrite).toHaveBeenCalledTimes(2);
  expect([...mockTexts.values()].join()).not.toMatch(/price|name/i);
});

test('where too few can be had the new ones stand behind them, and all are stored at once', async () => {
  await start({ recommended: ['abcdefghij'] });
  mockWrite.mockClear();
  const shown = await start({ recommended: ['zac', 'stuvwxyz'], sold: 'castuvwxyz' });
  // Of the stored a to j only a and c are sold, so 'ac' comes first. The answer 'zac' adds just z,
  // and 'stuvwxyz' adds s to y, as z is already there: ten in all.
  expect(shown).toEqual(['ac', 'acz', 'aczstuvwxy']);
  expect(mockWrite).toHaveBeenCalledTimes(1);
  // The record follows the order of the recommendations, z before a and c, and not the order in
  // which they were shown.
  expect(await start({ recommended: [null] })).toEqual(['zacstuvwxy']);
});

test('a home that is drawn twice at a start stores once', async () => {
  await start({ recommended: ['abcdefghij'] });
  mockWrite.mockClear();
  // Two different lists are ready, so if both calls stored one of their own there would be two
  // writes.
  const shown = await start({ recommended: ['klmnopqrst', 'qrstuvwxyz'], isDrawnAnew: true });
  expect(shown).toEqual(['abcdefghij']);
  expect(mockWrite).toHaveBeenCalledTimes(1);
});

// Each row changes one thing that the record depends on, so the products of the first start must
// not appear.
test.each<[string, Partial<Visit>]>([
  ['another customer', { user: { id: 'u2', email: 'eva@example.co' } }],
  ['a guest', { user: {} }],
  ['another address', { address: { ...home, geoCoordinates: [-75, 6] } }],
  ['another shelf', { category_l1: 'moda' }],
])('%s begins anew', async (_, other) => {
  await start({ recommended: ['abcdefghij'] });
  expect(await start({ recommended: ['klmnopqrst'], ...other })).toEqual(['klmnopqrst']);
});

test('a shelf keeps what other shelves have stored', async () => {
  await start({ recommended: ['abcdefghij'] });
  await start({ recommended: ['klmnopqrst'], category_l1: 'moda' });
  expect(await start({ recommended: [null] })).toEqual(['abcdefghij']);
});

test('what comes after a sign-out is not stored', async () => {
  await start({ recommended: ['abcdefghij'] });
  const meanwhile = () => {
    // Required at this moment to get the copy that belongs to the modules of the running start;
    // one imported at the top would be from before the reset.
    const { forgetCustomer } = jest.requireActual('@/framework/storage/sessionCookies');
    forgetCustomer();
    mockForget.forEach((forget) => forget());
  };
  await start({ recommended: ['klmnopqrst'], meanwhile });
  expect([...mockTexts.keys()]).not.toContain('recommended-products-storage');
});

test.each<[string, Partial<Visit>, string]>([
  ['lost recommendations', { recommended: [null] }, 'abcdefghij'],
  ['no recommendations', { recommended: [''] }, 'abcdefghij'],
  ['lost products', { recommended: ['klmnopqrst'], isSilent: true }, 'klmnopqrst'],
  [
    'products that are no longer sold',
    { recommended: ['klmnopqrst'], sold: 'klmnopqrst' },
    'klmnopqrst',
  ],
])('%s leave a full shelf', async (_, visit, expected) => {
  await start({ recommended: ['abcdefghij'] });
  // The last entry is the final reply; what was shown before it may differ from row to row.
  expect((await start({ recommended: [], ...visit })).at(-1)).toBe(expected);
  expect(reportError).not.toHaveBeenCalled();
});

// The rows go from text that can't be parsed, through JSON of the wrong shape, to a sound record
// with wrong ids in it.
test.each([
  ['{', () => '{'],
  ['a list', () => '[1]'],
  ['other shelves', (text: string) => text.replace(/"shelves":.*/, '"shelves":[7]}')],
  ['other ids', (text: string) => text.replace(/\["a".*\]/, '[7,null]')],
])('a record of %s counts as none', async (_, spoil) => {
  await start({ recommended: ['abcdefghij'] });
  const [[key, text]] = [...mockTexts] as [[string, string]];
  mockTexts.set(key, spoil(text));
  // Makes sure that the record was really changed, since a pattern that matches nothing would
  // leave it whole.
  expect(mockTexts.get(key)).not.toBe(text);
  expect(await start({ recommended: ['klmnopqrst'] })).toEqual(['klmnopqrst']);
});
