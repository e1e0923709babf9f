import { act, renderHook, waitFor } from '@testing-library/react-native';
import { useState } from 'react';

import { launchUrl, onUrl } from '@/device/links';
import { initialMessage } from '@/device/pushMessages';

import { dequeueEvent } from './pendingUrls';
import { useDeepLinkHandler } from './useDeepLinkHandler';

const mockLinkTo = jest.fn();
jest.mock('../navigation/useLinkTo', () => ({ useLinkTo: () => mockLinkTo }));
jest.mock('@/device/links', () => ({ launchUrl: jest.fn(), onUrl: jest.fn(() => () => {}) }));
jest.mock('@/device/pushMessages', () => ({ initialMessage: jest.fn() }));

const app = 'movil.norvanta.domicilios://';
const getRouteFirebaseDeepLink = jest.fn(async () => {});

function useHost() {
  const [deepLinkParams, setDeepLink] = useState<string[]>([]);
  const [shouldRedirect, setShouldRedirect] = useState(true);
  const [shouldRedirectAlt, setShouldRedirectAlt] = useState(false);
  useDeepLinkHandler({
    deepLinkParams,
    setDeepLink,
    shouldRedirect,
    shouldRedirectAlt,
    setShouldRedirect,
    setShouldRedirectAlt,
    dequeueEvent,
    getRouteFirebaseDeepLink,
  });
}

test('the launch link opens once per run, however often the home is mounted; later links open each', async () => {
  jest.mocked(launchUrl).mockResolvedValue(`${app}product/panela/p`);
  const message = { data: { slug: 'x' } };
  jest.mocked(initialMessage).mockResolvedValueOnce(message).mockResolvedValue(null);

  const home = renderHook(useHost);
  await waitFor(() => expect(mockLinkTo).toHaveBeenCalledWith('/product/panela/p'));
  expect(getRouteFirebaseDeepLink).toHaveBeenCalledWith(message);
  home.unmount();

  const again = renderHook(useHost);
  await act(async () => {});
  expect(mockLinkTo).toHaveBeenCalledTimes(1);

  const arrive = jest.mocked(onUrl).mock.lastCall![0];
  act(() => arrive(`${app}plp-search/licores`));
  act(() => arrive(`${app}plp-search/lacteos`));
  expect(mockLinkTo.mock.calls.slice(1)).toEqual([
    ['/plp-search/licores'],
    ['/plp-search/lacteos'],
  ]);
  again.unmount();
});
