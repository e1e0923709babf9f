import { act, render, screen, waitFor } from '@testing-library/react-native';
import { createContext, use } from 'react';

import { onAppStateChange } from '@/device/appState';
import { initialMessage, type PushMessage } from '@/device/pushMessages';

import { enqueueEvent } from './pendingUrls';
import { useDeepLinkHandler } from './useDeepLinkHandler';

const Focus = createContext(true);
const mockHooks = { useFocus: () => use(Focus) };
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockHooks.useFocus() }));
const mockLinkTo = jest.fn();
jest.mock('../navigation/useLinkTo', () => ({ useLinkTo: () => mockLinkTo }));
jest.mock('@/device/appState', () => ({ onAppStateChange: jest.fn() }));
jest.mock('@/device/pushMessages', () => ({ initialMessage: jest.fn(async () => null) }));

const routed = jest.fn();
function Screen({ name }: { name: string }) {
  useDeepLinkHandler({
    getRouteFirebaseDeepLink: async ({ data }: PushMessage) => routed(name, data?.slug),
  });
  return null;
}

/** A home, with a product above it or not. */
const app = (isHomeInFront: boolean) => (
  <>
    <Focus value={isHomeInFront}>
      <Screen name="home" />
    </Focus>
    {!isHomeInFront && <Screen name="product" />}
  </>
);
const tap = (slug: string) => jest.mocked(initialMessage).mockResolvedValueOnce({ data: { slug } });

test('the screen in front opens what links and tapped messages name, each once', async () => {
  const link = 'movil.norvanta.domicilios://?slug=';
  enqueueEvent(`${link}panela`);
  tap('arepas');
  render(app(false));
  await waitFor(() => expect(routed.mock.calls).toEqual([['product', 'arepas']]));

  tap('queso');
  await act(async () => jest.mocked(onAppStateChange).mock.lastCall![0]('active'));
  expect(routed).toHaveBeenLastCalledWith('product', 'queso');
  act(() => ['ron', 'cafe'].forEach((slug) => enqueueEvent(link + slug)));

  screen.rerender(app(true));
  await act(async () => {});
  expect(routed).toHaveBeenCalledTimes(2);
  expect(mockLinkTo.mock.calls).toEqual(
    ['panela', 'ron', 'cafe'].map((slug) => [`/product/${slug}/p`]),
  );
});
