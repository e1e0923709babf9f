import { act, renderHook } from '@testing-library/react-native';

import { useCountdown } from './useCountdown';

let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockIsFocused }));

jest.useFakeTimers();
const wait = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

test('counts where somebody looks, and is right at once when they come back', async () => {
  let draws = 0;
  const { result, rerender } = renderHook(() => {
    draws++;
    return useCountdown(900);
  });
  const look = async (isFocused: boolean) => {
    mockIsFocused = isFocused;
    rerender({});
    await wait(0);
  };
  await wait(10);
  expect(result.current[0]).toBe(890);

  await look(false);
  draws = 0;
  await wait(100);
  expect(draws).toBe(0);
  await look(true);
  expect(result.current[0]).toBe(790);

  act(() => result.current[1](3));
  await wait(2);
  expect(result.current[0]).toBe(1);
  await wait(1);
  draws = 0;
  await wait(10);
  expect([result.current[0], draws]).toEqual([0, 0]);
});

test('is over when the phone’s clock is turned back, and not an hour longer', async () => {
  const { result } = renderHook(() => useCountdown(60));
  await wait(12);
  jest.setSystemTime(Date.now() - 60 * 60_000);
  await wait(1);
  expect(result.current[0]).toBe(0);
});
