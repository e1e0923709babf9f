import { act, render } from '@testing-library/react-native';

import { touchWatcher } from '../touch';
import { LateTaps } from './LateTaps';

jest.unmock('./LateTaps');
jest.useFakeTimers();

/** Whether it takes presses, now and after so many milliseconds more. */
function coversFor(tappedBefore: number, more: number, followsTap?: boolean) {
  touchWatcher.onTouchStart!({} as never);
  jest.advanceTimersByTime(tappedBefore);
  const onOver = jest.fn();
  const cover = render(<LateTaps {...{ followsTap, onOver }} />);
  const covers = [cover.toJSON() !== null];
  act(() => void jest.advanceTimersByTime(more));
  expect(onOver).toHaveBeenCalledTimes(cover.toJSON() === null ? 1 : 0);
  return [...covers, cover.toJSON() !== null];
}

test('takes the second of two quick taps, and the first of who has waited for what they press', () => {
  expect(coversFor(50, 400, true)).toEqual([true, true]);
  expect(coversFor(50, 450, true)).toEqual([true, false]);
  expect(coversFor(1500, 0, true)).toEqual([false, false]);
});

test('what comes by itself may come under a finger, however long ago the last tap was', () => {
  expect(coversFor(1500, 250)).toEqual([true, true]);
  expect(coversFor(1500, 300)).toEqual([true, false]);
});
