import { act, renderHook } from '@testing-library/react-native';

import { getAmbrelClient } from './getAmbrelClient';
import { useIsMember } from './useIsMember';

let mockUser: { isAmbrel?: boolean };
jest.mock('./getAmbrelClient', () => ({ getAmbrelClient: jest.fn(async () => {}) }));
jest.mock('@/framework/screens/ExtensionProvider', () => ({ useExtension: () => ({}) }));
jest.mock('@/framework/navigation/useIsSignedIn', () => ({ useIsSignedIn: () => true }));
jest.mock('@/framework/commerce/useCommons', () => ({
  useCommons: () => ({ StateMachine: { getData: () => ({ context: { user: mockUser } }) } }),
}));
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

test('a customer of whom nobody could say whether they are a member is looked up again', async () => {
  jest.useFakeTimers();
  mockUser = {};
  const { rerender } = renderHook(useIsMember);
  await act(() => jest.advanceTimersByTimeAsync(15_000));
  expect(getAmbrelClient).toHaveBeenCalledTimes(2);

  mockUser = { isAmbrel: false };
  rerender({});
  jest.mocked(getAmbrelClient).mockClear();
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(getAmbrelClient).not.toHaveBeenCalled();
  jest.useRealTimers();
});
