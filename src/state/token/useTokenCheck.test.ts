/*
 * Checks when useTokenCheck asks for a validation: on mount, and again when the app becomes
 * active, but not when it goes to the background. The app's state listener is mocked, so the test
 * calls it by hand.
 */
import { act, renderHook } from '@testing-library/react-native';

import { onAppStateChange } from '@/device/appState';

import { useTokenCheck } from './useTokenCheck';

const mockValidate = jest.fn(async () => undefined);
// A plain effect stands in for focus: mounting counts as coming to the front, and no navigator is
// needed.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useFocusEffect: jest.requireActual('react').useEffect,
}));
jest.mock('@/device/appState', () => ({ onAppStateChange: jest.fn() }));
jest.mock('@/framework/commerce/useCommons', () => ({
  useCommons: () => ({ StateMachine: { getData: () => ({ value: 'authorized' }) } }),
}));
// The same function comes back at each render; a new one would restart the effect and add a check.
jest.mock('./useTokenManagement', () => ({
  useTokenManagement: () => ({ validateOAuthToken: mockValidate }),
}));

it('checks a screen that was left open once the app comes back to the front', () => {
  const stop = jest.fn();
  jest.mocked(onAppStateChange).mockReturnValue(stop);
  const { unmount } = renderHook(useTokenCheck);
  expect(mockValidate).toHaveBeenCalledTimes(1);
  const [hear] = jest.mocked(onAppStateChange).mock.calls[0]!;
  act(() => hear('background'));
  expect(mockValidate).toHaveBeenCalledTimes(1);
  act(() => hear('active'));
  expect(mockValidate).toHaveBeenCalledTimes(2);
  // Leaving runs the cleanup that onAppStateChange returned, or the listener would outlive its
  // screen.
  unmount();
  expect(stop).toHaveBeenCalled();
});
