/*
 * Runs the tracking hook against five mocked services, under fake timers. A test sets what the
 * services answer, lets seconds pass, and then looks at the hook's result and at the log of
 * requests. Answers, log, focus and renewal are shared by the whole module and set back before
 * each test, so a test may change them freely while its hook is running. The courier's status is
 * polled every 15 seconds, which is why most tests wait in steps of 15.
 */
import { act, renderHook } from '@testing-library/react-native';

import { settings } from '@/device/settings';
import { onLateReturn } from '@/framework/navigation/onLateReturn';
import { toastHost, useToastState } from '@/framework/toasts/toastHost';

import { awaitDecision } from '../orders/cancellations';
import { useOrderTracking } from './useOrderTracking';

/**
 * Jest lifts mock factories above the imports and lets them use outer variables only if their
 * names begin with "mock". It is read at each render, so a change takes effect only after a
 * `rerender`.
 */
let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => mockIsFocused,
}));
jest.mock('@/framework/navigation/onLateReturn', () => ({
  onLateReturn: jest.fn(() => () => {}),
}));
/** Renews a sign-in that has run out. */
let mockRenew: (() => void) | undefined;
jest.mock('../token/askAsCustomer', () => ({
  // Asks a second time only if a test has set `mockRenew` and the first reply was a refusal. A
  // lost answer isn't asked for again here.
  async askAsCustomer(_hooks: unknown, request: () => Promise<{ came: string }>) {
    const reply = await request();
    if (!mockRenew || reply.came !== 'refusal') return reply;
    mockRenew();
    return request();
  },
}));

/** What each service answers, or will; `undefined` for an answer that gets lost. */
let answers: Record<string, unknown>;
const asked: string[] = [];
const mockHooks = Object.fromEntries(
  [
    'useOrderDetail',
    'useOrderDetailNorvanta',
    'useCurrentOrderStatus',
    'useOrderStatuses',
    'useGetOrderMap',
  ].map((name) => [
    name,
    async () => {
      asked.push(name);
      // The answer is looked up when the request is made, so replacing `answers` changes the next
      // request and none before it. The `await` lets a test give a promise that stays open.
      return { [name]: await answers[name] };
    },
  ]),
);
jest.mock('@/framework/screens/ExtensionProvider', () => ({
  useExtension: () => ({ hooks: mockHooks }),
}));

/**
 * The start date is a real one, so the step counts as begun unless a test overrides it.
 */
const step = (name: string, checked = false) => ({ name, checked, start_date: '2026-03-02T10:00' });

jest.useFakeTimers();
/**
 * The async variant also lets promises settle between timers, so `wait(0)` is enough for the first
 * answers to arrive and be drawn.
 */
const wait = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
const count = () =>
  Object.fromEntries(
    Object.keys(mockHooks).map((name) => [name, asked.filter((one) => one === name).length]),
  );
const follow = async (hasRecord = false) => {
  const tracking = renderHook(() => useOrderTracking('1400-01', { hasRecord }));
  await wait(0);
  return tracking;
};

beforeEach(() => {
  mockIsFocused = true;
  // The log is emptied in place, because the mocked hooks hold on to this very array.
  mockRenew = undefined;
  asked.length = 0;
  answers = {
    useOrderDetail: { orderId: '1400-01', status: 'handling' },
    useOrderDetailNorvanta: { result: { statusId: 2, guia: null } },
    useCurrentOrderStatus: step('ALISTAMIENTO'),
    useOrderStatuses: [step('ALISTAMIENTO')],
    useGetOrderMap: { url: `${settings.NORVANTA_COURIER_HOST}/seguimiento/k/map` },
  };
});

test('ten minutes take one request every fifteen seconds, and none while nobody looks', async () => {
  const tracking = await follow(true);
  const once = { ...count(), useCurrentOrderStatus: 1 };
  expect(Object.values(once)).toEqual([1, 1, 1, 1, 1]);
  await wait(600);
  // One status at the start and 600 / 15 = 40 more make 41. With one request to each of the other
  // four services that is 45 in all.
  expect(count()).toEqual({ ...once, useCurrentOrderStatus: 41 });

  mockIsFocused = false;
  tracking.rerender({});
  await wait(600);
  expect(asked).toHaveLength(45);
  mockIsFocused = true;
  tracking.rerender({});
  // Coming back into sight asks for the status at once, without waiting for the next interval.
  expect(asked).toHaveLength(46);

  tracking.unmount();
  await wait(600);
  expect(asked).toHaveLength(46);
});

test('what else there is to know of an order is read again at each step', async () => {
  // A start without digits is how the courier names a step that hasn't begun, so the order still
  // counts as confirmed. When the real start arrives, the name stays the same but the state
  // differs, and that alone has the rest read again.
  answers.useCurrentOrderStatus = { ...step('ALISTAMIENTO'), start_date: '--/--/-- - --:--:--' };
  const { result } = await follow();
  expect(result.current).toMatchObject({ stage: { orderStatus: 'Confirmado' } });

  answers.useCurrentOrderStatus = step('ALISTAMIENTO');
  await wait(15);
  expect(result.current).toMatchObject({
    step: 'ALISTAMIENTO',
    stage: { orderStatus: 'En alistamiento' },
  });

  answers.useCurrentOrderStatus = step('ENTREGA');
  await wait(15);
  expect(result.current).toMatchObject({ step: 'DESPACHO', stage: { orderStatus: 'En camino' } });

  answers = {
    ...answers,
    useCurrentOrderStatus: step('ENTREGA', true),
    useOrderStatuses: [step('ALISTAMIENTO', true), step('ENTREGA', true)],
    useOrderDetail: { orderId: '1400-01', status: 'invoiced' },
  };
  await wait(15);
  expect(result.current).toMatchObject({ step: 'ENTREGA', stage: { orderStatus: 'Entregado' } });
  expect(result.current.order?.status).toBe('invoiced');
  expect(result.current.steps).toHaveLength(2);
  // The order is read once at first and once for each of three changes: the start, the new name,
  // and the tick. The first status is no change, because there was none to compare it with.
  expect(count()).toMatchObject({ useOrderDetail: 4, useCurrentOrderStatus: 4 });
});

test('who opens an order when their sign-in has run out sees what the chain knows of it, too', async () => {
  const known = answers;
  answers = Object.fromEntries(Object.keys(known).map((name) => [name, { errors: ['Unknown'] }]));
  mockRenew = () => (answers = known);
  const { result } = await follow(true);
  expect(result.current).toMatchObject({ order: { status: 'handling' }, record: { statusId: 2 } });
});

test('the sign-in isn’t looked after for an order that the courier refuses because others bring it', async () => {
  const refused = { errors: ['Not found'] };
  Object.assign(answers, {
    useCurrentOrderStatus: refused,
    useOrderStatuses: refused,
    useGetOrderMap: refused,
  });
  // Any refusal that went through `askAsCustomer` would call this. The order and its record are
  // answered, so a call could only come from the courier's refusals.
  mockRenew = jest.fn();
  await follow(true);
  await wait(600);
  expect(mockRenew).not.toHaveBeenCalled();
});

test('an order of which the courier knows nothing is read again for who comes back after a long time', async () => {
  answers.useCurrentOrderStatus = { errors: ['Not found'] };
  const { result } = await follow(true);
  answers.useOrderDetailNorvanta = { result: { statusId: 3, guia: '7001' } };
  await wait(15);
  // Two refusals in a row are the same state, so polling alone doesn't have the record read again.
  expect(result.current.record).toMatchObject({ statusId: 2 });
  // Calls the callback that was last handed to the mocked `onLateReturn`, as if the customer had
  // just come back.
  await act(async () => jest.mocked(onLateReturn).mock.lastCall![0]());
  expect(result.current.record).toMatchObject({ statusId: 3, guia: '7001' });
});

test('no room is kept for the map of an order that has none, at whichever step', async () => {
  answers.useGetOrderMap = { errors: ['Not found'] };
  const hadMap: boolean[] = [];
  renderHook(() => hadMap.push(useOrderTracking('1400-01', { hasRecord: false }).hasMap));
  await wait(0);
  expect([hadMap[0], hadMap.at(-1)]).toEqual([true, false]);
  hadMap.length = 0;
  answers.useCurrentOrderStatus = step('DESPACHO');
  await wait(15);
  // The new step has the map asked for again, but room is kept only until the very first answer,
  // so not one render may say true.
  expect(new Set(hadMap)).toEqual(new Set([false]));
});

test.each([
  ['are late', new Promise(() => {}), [true, true, false]],
  ['have come', [step('ALISTAMIENTO')], [false, false, false]],
  ['are refused', { errors: ['Not found'] }, [false, false, false]],
  ['get lost', undefined, [false, false, false]],
])(
  'who follows an order whose steps %s waits for them a second at most',
  async (_, steps, awaits) => {
    answers.useOrderStatuses = steps;
    const { result } = await follow();
    const seen = [result.current.awaitsSteps];
    // The second starts once the order is there. The samples are taken at 0, 0.9 and 1.0 seconds,
    // and steps that never come are given up at the last one.
    for (const seconds of [0.9, 0.1]) {
      await wait(seconds);
      seen.push(result.current.awaitsSteps);
    }
    expect(seen).toEqual(awaits);
  },
);

test('an order that has come is followed no longer once its last steps are known', async () => {
  const { result } = await follow();
  answers = {
    ...answers,
    useCurrentOrderStatus: step('ENTREGA', true),
    useOrderStatuses: undefined,
  };
  await wait(15);
  expect(result.current.step).toBe('ENTREGA');

  // The step is final, so the status is polled no longer. The steps still arrive because an answer
  // that was lost is asked for again.
  answers.useOrderStatuses = [step('ALISTAMIENTO', true), step('ENTREGA', true)];
  await wait(15);
  expect(result.current.steps).toHaveLength(2);
  asked.length = 0;
  await wait(600);
  expect(asked).toEqual([]);
});

test('an order that was cancelled meanwhile is followed no longer', async () => {
  const { result } = await follow(true);
  answers = {
    // The chain's record may not know of it yet.
    ...answers,
    useOrderDetail: { orderId: '1400-01', status: 'canceled' },
    useCurrentOrderStatus: { errors: ['El pedido fue cancelado'] },
  };
  await wait(15);
  // The courier's refusal replaces a known status, which has the order read again and found
  // cancelled. The 6 comes from that state, since the record still says 2.
  expect(result.current).toMatchObject({
    isCancelled: true,
    statusId: 6,
    stage: { orderStatus: 'Cancelado' },
  });
  asked.length = 0;
  await wait(600);
  expect(asked).toEqual([]);
});

const refused = 'La tienda no alcanzó a cancelar tu pedido: sigue en pie.';
test.each([
  ['payment-approved', refused],
  ['canceled', 'Pedido Cancelado: #1400-01'],
])(
  'an order that is to be cancelled is followed until it is %s, which is told',
  async (status, text) => {
    const said = () => {
      const { shown } = useToastState.getState();
      return shown?.text1 ?? shown?.text2;
    };
    // Notes the cancellation before the hook is mounted, so the platform's "handling" is shown as
    // requested from the first answer on.
    awaitDecision('1400-01');
    const { result } = await follow();
    expect(result.current.order?.status).toBe('cancellation-requested');
    answers.useOrderDetail = { orderId: '1400-01', status: 'waiting-for-seller-decision' };
    await wait(15);
    // This state is no decision yet, so nothing changes and no toast appears.
    expect([result.current.order?.status, said()]).toEqual(['cancellation-requested', undefined]);

    answers.useOrderDetail = { orderId: '1400-01', status };
    await wait(15);
    expect([result.current.order?.status, said()]).toEqual([status, text]);
    // The toast store outlives the test, and a toast left in it would be seen by the next row.
    toastHost.hide();
  },
);

test('lost answers change nothing that is known, and what is missing is asked for again', async () => {
  const told = answers;
  answers = { useOrderDetail: told.useOrderDetail };
  const { result } = await follow();
  // Without a courier's status, the step is the platform's "handling" in words.
  expect(result.current).toMatchObject({ order: { status: 'handling' }, step: 'En proceso' });
  expect(result.current.hasMap).toBe(false);

  answers = told;
  await wait(15);
  expect(result.current).toMatchObject({ hasMap: true, step: 'ALISTAMIENTO' });
  answers = {};
  // Four polls get lost in this time, and each leaves the last status standing.
  await wait(60);
  expect(result.current).toMatchObject({ hasMap: true, step: 'ALISTAMIENTO' });
});

test.each([
  [{ errors: ['Not found'] }, 'refusal'],
  [undefined, 'nothing'],
])('when the platform answers %j there is no order but a %s', async (answer, failure) => {
  answers.useOrderDetail = answer;
  const { result } = await follow();
  expect(result.current).toMatchObject({ order: undefined, failure });
  answers.useOrderDetail = { orderId: '1400-01', status: 'handling' };
  // Raises the count that is part of the question's key, so the order is asked for afresh even
  // after a refusal.
  act(() => result.current.readAgain());
  await wait(0);
  expect(result.current.order?.status).toBe('handling');
});
