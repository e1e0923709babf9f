import type { AppStateName } from '@/device/appState';

const document = { content: { 'store.home': { children: [] } }, machine: { cmsManager: {} } };

const mockGetData = jest.fn();
const mockListeners: ((state: AppStateName) => void)[] = [];
jest.mock('./getData', () => ({ getData: mockGetData }));
jest.mock('@/device/appState', () => ({
  currentAppState: () => 'active',
  onAppStateChange(listener: (state: AppStateName) => void) {
    mockListeners.push(listener);
    return () => void mockListeners.splice(mockListeners.indexOf(listener), 1);
  },
}));

const setDocument = jest.fn();
const setLoading = jest.fn();
const log = jest.spyOn(console, 'error').mockImplementation();
/** Its listener lives as long as the app does, so each test is a run of its own. */
let RefreshBackground: typeof import('./RefreshBackground').RefreshBackground;

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  mockListeners.length = 0;
  mockGetData.mockReset().mockResolvedValue(document);
  jest.isolateModules(() => {
    ({ RefreshBackground } = jest.requireActual('./RefreshBackground'));
  });
});

const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);
const turn = (state: AppStateName) => mockListeners.forEach((listener) => listener(state));

test('the loading ends once the app has made use of the document', async () => {
  let isUsed = false;
  setDocument.mockImplementationOnce(async () => void (isUsed = true));
  setLoading.mockImplementationOnce(() => expect(isUsed).toBe(true));
  await RefreshBackground(setDocument, setLoading);
  expect(setDocument).toHaveBeenCalledWith(document);
  expect(setLoading.mock.calls).toEqual([[false]]);
});

test('a load tries four times, 1, 2 and 4 seconds apart, and ends the loading all the same', async () => {
  const failure = new Error('down');
  mockGetData.mockRejectedValue(failure);
  const attempts = () => mockGetData.mock.calls.length;
  const outcome = RefreshBackground(setDocument, setLoading).catch((error) => error);

  for (const [wait, count] of [
    [999, 1],
    [1, 2],
    [1999, 2],
    [1, 3],
    [3999, 3],
  ] as const) {
    await pass(wait);
    expect(attempts()).toBe(count);
  }
  expect(setLoading).not.toHaveBeenCalled();
  await pass(1);
  expect(await outcome).toBe(failure);
  expect(attempts()).toBe(4);
  expect(setLoading.mock.calls).toEqual([[false]]);
  expect(log).toHaveBeenCalledWith('Attempt 4 failed to retrieve block data', failure);
  expect(log).toHaveBeenLastCalledWith('All retry attempts failed.');
  expect(mockListeners).toHaveLength(0);
});

test('a load without an answer ends the loading after 8 seconds, and goes on', async () => {
  let answer = (_: object) => {};
  mockGetData.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  RefreshBackground(setDocument, setLoading);
  await pass(7999);
  expect(setLoading).not.toHaveBeenCalled();
  await pass(1);
  expect(setLoading.mock.calls).toEqual([[false]]);
  answer(document);
  await pass(0);
  expect(setDocument).toHaveBeenCalledWith(document);
});

test('coming back refreshes after more than 120 seconds, once however often the app was drawn', async () => {
  const before = jest.fn();
  for (const receive of [before, before, setDocument]) await RefreshBackground(receive, setLoading);
  mockGetData.mockClear();

  const comeBackAfter = async (ms: number) => {
    turn('inactive');
    await pass(60_000);
    turn('background');
    await pass(ms);
    turn('active');
    await pass(0);
    return mockGetData.mock.calls.length;
  };
  expect(await comeBackAfter(120_000)).toBe(0);
  expect(await comeBackAfter(120_001)).toBe(1);
  expect(await comeBackAfter(1000)).toBe(1);
  expect([before, setDocument].map(({ mock }) => mock.calls.length)).toEqual([2, 2]);
});

test('a failed refresh leaves the document in use, and the next return tries again', async () => {
  await RefreshBackground(setDocument, setLoading);
  mockGetData.mockRejectedValue(new Error('down'));
  for (const loads of [1, 2]) {
    turn('background');
    await pass(121_000);
    turn('active');
    await pass(7000);
    expect(mockGetData).toHaveBeenCalledTimes(1 + 4 * loads);
  }
  expect(setDocument).toHaveBeenCalledTimes(1);
});

test.each<[string, unknown, object]>([
  ['content that is no record', { ...document, content: [] }, { machine: document.machine }],
  ['content that is null', { ...document, content: null }, { machine: document.machine }],
  ['an answer that is no record', 'Service unavailable', {}],
])('%s is refused, and the rest is used', async (_, answer, used) => {
  mockGetData.mockResolvedValue(answer);
  await RefreshBackground(setDocument, setLoading);
  expect(setDocument.mock.lastCall[0]).toEqual(used);
});

test('a malformed block is refused alone', async () => {
  const content = {
    ...document.content,
    'store.cart': 'hello',
    'store.lists': {},
    'store.splash': { importContext: 'useSearch', children: [] },
  };
  mockGetData.mockResolvedValue({ ...document, content });
  await RefreshBackground(setDocument, setLoading);
  expect(setDocument.mock.lastCall[0].content).toEqual(document.content);
});
