/*
 * Runs a fresh `NetworkQueue` for each test on fake time that starts at 0, so the log shows when
 * each attempt began and in which order.
 */
import { clock } from '@/device/clock';

import { NetworkQueue } from './networkQueue';

let queue: NetworkQueue;
let log: string[];
beforeEach(() => {
  jest.useFakeTimers({ now: 0 });
  queue = new NetworkQueue(clock);
  log = [];
});
afterEach(() => jest.useRealTimers());

/** Work that takes 100 ms and fails so many times. */
const work =
  (name: string, failures = 0) =>
  async () => {
    log.push(`${Date.now()} ${name}`);
    await new Promise((resolve) => setTimeout(resolve, 100));
    // The count lives in the closure and so goes down from one attempt to the next.
    if (failures-- > 0) throw new Error(`${name} failed`);
    return name;
  };

test('jobs run one at a time; one that fails waits, and comes after those that joined meanwhile', async () => {
  const results = Promise.allSettled([
    queue.enqueue(work('a', 2)),
    queue.enqueue(work('b', 3)),
    queue.enqueue(work('c')),
  ]);
  await jest.runAllTimersAsync();
  // After its first failure a job holds the queue for 500 ms, after its second for 1000: "a" fails
  // at 100, so "b" starts at 600; "a" fails again at 1400, so "b" starts at 2400. The third
  // failure of "b" rejects without a pause.
  expect(log).toEqual(['0 a', '600 b', '1200 c', '1300 a', '2400 b', '3500 a', '3600 b']);
  expect(await results).toEqual([
    { status: 'fulfilled', value: 'a' },
    { status: 'rejected', reason: new Error('b failed') },
    { status: 'fulfilled', value: 'c' },
  ]);
});

test('what is cancelled never runs, and its caller hears of it', async () => {
  const running = queue.enqueue(work('a'));
  const waiting = queue.enqueue(work('b'));
  queue.cancelAll();
  await expect(waiting).rejects.toThrow('aborted');
  await jest.runAllTimersAsync();
  expect(await running).toBe('a');
  expect(log).toEqual(['0 a']);
});
