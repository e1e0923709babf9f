/*
 * Checks that states saved for a machine come back in its definition at the next start, with the
 * customer's credentials kept apart in a second store, and what happens when a store is slow,
 * locked or holds unusable text. States go in through `save` or as raw text and come out through
 * `restore`, which plays the app's next start. The texts in both mock stores, and what the
 * credentials code remembers of its last write, live on from one test to the next, so a count of
 * writes also depends on what earlier tests left.
 */
import { protectedStorage } from '@/device/protectedStorage';
import { storage } from '@/device/storage';

import type { JsonRecord, StateMachines } from '../documents';
import { readSnapshot, replaceSnapshotContext, restoreMachines, saveSnapshot } from './snapshots';

/**
 * Each call makes a map of its own, so plain and protected storage never see each other's texts. A
 * missing key reads as null.
 */
function mockStorage() {
  const texts = new Map<string, string>();
  return {
    getItem: jest.fn(async (key: string) => texts.get(key) ?? null),
    setItem: jest.fn(async (key: string, text: string) => void texts.set(key, text)),
    removeItem: jest.fn(async (key: string) => void texts.delete(key)),
  };
}
// Jest lifts these calls above the imports. The factory may use an outer function there only
// because its name begins with `mock`, and a function declaration is ready that early.
jest.mock('@/device/storage', () => ({ storage: mockStorage() }));
jest.mock('@/device/protectedStorage', () => ({ protectedStorage: mockStorage() }));

// Clears the recorded calls alone; the implementations and the stored texts stay.
beforeEach(() => jest.clearAllMocks());

/** Writes a state and waits for it: reading comes after the writes before it. */
async function save(machine: string, value: string, context: JsonRecord) {
  saveSnapshot(machine, { value, context });
  await readSnapshot(machine);
}

/** One machine, as the app's start finds its definition. */
const shipped = (id: string, context: JsonRecord): StateMachines => ({
  machine: {
    [id]: { config: { id, initial: 'first', context, states: { first: {}, second: {} } } },
  },
  machineActions: { [id]: {} },
});

/**
 * Gives the first state and the context after restoring. `restoreMachines` writes into the
 * definition it is handed, so a reused one carries the result of the restore before.
 */
async function restore(stateMachines: StateMachines) {
  await restoreMachines(stateMachines);
  const [{ config }] = Object.values(stateMachines.machine) as [
    (typeof stateMachines.machine)[string],
  ];
  return [config.initial, config.context];
}

test('a signed-in customer survives a restart, the credentials in protected storage alone', async () => {
  const user = {
    email: 'ana@example.co',
    authenticationToken: 'secret-1',
    refreshToken: 'secret-2',
    accessTokenAuth: 'secret-3',
    currentPassword: 'secret-4',
  };
  await save('authentication', 'second', { user, newLink: '/' });
  expect(await storage.getItem('authentication-xstate')).toBe(
    '[{"value":"second","context":{"user":{"email":"ana@example.co"},"newLink":"/"}}]',
  );
  const start = shipped('authentication', { user: null });
  expect(await restore(start)).toEqual(['second', { user, newLink: '/' }]);

  // Signing out leaves no credentials to keep, so the protected entry is removed rather than
  // overwritten.
  await save('authentication', 'first', { user: null });
  expect(protectedStorage.removeItem).toHaveBeenCalledTimes(1);
  expect(await restore(start)).toEqual(['first', { user: null }]);
});

test('protected storage is written only for other credentials, and again after a failure', async () => {
  jest.mocked(protectedStorage.setItem).mockRejectedValueOnce(new Error('locked'));
  await save('authentication', 'second', { user: { refreshToken: 'a' } });
  await save('authentication', 'second', { user: { refreshToken: 'a' } });
  await save('authentication', 'second', { user: { refreshToken: 'a', firstName: 'Ana' } });
  // Three saves, two writes: the first fails and leaves the stored text unknown, the second tries
  // again, and the third changes only `firstName`, so its credentials match those just written.
  expect(protectedStorage.setItem).toHaveBeenCalledTimes(2);
  const start = shipped('authentication', { user: null });
  expect(await restore(start)).toEqual([
    'second',
    { user: { refreshToken: 'a', firstName: 'Ana' } },
  ]);
});

test('credentials that could not be read wait for the next start, unless the customer signs out', async () => {
  const user = { email: 'ana@example.co', refreshToken: 'a' };
  await save('authentication', 'second', { user });
  const start = shipped('authentication', { user: null });
  const restoreLocked = () => {
    jest.mocked(protectedStorage.getItem).mockRejectedValueOnce(new Error('locked'));
    return restore(start);
  };
  const withoutToken = { user: { email: user.email } };
  expect(await restoreLocked()).toEqual(['second', withoutToken]);
  // The user is saved without a token here, which would normally clear the protected entry. After
  // a failed read it is left alone, so the next restore that can read finds `refreshToken` again.
  await save('authentication', 'second', withoutToken);
  expect(await restore(start)).toEqual(['second', { user }]);

  await restoreLocked();
  // A null user counts as signing out even after a failed read: the entry goes, and the customer
  // saved next gets no old token back.
  await save('authentication', 'first', { user: null });
  await save('authentication', 'second', withoutToken);
  expect(await restore(start)).toEqual(['second', withoutToken]);
});

test('a slow storage gets one write at a time, and the last state last', async () => {
  const writes: string[] = [];
  const endWrite: (() => void)[] = [];
  const slowly = (_: string, text: string) => {
    writes.push(JSON.parse(text)[0].value);
    return new Promise<void>((resolve) => endWrite.push(resolve));
  };
  jest.mocked(storage.setItem).mockImplementationOnce(slowly).mockImplementationOnce(slowly);
  // Lets all promise work that is already due run before the test goes on.
  const settle = () => new Promise(setImmediate);
  const change = (value: string) => saveSnapshot('geoManager', { value, context: {} });

  change('a');
  change('b');
  await settle();
  change('c');
  change('d');
  await settle();
  // `b` replaced `a` before the write began. While that write is open, `d` replaces `c` in the
  // same way, and nothing more reaches storage until `endWrite[0]` ends it.
  expect(writes).toEqual(['b']);
  endWrite[0]!();
  await settle();
  expect(writes).toEqual(['b', 'd']);
});

test('a replaced context keeps the rest of the snapshot, and needs a readable one', async () => {
  const stored = '[{"value":"default","context":{"old":1},"status":"active"},null]';
  await storage.setItem('cmsManager-xstate', stored);
  await storage.setItem('topSearches-xstate', 'rubbish');
  for (const machine of ['cmsManager', 'topSearches', 'popUpsManager']) {
    await replaceSnapshotContext(machine, { flags: [] });
  }
  // `status` survives because only the context is exchanged, while the second element, null, is
  // dropped: a write stores element 0 alone.
  expect(await storage.getItem('cmsManager-xstate')).toBe(
    '[{"value":"default","context":{"flags":[]},"status":"active"}]',
  );
  expect(await storage.getItem('topSearches-xstate')).toBe('rubbish');
  expect(await storage.getItem('popUpsManager-xstate')).toBeNull();
  expect(storage.removeItem).not.toHaveBeenCalled();
});

test.each([
  ['of another shape', '{"success":false}'],
  ['without a context', '[{"value":"second"}]'],
  ['no JSON', 'rubbish'],
  ['in a state that is no more', '[{"value":"third","context":{"lists":[]}}]'],
])('a machine whose snapshot is %s starts as shipped', async (_, snapshot) => {
  // The first three snapshots yield no context record. The last is readable, but `shipped` has
  // only the states `first` and `second`, so `third` is refused together with its context.
  await storage.setItem('customList-xstate', snapshot);
  expect(await restore(shipped('customList', { lists: null }))).toEqual(['first', { lists: null }]);
});

test('a machine takes what can be used of its stored context, and starts as shipped without any', async () => {
  await save('customList', 'second', { lists: 7, name: 'Mercado' });
  const definitions = shipped('customList', { lists: null });
  // Keeps `name` and drops the unusable `lists`. What it returns replaces the shipped context
  // whole, so `lists: null` doesn't come back either.
  const storedContexts = { customList: ({ name }: JsonRecord) => (name ? { name } : undefined) };
  expect(await restore({ ...definitions, storedContexts })).toEqual([
    'second',
    { name: 'Mercado' },
  ]);

  await save('customList', 'second', { lists: 7 });
  const others = shipped('customList', { lists: null });
  // Without a name the reader returns undefined, and then the stored state `second` is not taken
  // either, although the machine has it.
  expect(await restore({ ...others, storedContexts })).toEqual(['first', { lists: null }]);
});
