import { act, render, waitFor } from '@testing-library/react-native';

import { initialMessage } from '@/device/pushMessages';
import { enqueueEvent } from '@/framework/links/pendingUrls';
import { startMachines } from '@/framework/machines/stateMachines';
import { machine } from '@/state/machines/machine';
import { machineActions } from '@/state/machines/machineActions';

import { Arrivals } from './Arrivals';

const mockLinkTo = jest.fn();
let mockRoute: string;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));
jest.mock('@/device/pushMessages', () => ({ initialMessage: jest.fn(async () => null) }));
jest.mock('@/framework/navigation/useLinkTo', () => ({ useLinkTo: () => mockLinkTo }));
jest.mock('@/framework/commerce/useCommons', () => ({
  useCommons: () => ({ Navigation: { linkTo: mockLinkTo, route: () => ({ name: mockRoute }) } }),
}));

test('the first screen behind the splash opens the link and the push message that brought the customer', async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  startMachines({ machine, machineActions });
  enqueueEvent('movil.norvanta.domicilios://?slug=panela');
  jest.mocked(initialMessage).mockResolvedValueOnce({ data: { store: '1', slug: 'arepas' } });

  mockRoute = 'splash';
  render(<Arrivals />).unmount();
  await act(async () => {});
  expect(initialMessage).not.toHaveBeenCalled();

  mockRoute = 'walkthrough';
  render(<Arrivals />);
  await waitFor(() =>
    expect(mockLinkTo.mock.calls).toEqual([['/product/panela/p'], ['/product/arepas/p']]),
  );
});
