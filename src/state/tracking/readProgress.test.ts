import { readProgress } from './readProgress';

jest.useFakeTimers();

test.each([
  ['that is there', { result: { statusId: 2 } }, 2],
  ['that gets lost', undefined, 29],
  ['that the chain doesn’t have', { errors: ['Not found'] }, 29],
])('a home asks for a record %s only now and then', async (orderId, record, times) => {
  const useOrderDetailNorvanta = jest.fn(async () => ({ useOrderDetailNorvanta: record }));
  // Ten minutes, in which it reads every few seconds how far the order is.
  for (let seconds = 0; seconds < 600; seconds += 3.5) {
    await readProgress({ useOrderDetailNorvanta }, orderId);
    jest.advanceTimersByTime(3500);
  }
  expect(useOrderDetailNorvanta).toHaveBeenCalledTimes(times);
});
