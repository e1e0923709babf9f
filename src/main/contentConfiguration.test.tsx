/*
 * Runs the whole app from Main over a device storage kept in a map, to see which content
 * configuration wins across starts and returns. The engine is replaced by a probe that notes the
 * configuration as the machine and the store hold it, and both must agree. A test sets the
 * platform's answer first, then starts the app or brings it back, then compares.
 */
import type { JsonRecord } from '@/framework/documents';
import { shippedContent } from '@/state/machines/cmsManager/content/shippedContent';

/** What stays on the device from one start of the app to the next. */
const mockDevice = new Map<string, string>();
/**
 * Jest lifts the mock factories above the imports and lets them use outer variables whose names
 * begin with "mock", hence these names.
 */
const mockGetDocument = jest.fn();
const mockScreen: { machine?: JsonRecord; store?: JsonRecord } = {};
let mockAppState = (_state: string) => {};

jest.mock('@/device/storage', () => ({
  storage: {
    getItem: async (key: string) => mockDevice.get(key) ?? null,
    setItem: async (key: string, text: string) => void mockDevice.set(key, text),
    removeItem: async (key: string) => void mockDevice.delete(key),
  },
}));
jest.mock('@/device/appState', () => ({
  currentAppState: () => 'active',
  onAppStateChange: (listener: typeof mockAppState) => {
    // Keeps the latest listener alone, so that is the one a return to the app reaches.
    mockAppState = listener;
    return () => {};
  },
}));
jest.mock('@/device/fonts', () => ({ useAppFonts: () => true }));
jest.mock('@/device/reachability', () => ({ onReachabilityChange: () => () => {} }));
jest.mock('@/framework/document/getData', () => ({ getData: () => mockGetDocument() }));
jest.mock('@/content/sharedComponents', () => ({ sharedComponents: {} }));
jest.mock('./reconcileCart', () => ({ reconcileCart: () => {} }));
jest.mock('./watchSession', () => ({ watchSession: () => () => {} }));
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);
// Code reads the configuration from the store, documents from the machine.
jest.mock('@/framework/app/Engine', () => ({
  Engine() {
    // Required while drawing and not at the top, so that the probe reads the modules of the
    // present run and not those of one before it.
    const { useStateMachines } = jest.requireActual('@/framework/machines/useStateMachines');
    const { useCmsConfigStore } = jest.requireActual('@/framework/document/useCmsConfigStore');
    mockScreen.machine = useStateMachines().read('cmsManager').context;
    mockScreen.store = useCmsConfigStore((store: any) => store.context);
    return null;
  },
}));

/** What the platform answers: a document with this configuration, or nothing newer. */
const answer = (context?: JsonRecord, states: object = { default: {} }) =>
  mockGetDocument.mockResolvedValue({
    machine: context && {
      cmsManager: { config: { id: 'cmsManager', initial: 'default', context, states } },
    },
  });

let close = () => {};
beforeEach(() => {
  mockDevice.clear();
  jest.spyOn(console, 'log').mockImplementation();
});
afterEach(() => close());

/** Starts the app in a run of its own, as after it was closed, and waits for its first screen. */
async function start() {
  // The old run is unmounted before its modules are dropped. The reset then gives every store a
  // fresh beginning, while the device's map, held by the test itself, lives on as real storage
  // would.
  close();
  jest.resetModules();
  // Otherwise the wait below would be content with what the run before had left.
  delete mockScreen.machine;
  const { render, waitFor } = jest.requireActual('@testing-library/react-native/pure');
  const { Main } = jest.requireActual('./Main');
  close = render(<Main />).unmount;
  await waitFor(() => expect(mockScreen.machine).toBeDefined());
}

/** Brings the app back after an absence so long that it asks the platform again. */
async function comeBack() {
  const { act } = jest.requireActual('@testing-library/react-native/pure');
  await act(async () => {
    mockAppState('background');
    // The argument is worked out while the spy still passes the real time through. The next reader
    // of the clock gets a time 121 seconds ahead, once; after that it is right again.
    jest.spyOn(Date, 'now').mockReturnValueOnce(Date.now() + 121_000);
    mockAppState('active');
  });
}

const shown = (content: object) => ({ machine: content, store: content });

test('the configuration of a document stays in use until another one brings a newer one', async () => {
  answer();
  await start();
  expect(mockScreen).toEqual(shown(shippedContent));

  answer({ season: 'spring' });
  await start();
  expect(mockScreen).toEqual(shown({ season: 'spring' }));

  answer();
  await start();
  // Nothing newer came, so this is read from the snapshot that the adopted document left on the
  // device.
  expect(mockScreen).toEqual(shown({ season: 'spring' }));

  answer({ season: 'summer' });
  await comeBack();
  expect(mockScreen).toEqual(shown({ season: 'summer' }));

  answer();
  await comeBack();
  expect(mockScreen).toEqual(shown({ season: 'summer' }));
  await start();
  expect(mockScreen).toEqual(shown({ season: 'summer' }));
});

test('an updated app prefers its own configuration to what versions before it had shipped', async () => {
  const leave = (context: object) =>
    mockDevice.set('cmsManager-xstate', JSON.stringify([{ value: 'default', context }]));
  answer();
  // The order matters. The empty configuration counts as shipped and sets the mark for that on the
  // device. The second pass finds the mark still there, so the stored winter is passed over;
  // without the mark it would count as a document's and be kept.
  for (const earlier of [{}, { season: 'winter' }]) {
    leave(earlier);
    await start();
    expect(mockScreen).toEqual(shown(shippedContent));
  }
});

test('of a malformed document its sound sections count, also when an earlier version had stored it', async () => {
  const malformed = { season: 'spring', customFlags: null };
  const sound = { season: 'spring', customFlags: shippedContent.customFlags };
  // The two states send the machine to each other without end, so it can't run. The document's
  // configuration has to be adopted all the same, on the shipped states.
  answer(malformed, { default: { always: 'other' }, other: { always: 'default' } });
  await start();
  expect(mockScreen).toEqual(shown(sound));

  // Written past the app, to check that restoring mends a stored configuration just as adopting
  // does.
  mockDevice.set('cmsManager-xstate', JSON.stringify([{ value: 'default', context: malformed }]));
  answer();
  await start();
  expect(mockScreen).toEqual(shown(sound));
});
