/*
 * Tests how often userServiceFetch asks a service: a refusal is asked again, up to three times in
 * all, while any other reply is taken at once. The sign-in step is replaced by one that passes the
 * request straight through, so the repeats counted here come from askUpTo alone.
 */
import { answered, nothing, refusal, type Reply } from '@/framework/requests/Reply';

import { askChain } from '../session/askChain';
import { userServiceFetch } from './userServiceFetch';

jest.mock('../session/askChain', () => ({ askChain: jest.fn() }));
jest.mock('./askAsCustomer', () => ({
  askAsCustomer: (_hooks: unknown, request: () => unknown) => request(),
}));
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const points = answered({ puntos: 5 });
const no = refusal('GenericError');

test.each<[string, Reply<unknown>[], number, Reply<unknown>]>([
  ['in trouble is asked again', [no, no, points], 1, points],
  ['and three times in all', [no, no, no], 1, no],
  ['that gives no answer is asked once', [nothing], 1, nothing],
])('a service %s', async (_, replies, seconds, expected) => {
  const ahead = [...replies];
  jest.mocked(askChain).mockImplementation(async () => {
    // Each request takes its seconds on the faked clock.
    jest.advanceTimersByTime(seconds * 1000);
    return ahead.shift()!;
  });
  expect(await userServiceFetch({}, 'points')).toBe(expected);
  // No reply may be left over, which proves the number of requests: one too few leaves some, one
  // too many returns undefined above.
  expect(ahead).toEqual([]);
});
