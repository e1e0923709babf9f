/*
 * Pins down which leaves of a mapping are looked up, which stand for themselves, and when the
 * result is a promise. The shared `answer` holds 0, false and an empty text on purpose: a text
 * leaf treats them as missing, a bare { pathValue } does not.
 */
import { parseResponse } from './parseResponse';

const answer = {
  sessionToken: 's1',
  segmentToken: 'g1',
  id: 7,
  count: 0,
  off: false,
  empty: '',
  profile: { id: 'p1', customFields: [{ value: 'CC' }], addresses: [{ city: 'Bogotá' }] },
};

afterEach(() => jest.restoreAllMocks());

// A text leaf loses its braces and is looked up as one path: "Hola {id}" becomes the path "Hola
// id", which leads nowhere, so the id isn't filled in. A list is tried as a path first:
// ['profile', 'id'] leads to "p1", while ['Success', 'BlockedUser'] finds nothing and comes back
// itself.
test.each([
  ['sessionToken', 's1'],
  ['{sessionToken}', 's1'],
  ['profile.customFields[0].value', 'CC'],
  ['profile', answer.profile],
  ['{authStatus}', 'authStatus'],
  ['count', 'count'],
  ['off', 'off'],
  ['empty', 'empty'],
  ['Hola {id}', 'Hola id'],
  ['/', '/'],
  ['', ''],
  [16, 16],
  [false, false],
  [null, null],
  [['profile', 'id'], 'p1'],
  [
    ['Success', 'BlockedUser'],
    ['Success', 'BlockedUser'],
  ],
  [[], []],
])('the leaf %j gives %j', (leaf, value) => {
  expect(parseResponse(answer, { to: { field: leaf } })).toEqual({ field: value });
});

test('nested records are filled at their own depth, empty ones left out', () => {
  const to = { id: 'id', user: { id: 'profile.id', extra: {} }, none: {} };
  expect(parseResponse(answer, { to })).toEqual({ id: 7, user: { id: 'p1' } });
});

test('an absent answer maps to the texts of the paths', () => {
  const to = { session: 'sessionToken', user: { id: '{profile.id}' } };
  expect(parseResponse(undefined, { to })).toEqual({
    session: 'sessionToken',
    user: { id: 'profile.id' },
  });
});

test('a path alone gives the value as it is, and no field where there is none', () => {
  const to = { off: { pathValue: 'off' }, status: { pathValue: 'authStatus' } };
  // toEqual would also accept a `status` field that is present but undefined.
  expect(parseResponse(answer, { to })).toStrictEqual({ off: false });
});

test('a list comes back as it is, a mapping without fields gives none', () => {
  const list = [answer];
  // toBe asks for the very same list, not a copy: it is returned before the mapping is read.
  expect(parseResponse(list, { to: { id: 'id' } })).toBe(list);
  expect(parseResponse(answer, {})).toEqual({});
  expect(parseResponse(answer, undefined)).toEqual({});
});

describe('parse leaves', () => {
  const leaf = (pathValue: string, fn: string, sync?: boolean) => ({
    pathValue,
    parseFunction: 'Date',
    function: fn,
    sync,
  });

  test('those called at once leave the mapping synchronous', () => {
    const syncExec = jest.fn((group, fn, value) => `${group}.${fn}(${value})`);
    const to = { id: leaf('profile.id', 'Normalize', true), all: leaf('/', 'Count', true) };
    expect(parseResponse(answer, { to }, { syncExec })).toEqual({
      id: 'Date.Normalize(p1)',
      all: 'Date.Count([object Object])',
    });
    // The path "/" hands the whole answer to the function.
    expect(syncExec).toHaveBeenLastCalledWith('Date', 'Count', answer);
  });

  test('the others run one after another, and the fields keep their order', async () => {
    const log: string[] = [];
    const exec = async (_: string, fn: string, value: unknown) => {
      log.push(`${fn} starts`);
      await Promise.resolve();
      log.push(`${fn} ends`);
      return `${fn}(${value})`;
    };
    const to = {
      first: leaf('id', 'A'),
      user: { second: leaf('absent', 'B') },
      third: 'segmentToken',
    };
    const record = await parseResponse(answer, { to }, { exec });
    // The mapping pauses at the promise of A and goes on only when it settles, so B can't start
    // earlier.
    expect(log).toEqual(['A starts', 'A ends', 'B starts', 'B ends']);
    expect(Object.entries(record)).toEqual([
      ['first', 'A(7)'],
      ['user', { second: 'B(undefined)' }],
      ['third', 'g1'],
    ]);
  });

  test('one that fails costs its own field only', async () => {
    const logged = jest.spyOn(console, 'error').mockImplementation();
    const failure = new RangeError('Invalid time value');
    const runners = {
      exec: () => Promise.reject(failure),
      syncExec: () => {
        throw failure;
      },
    };
    const to = { a: leaf('id', 'A'), b: leaf('id', 'B', true), id: 'id' };
    // The rejection is thrown back into the mapping at the leaf that waited for it, so both
    // failures end in the catch around a single field and the loop reaches `id`.
    expect(await parseResponse(answer, { to }, runners)).toEqual({ id: 7 });
    expect(logged.mock.calls).toEqual([
      ['Error in Hook Action', failure],
      ['Error in Hook Action', failure],
    ]);
  });

  test('without runners, or with idle ones, they stay empty and nothing is waited for', () => {
    const to = { a: leaf('id', 'A'), b: leaf('id', 'B', true), id: 'id' };
    const empty = { a: undefined, b: undefined, id: 7 };
    // Compared without await, which shows that the record itself comes back and not a promise.
    expect(parseResponse(answer, { to })).toEqual(empty);
    expect(parseResponse(answer, { to }, { exec: () => {}, syncExec: () => {} })).toEqual(empty);
  });
});
