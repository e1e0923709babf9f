import { act, renderHook } from '@testing-library/react-native';

import type { AppStateName } from '@/device/appState';

import { useOrder } from './useOrder';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));
jest.mock('../token/askAsCustomer', () => ({
  askAsCustomer: (_hooks: unknown, request: () => unknown) => request(),
}));
let mockState: AppStateName = 'active';
const mockListeners = new Set<(state: AppStateName) => void>();
jest.mock('@/device/appState', () => ({
  currentAppState: () => mockState,
  onAppStateChange(listener: () => void) {
    mockListeners.add(listener);
    return () => mockListeners.delete(listener);
  },
}));

/** What each service answers; `undefined` for an answer that gets lost. */
let answers: Record<string, unknown>;
const mockHooks = Object.fromEntries(
  ['useOrderDetail', 'useOrderDetailNorvanta'].map((name) => [
    name,
    async () => ({ [name]: answers[name] }),
  ]),
);
jest.mock('@/framework/screens/ExtensionProvider', () => ({
  useExtension: () => ({ hooks: mockHooks }),
}));

jest.useFakeTimers();
const wait = (minutes = 0) => act(() => jest.advanceTimersByTimeAsync(minutes * 60_000));
const enter = (state: AppStateName) =>
  act(async () => {
    mockState = state;
    for (const tell of [...mockListeners]) tell(state);
  });
async function open() {
  const { result } = renderHook(() => useOrder('1400-01'));
  await wait();
  return result;
}

beforeEach(() => {
  answers = {
    useOrderDetail: { orderId: '1400-01', status: 'invoiced' },
    useOrderDetailNorvanta: { result: { statusId: 3 } },
  };
});

test('an invoiced order is on its way until the chain says that it has come', async () => {
  const order = await open();
  expect(order.current.order?.isOpen).toBe(true);
  for (const [record, isOpen] of [
    [undefined, true],
    [{ result: { statusId: 4 } }, false],
    [undefined, false],
  ]) {
    answers.useOrderDetailNorvanta = record;
    await act(async () => order.current.readAgain());
    await wait();
    expect(order.current).toMatchObject({ came: 'answer', order: { isOpen } });
  }
});

test('who comes back after a long time sees what became of the order, and until then what was known', async () => {
  const order = await open();
  await enter('background');
  await wait(10);
  answers = {};
  await enter('active');
  // Nothing moves meanwhile: they haven't asked for another reading.
  expect(order.current).toMatchObject({ came: 'answer', order: { status: 'invoiced' } });
  await wait();
  expect(order.current).toMatchObject({ came: 'answer', order: { status: 'invoiced' } });

  answers.useOrderDetail = { orderId: '1400-01', status: 'canceled' };
  await wait(0.5);
  expect(order.current).toMatchObject({
    came: 'answer',
    order: { status: 'canceled', isOpen: false },
  });
});
