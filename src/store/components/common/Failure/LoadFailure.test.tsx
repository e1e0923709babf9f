import { render } from '@testing-library/react-native';

import { onReachabilityChange } from '@/device/reachability';

import { LoadFailure } from './LoadFailure';

jest.mock('@/device/reachability', () => ({ onReachabilityChange: jest.fn(() => () => {}) }));

test('what has failed is tried again once a lost connection is back', () => {
  const retry = jest.fn();
  render(<LoadFailure title="No pudimos cargar la lista" retry={retry} />);
  const [report] = jest.mocked(onReachabilityChange).mock.lastCall!;
  const tries = [true, false, true, true].map((connected) => {
    report(connected);
    return retry.mock.calls.length;
  });
  expect(tries).toEqual([0, 0, 1, 1]);
});
