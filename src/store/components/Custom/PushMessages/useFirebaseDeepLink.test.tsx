import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';

import { newTrace } from '@/device/performance';
import type { PushMessage } from '@/device/pushMessages';
import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';
import { ExtensionProvider } from '@/framework/screens/ExtensionProvider';
import { toastHost, useToastState } from '@/framework/toasts/toastHost';
import { useCartStore } from '@/state/cart/useCartStore';
import { isExpressActive } from '@/state/store/activeSalesChannel';
import { openExpress } from '@/state/store/testing/openExpress';

import { openApp, type TestedApp } from '../../../../../tests/content/hooks/openApp';
import { openShop } from '../../../../../tests/content/hooks/openShop';
import { useFirebaseDeepLink } from './useFirebaseDeepLink';

let mockApp: TestedApp;
jest.mock('@/framework/commerce/useCommons', () => ({
  useCommons: () => ({ Navigation: mockApp.Navigation }),
}));
jest.mock('@/device/performance', () => ({ newTrace: jest.fn() }));

const trace = {
  putAttribute: jest.fn(),
  start: jest.fn(async () => {}),
  stop: jest.fn(async () => {}),
};

const shop = openShop();

let route: (message: PushMessage) => Promise<void>;
function Host() {
  const { getRouteFirebaseDeepLink, cover } = useFirebaseDeepLink();
  useEffect(() => {
    route = getRouteFirebaseDeepLink;
  });
  return cover;
}

beforeEach(async () => {
  jest.mocked(newTrace).mockReturnValue(trace as any);
  trace.stop.mockClear();
  mockApp = await openApp(shop.url);
  useCartStore.setState({
    items: [],
    queuedItems: [],
    orderFormId: undefined,
    salesChannel: undefined,
  });
  openExpress();
  render(
    <ExtensionProvider data={{ hooks: mockApp.hooks }}>
      <Host />
    </ExtensionProvider>,
  );
});
afterEach(toastHost.hide);

async function tap(data: PushMessage['data']) {
  await act(() => route({ data }));
  expect(trace.stop).toHaveBeenCalled();
  return mockApp.opened();
}
const enterExpress = () => mockApp.send('settingsStore', 'SWITCH_STORE', { vrumo: true });

test.each([
  ['main', { store: '5', category: 'licores' }, 'express', ['/vrumo/plp-search/licores']],
  ['main', { store: '5', slug: 'x', category: 'y' }, 'express', ['/product/x/p']],
  ['express', { store: 1, collectionId: '9' }, 'main', ['/plp-search?collection=9']],
  ['express', { store: 5, collectionId: '9' }, 'express', ['/vrumo/plp-search?collection=9']],
  ['express', { category: 'licores' }, 'express', ['/vrumo/plp-search/licores']],
  ['main', { category: 'licores' }, 'main', ['/plp-search/licores']],
  ['main', {}, 'main', []],
])('in the %s store, %j leads to the %s store and opens %j', async (from, data, to, paths) => {
  if (from === 'express') enterExpress();
  expect(await tap(data)).toEqual(paths);
  expect(isExpressActive()).toBe(to === 'express');
});

test.each([
  ['closed', () => useCmsConfigStore.setState({ context: {} }), 'La tienda Vrumo está cerrada.'],
  [
    'not known to come to them',
    () => mockApp.send('settingsStore', 'AVAILABLE_VRUMO', { isVrumo: false }),
    'Toca aquí y elige tu dirección para saber si Vrumo llega allí.',
  ],
])(
  'an express store that is %s: the customer hears it, and sees it here',
  async (_, hide, text) => {
    hide();
    expect(await tap({ store: '5', category: 'licores' })).toEqual(['/plp-search/licores']);
    expect(isExpressActive()).toBe(false);
    expect(useToastState.getState().shown?.text1).toBe(text);
  },
);

test.each([
  ['Ir a la tienda Vrumo', '/vrumo/plp-search/licores', 0],
  ['Permanecer en Norvanta', '/plp-search/licores', 2],
])('a cart is only given up by the one who owns it: "%s"', async (answer, path, left) => {
  await useCartStore.getState().addItem({ id: '9001', quantity: 2 });
  const routing = route({ data: { store: '5', category: 'licores' } });
  fireEvent.press(await screen.findByText(answer));
  await act(() => routing);
  expect(mockApp.opened()).toEqual([path]);
  expect(useCartStore.getState().getTotalQuantity()).toBe(left);
  await waitFor(() => expect(screen.queryByText(answer)).toBeNull());
});

test('a question that goes with its screen leads nowhere, and nobody waits for its answer', async () => {
  await useCartStore.getState().addItem({ id: '9001', quantity: 2 });
  const routing = route({ data: { store: '5', category: 'licores' } });
  await screen.findByText('Permanecer en Norvanta');
  screen.unmount();
  await routing;
  expect(mockApp.opened()).toEqual([]);
});

test('without a trace the product still opens', async () => {
  jest.mocked(newTrace).mockImplementation(() => {
    throw new Error('no telemetry');
  });
  await act(() => route({ data: { slug: 'x' } }));
  expect(mockApp.opened()).toEqual(['/product/x/p']);
});
