import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';

import { onConnectionReturn, onReachabilityChange } from '.';

test('a connection returns only after it was lost', () => {
  const listener = jest.fn();
  onConnectionReturn(listener);
  const [report] = jest.mocked(NetInfo.addEventListener).mock.lastCall!;
  const returns = [true, false, true, true].map((isConnected) => {
    report({ isConnected } as NetInfoState);
    return listener.mock.calls.length;
  });
  expect(returns).toEqual([0, 0, 1, 1]);
});

test('a phone that has yet to look has lost no connection', () => {
  const listener = jest.fn();
  onReachabilityChange(listener);
  const [report] = jest.mocked(NetInfo.addEventListener).mock.lastCall!;
  report({ type: 'unknown', isConnected: false } as unknown as NetInfoState);
  report({ type: 'none', isConnected: false } as NetInfoState);
  expect(listener.mock.calls).toEqual([[false]]);
});
