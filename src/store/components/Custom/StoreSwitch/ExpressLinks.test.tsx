import { act, render } from '@testing-library/react-native';

import { linkTo } from '@/framework/navigation/linkTo';
import type { AddressForm } from '@/state/machines/geoManager/definition';
import { useExpressLink } from '@/state/links/expressLinks';

import { ExpressLinks } from './ExpressLinks';

let mockIsFocused: boolean;
let mockAddress: Partial<AddressForm> | undefined;
const mockEnterStore = jest.fn();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => mockIsFocused,
}));
jest.mock('@/framework/navigation/linkTo', () => ({ linkTo: jest.fn() }));
jest.mock('@/state/address/chosenAddress', () => ({ chosenAddress: () => mockAddress }));
jest.mock('./useStoreSwitch', () => ({ useStoreSwitch: () => ({ enterStore: mockEnterStore }) }));

/** A customer whom a link has called, and who then goes to another screen or comes back. */
function followLink() {
  mockEnterStore.mockClear();
  mockIsFocused = true;
  const { rerender } = render(<ExpressLinks />);
  act(() => useExpressLink.setState({ path: '/vrumo' }));
  const [, arrive, onChoose] = mockEnterStore.mock.lastCall!;
  const turn = (isFocused: boolean) => {
    mockIsFocused = isFocused;
    rerender(<ExpressLinks />);
  };
  return { arrive, onChoose, turn };
}

test.each([
  ['stays where the link has called them', true, [['/vrumo', { replace: true }]]],
  ['has followed another link meanwhile', false, []],
])('who %s is taken to the express store: %s', (_, stays, opened) => {
  jest.mocked(linkTo).mockClear();
  const { arrive, turn } = followLink();
  turn(stays);
  arrive();
  expect(jest.mocked(linkTo).mock.calls).toEqual(opened);
});

test.each([
  ['has chosen an address for it', true, [true], 2],
  ['comes back without one', true, [false], 1],
  ['chooses one later, for something else', true, [false, true], 1],
  ['has ignored the notice', false, [true], 1],
])('the link of who %s', (_, hasTapped, choices, times) => {
  mockAddress = undefined;
  const { onChoose, turn } = followLink();
  if (hasTapped) onChoose();
  for (const chooses of choices) {
    turn(false);
    if (chooses) mockAddress = { geoCoordinates: '-75.5,6.2' };
    turn(true);
  }
  expect(mockEnterStore).toHaveBeenCalledTimes(times);
});
