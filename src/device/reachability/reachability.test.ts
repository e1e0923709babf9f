import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';

import { onConnectionReturn } from '.';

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
