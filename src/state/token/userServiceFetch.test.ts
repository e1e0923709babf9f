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
  ['that loses an answer is asked again', [nothing, no, points], 1, points],
  ['in trouble is asked three times', [no, no, no], 1, no],
  ['that is silent is asked once', [nothing], 15, nothing],
])('a service %s', async (_, replies, seconds, expected) => {
  const ahead = [...replies];
  jest.mocked(askChain).mockImplementation(async () => {
    jest.advanceTimersByTime(seconds * 1000);
    return ahead.shift()!;
  });
  expect(await userServiceFetch({}, 'points')).toBe(expected);
  expect(ahead).toEqual([]);
});
