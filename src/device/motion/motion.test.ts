import { AccessibilityInfo } from 'react-native';

import { prefersLessMotion } from '.';

test('less motion is wished for as long as the setting or a screen reader is on', () => {
  const { calls } = jest.mocked(AccessibilityInfo.addEventListener).mock;
  const tell = (event: string, isOn: boolean) => {
    for (const [name, listener] of calls) if (name === event) listener(isOn as never);
    return prefersLessMotion();
  };
  expect(prefersLessMotion()).toBe(false);
  expect(tell('screenReaderChanged', true)).toBe(true);
  expect(tell('reduceMotionChanged', true)).toBe(true);
  expect(tell('screenReaderChanged', false)).toBe(true);
  expect(tell('reduceMotionChanged', false)).toBe(false);
});
