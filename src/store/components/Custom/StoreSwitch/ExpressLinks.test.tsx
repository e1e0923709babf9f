import { act, render } from '@testing-library/react-native';

import { linkTo } from '@/framework/navigation/linkTo';
import { useExpressLink } from '@/state/links/expressLinks';

import { ExpressLinks } from './ExpressLinks';

let mockIsFocused: boolean;
let mockArrive: () => void;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => mockIsFocused,
}));
jest.mock('@/framework/navigation/linkTo', () => ({ linkTo: jest.fn() }));
jest.mock('./useStoreSwitch', () => ({
  useStoreSwitch: () => ({
    enterStore: (_toExpress: boolean, open: () => void) => void (mockArrive = open),
  }),
}));

test.each([
  ['stays where the link has called them', true, [['/vrumo', { replace: true }]]],
  ['has followed another link meanwhile', false, []],
])('who %s is taken to the express store: %s', (_, stays, opened) => {
  jest.mocked(linkTo).mockClear();
  mockIsFocused = true;
  const { rerender } = render(<ExpressLinks />);
  act(() => useExpressLink.setState({ path: '/vrumo' }));
  mockIsFocused = stays;
  rerender(<ExpressLinks />);
  mockArrive();
  expect(jest.mocked(linkTo).mock.calls).toEqual(opened);
});
