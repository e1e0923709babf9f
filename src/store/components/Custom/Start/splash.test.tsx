import { act, render } from '@testing-library/react-native';

import { stateMachines } from '@/framework/machines/stateMachines';
import { drawAhead } from '@/framework/navigation/linkTo';

import { splash as Splash } from './splash';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useFocusEffect: jest.requireActual('react').useEffect,
}));
jest.mock('@/device/platform', () => ({ systemName: 'android' }));
const mockTakeAway = jest.fn();
jest.mock('@/framework/navigation/linkTo', () => ({ drawAhead: jest.fn(() => mockTakeAway) }));
const mockMachine = { value: '' };
const mockCommons = {
  StateMachine: { getData: () => mockMachine },
  Navigation: { linkTo: jest.fn() },
};
jest.mock('@/framework/commerce/useCommons', () => ({ useCommons: () => mockCommons }));
const appSettings = { salesChannel: '5', whiteLabels: ['4'], productsLimit: 40 };
const mockHooks = { useAppSettings: async () => ({ useAppSettings: { appSettings } }) };
jest.mock('@/framework/screens/ExtensionProvider', () => ({
  useExtension: () => ({ hooks: mockHooks }),
}));
const mockValidate = jest.fn(async () => {});
jest.mock('@/state/token/useTokenManagement', () => ({
  useTokenManagement: () => ({ validateOAuthToken: mockValidate }),
}));

const { linkTo } = mockCommons.Navigation;
const send = jest.spyOn(stateMachines, 'send');

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  setSystem('android');
});
const setSystem = (systemName: string) =>
  Object.assign(jest.requireMock('@/device/platform'), { systemName });

test.each([
  ['authorized', '/home', 1],
  ['unauthorized', '/walkthrough', 0],
])('while %s it leads to %s', async (value, path, checks) => {
  mockMachine.value = value;
  render(<Splash />);
  await act(() => jest.advanceTimersByTimeAsync(99));
  expect(linkTo).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTimeAsync(1));
  expect(linkTo.mock.calls).toEqual([[path, { replace: true }]]);
  expect(mockValidate).toHaveBeenCalledTimes(checks);
  expect(send.mock.calls).toEqual([['settingsStore', 'ADD_SETTINGS', { appSettings }]]);
  expect(drawAhead).not.toHaveBeenCalled();
});

test.each([
  ['authorized', '/home', [['/home']]],
  ['unauthorized', '/walkthrough', []],
])('an iPhone has time to draw the home of who is %s', async (value, path, drawn) => {
  setSystem('ios');
  mockMachine.value = value;
  const { unmount } = render(<Splash />);
  await act(() => jest.advanceTimersByTimeAsync(2499));
  expect(jest.mocked(drawAhead).mock.calls).toEqual(drawn);
  expect([linkTo, mockTakeAway].map(({ mock }) => mock.calls.length)).toEqual([0, 0]);
  await act(() => jest.advanceTimersByTimeAsync(1));
  expect(linkTo.mock.calls).toEqual([[path, { replace: true }]]);
  unmount();
  expect(mockTakeAway).toHaveBeenCalledTimes(drawn.length);
});

test('who has left it earlier, by a link, stays where they are', async () => {
  render(<Splash />).unmount();
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(linkTo).not.toHaveBeenCalled();
});
