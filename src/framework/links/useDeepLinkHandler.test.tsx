import { act, renderHook, waitFor } from '@testing-library/react-native';

import { onUrl } from '@/device/links';
import { initialMessage } from '@/device/pushMessages';

import { enqueueEvent } from './pendingUrls';
import { useDeepLinkHandler } from './useDeepLinkHandler';

const mockLinkTo = jest.fn();
jest.mock('../navigation/useLinkTo', () => ({ useLinkTo: () => mockLinkTo }));
jest.mock('@/device/links', () => ({ onUrl: jest.fn(() => () => {}) }));
jest.mock('@/device/pushMessages', () => ({ initialMessage: jest.fn() }));

const app = 'movil.norvanta.domicilios://';
const getRouteFirebaseDeepLink = jest.fn(async () => {});

const useHost = () => useDeepLinkHandler({ getRouteFirebaseDeepLink });

test('each link opens once, however often the home is mounted, and so does a tapped message', async () => {
  enqueueEvent(`${app}?slug=panela`);
  const message = { data: { slug: 'x' } };
  jest.mocked(initialMessage).mockResolvedValueOnce(message).mockResolvedValue(null);

  const home = renderHook(useHost);
  await waitFor(() => expect(getRouteFirebaseDeepLink).toHaveBeenCalledWith(message));
  expect(mockLinkTo.mock.calls).toEqual([['/product/panela/p']]);
  home.unmount();

  renderHook(useHost);
  await act(async () => {});
  expect(mockLinkTo).toHaveBeenCalledTimes(1);

  const arrive = jest.mocked(onUrl).mock.lastCall![0];
  act(() => arrive(`${app}plp-search/licores`));
  act(() => arrive(`${app}plp-search/lacteos`));
  expect(mockLinkTo.mock.calls.slice(1)).toEqual([
    ['/plp-search/licores'],
    ['/plp-search/lacteos'],
  ]);
});
