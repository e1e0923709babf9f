import { requestReview } from '@/device/review';
import { storage } from '@/device/storage';

import { handlerModalRating } from './handlerModalRating';

jest.mock('@/device/review', () => ({ requestReview: jest.fn(async () => {}) }));

const stored = async () => JSON.parse((await storage.getItem('reviewData')) ?? 'null');

/** Opens the home on a day, and tells whether the customer was asked. */
async function isAsked(date: string) {
  jest.useFakeTimers({ now: new Date(date), doNotFake: ['setImmediate', 'nextTick'] });
  jest.mocked(requestReview).mockClear();
  await handlerModalRating();
  jest.useRealTimers();
  return jest.mocked(requestReview).mock.calls.length > 0;
}

beforeEach(() => storage.removeItem('reviewData'));

test('a customer is asked three times a year at the most, with months between', async () => {
  const year = [
    ['2026-01-05T12:00:00Z', true],
    ['2026-05-05T11:59:00Z', false],
    ['2026-05-05T12:00:00Z', true],
    ['2026-09-02T12:00:00Z', true],
    ['2026-12-31T09:00:00Z', false],
    ['2027-01-02T12:00:00Z', true],
  ] as const;
  for (const [date, expected] of year)
    expect([date, await isAsked(date)]).toEqual([date, expected]);
  expect(await stored()).toEqual({
    count: 1,
    year: 2027,
    lastReviewDate: '2027-01-02T12:00:00.000Z',
  });
});

test('a phone that can’t ask is asked again with the next visit', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.mocked(requestReview).mockRejectedValueOnce(new Error('No prompt'));
  await isAsked('2026-01-05T12:00:00Z');
  expect(await stored()).toBeNull();
  expect(await isAsked('2026-01-05T13:00:00Z')).toBe(true);
});
