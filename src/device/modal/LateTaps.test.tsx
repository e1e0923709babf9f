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
  covers.push(cover.toJSON() !== null);
  expect(onOver).toHaveBeenCalledTimes(covers[1] ? 0 : 1);
  cover.unmount();
  return covers;
}

test('takes the second of two quick taps, and no press of who has waited for what they see', () => {
  expect(coversFor(50, 400, true)).toEqual([true, true]);
  expect(coversFor(50, 450, true)).toEqual([true, false]);
  expect(coversFor(1500, 250, true)).toEqual([true, false]);
});

test('who taps again since nothing seems to happen presses nothing that has come just then', () => {
  expect(coversFor(700, 200, true)).toEqual([true, true]);
});

test('what comes by itself may come under a finger, however long ago the last tap was', () => {
  expect(coversFor(1500, 250)).toEqual([true, true]);
  expect(coversFor(1500, 300)).toEqual([true, false]);
});
