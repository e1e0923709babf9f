/*
 * Drives both measuring functions with a clock that moves only when the work says so, and a trace
 * that writes each of its calls into one list. The real `startTrace` and `stopTrace` run in
 * between, so the list shows the whole order from the first attribute to the stop. Reports are
 * caught at the mocked `reportError` and compared apart from it.
 */
import { newTrace, preciseNow } from '@/device/performance';

import { reportError } from './reportError';
import { traceApiCall } from './traceApiCall';
import { traceScreenMount } from './traceScreenMount';

jest.mock('./reportError', () => ({ reportError: jest.fn(async () => {}) }));
jest.mock('@/device/performance', () => ({ newTrace: jest.fn(), preciseNow: jest.fn() }));
// Can stay empty: the connection is looked up only when its getter is read, and neither function
// reads it.
jest.mock('@/device/reachability', () => ({}));
jest.mock('@/device/appState', () => ({ currentAppState: () => 'active' }));
jest.mock('@/device/deviceInfo', () => ({
  deviceInfo: { model: 'Moto', appVersion: '3.4.0', systemName: 'android', systemVersion: '14' },
}));

let now: number;
let written: unknown[];
/**
 * Keeps the arguments as a list, so a metric becomes `['api_calls', 1]` and a stop becomes
 * `['stop']`.
 */
const write = (...entry: unknown[]) => written.push(entry);
const trace = {
  putAttribute: write,
  putMetric: write,
  incrementMetric: write,
  start: async () => write('start'),
  stop: jest.fn(async () => write('stop')),
};

beforeEach(() => {
  now = 1000;
  written = [];
  // Clears the recorded calls but keeps implementations, so `trace.stop` still writes.
  jest.clearAllMocks();
  jest.mocked(preciseNow).mockImplementation(() => now);
  jest.mocked(newTrace).mockReturnValue(trace as never);
});

/** Work that takes so long and then gives or throws what is given. */
const work = (took: number, outcome: unknown) => async () => {
  // Moves the clock instead of waiting: from 1000 to 6000.5 for a `took` of 5000.5, which is then
  // the exact elapsed time.
  now += took;
  // Everything but this one text is thrown, even undefined.
  if (outcome === 'products') return outcome;
  throw outcome;
};

const reports = () =>
  jest
    .mocked(reportError)
    .mock.calls.map(([{ segment, tipo, mensaje, attributes }]) => [
      `${segment} ${tipo} ${mensaje}`,
      attributes?.description,
      attributes?.duration_ms,
    ]);

/**
 * In the order in which `startTrace` writes them; the attributes come before the start.
 */
const started = [
  ['app_state', 'active'],
  ['system_version', '14'],
  ['platform', 'android'],
  ['start'],
];

const failed = 'API_ERRORS API_CALL_FAILURE Falla en llamada API: List_get';
const slow = [
  'API_ERRORS SLOW_API_CALL Llamada API lenta: List_get',
  'Llamada al servicio List_get tomó 5000.5 ms',
  '5000.5',
];

// Each row gives the time taken, the outcome, the metrics raised by 1 and the expected reports.
// The threshold is 4000, so the first row stands right on the limit and still counts as in time.
test.each([
  ['in time', 4000, 'products', ['api_calls'], []],
  ['slow', 5000.5, 'products', ['api_calls', 'slow_api'], [slow]],
  [
    'failed',
    1,
    new Error('roto'),
    ['api_failures'],
    [[failed, 'Error en servicio List_get: roto', undefined]],
  ],
  [
    'failed late, without a message',
    5000.5,
    undefined,
    ['api_failures', 'slow_api'],
    [[failed, 'Error en servicio List_get: Unknown', undefined], slow],
  ],
])('a call that was %s', async (_, took, outcome, counted, reported) => {
  const call = traceApiCall('List_get', work(took, outcome), 4000, 'LOW', undefined, 'u1', 'List');
  // The caller must get the same error object, or the same undefined, that the work threw.
  if (outcome === 'products') await expect(call).resolves.toBe(outcome);
  else await expect(call).rejects.toBe(outcome);

  expect(newTrace).toHaveBeenCalledWith('List_get_traceApiCall');
  // The stop is already in the list although nobody awaits `stopTrace`: it runs up to
  // `trace.stop()` at once, and the mock writes before it gives its promise.
  expect(written).toEqual([
    ...started,
    ['response_time_ms', took],
    ...counted.map((name) => [name, 1]),
    ['stop'],
  ]);
  expect(reports()).toEqual(reported);
});

// The three numbers are `slow_mount`, `mount_failures` and `mount_count`, in the order of writing.
test.each([
  ['in time', 100, 'products', [0, 0, 1], []],
  [
    'slow',
    4500,
    'products',
    [1, 0, 1],
    [
      [
        'SCREEN_ERRORS SLOW_SCREEN_MOUNT Montaje de pantalla lento: List',
        'Montaje de pantalla lentoList tomó 4500 ms',
        '4500',
      ],
    ],
  ],
  [
    'failed',
    100,
    new Error('roto'),
    [0, 1, 0],
    [
      [
        'UI_COMPONENT_ERRORS SCREEN_MOUNT_FAILURE Falla en montaje de pantalla: List',
        'Error montando pantalla List: roto',
        undefined,
      ],
    ],
  ],
])('a screen that was %s', async (_, took, outcome, [late, failures, mounts], reported) => {
  // The await also passes in the failed row, which shows that the error goes no further.
  await traceScreenMount('List', work(took, outcome), 4000, 'LOW', undefined, undefined, 'List');
  expect(written).toEqual([
    ...started,
    ['mount_time_ms', took],
    ['slow_mount', late],
    ['mount_failures', failures],
    ['mount_count', mounts],
    ['stop'],
  ]);
  expect(reports()).toEqual(reported);
});

test('work is done without a trace when there can be none, or when it fails at its end', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
  const refusal = new Error('refused');
  const call = () => traceApiCall('a', work(1, 'products'), 4000, 'LOW', '', '', '');

  // Throws for one call only; the next one gets the trace from `beforeEach` again and so comes as
  // far as its stop.
  jest.mocked(newTrace).mockImplementationOnce(() => {
    throw refusal;
  });
  await expect(call()).resolves.toBe('products');
  expect(warn).toHaveBeenLastCalledWith('[perf] Failed to start trace', refusal);

  trace.stop.mockRejectedValueOnce(refusal);
  await expect(call()).resolves.toBe('products');
  expect(warn).toHaveBeenLastCalledWith('[perf] Failed to stop trace', refusal);
});
