/*
 * Renders MainContent with the app, the document load and the device's listeners mocked, and lets
 * each test play their part. The helpers take the callbacks that MainContent handed to those mocks
 * and call them to bring a document, end a load or change the connection. What was decided is read
 * from the props that App got last. The start has to come first, since there are no callbacks
 * before it.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import blocks from '@/content/blocks';
import { onAppStateChange } from '@/device/appState';
import { onReachabilityChange } from '@/device/reachability';
import { App } from '@/framework/app/App';
import { cmsFlag } from '@/framework/config/cmsFlag';
import { takeKeptDocument } from '@/framework/document/keptDocument';
import { RefreshBackground } from '@/framework/document/RefreshBackground';
import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';
import type { BlockNode, FrameworkPayload } from '@/framework/documents';
import { SafeAreaService } from '@/framework/toasts/SafeAreaService';
import { machine } from '@/state/machines/machine';
import { ToastHost } from '@/store/components/common/Toast/ToastHost';

import { MainContent } from './MainContent';
import { reconcileCart } from './reconcileCart';
import { drawable } from './remoteScreens/drawable';

jest.mock('@/framework/app/App', () => ({ App: jest.fn(() => null) }));
// Resolves without touching its callbacks, so a load goes on until a test ends it through them.
jest.mock('@/framework/document/RefreshBackground', () => ({
  RefreshBackground: jest.fn(async () => {}),
}));
jest.mock('@/framework/document/keptDocument', () => ({
  takeKeptDocument: jest.fn(),
  keepDocument: jest.fn(),
}));
// Effects return what this gives, so it has to be a function that React can call as cleanup.
jest.mock('@/device/appState', () => ({ onAppStateChange: jest.fn(() => () => {}) }));
jest.mock('@/device/reachability', () => ({ onReachabilityChange: jest.fn(() => () => {}) }));
jest.mock('./reconcileCart', () => ({ reconcileCart: jest.fn() }));
jest.mock('./watchSession', () => ({ watchSession: jest.fn() }));
jest.mock('@/device/fonts', () => ({ useAppFonts: () => true }));
jest.mock('@/store/components/common/Toast/ToastHost', () => ({
  ToastHost: jest.fn(() => null),
}));

const remote = {
  content: {
    'store.home': { children: [{ componentName: 'from-tomorrow' }, { componentName: 'slider' }] },
  },
  machine: {
    cmsManager: { config: { ...machine.cmsManager.config, context: { topSortActive: {} } } },
  },
};

const metrics = {
  frame: { x: 0, y: 0, width: 360, height: 640 },
  insets: { top: 24, left: 0, right: 0, bottom: 0 },
};
async function start() {
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <MainContent />
    </SafeAreaProvider>,
  );
  // The load begins when the stored content has been restored, which takes a few turns. Without
  // this wait the helper that ends the load could find no call to take its callbacks from.
  await waitFor(() => expect(RefreshBackground).toHaveBeenCalled());
}

const load = (document: FrameworkPayload = remote) =>
  act(async () => {
    // The last call is the one that counts: after a lost connection MainContent ignores the end of
    // an earlier load.
    const [setDocument, setLoading] = jest.mocked(RefreshBackground).mock.lastCall!;
    await setDocument(document);
    setLoading(false);
  });
const appProps = () => jest.mocked(App).mock.lastCall![0];
const report = (connected: boolean | null) =>
  act(() => jest.mocked(onReachabilityChange).mock.lastCall![0](connected));

beforeEach(() => {
  // Empties the recorded calls that the counts and the lastCall lookups rest on. Implementations
  // stay, so one that a test gives to App is still there in the next test unless that sets its
  // own.
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  cmsFlag.cms = true;
});

test('the splash stands until the first load ends; then the app runs on the remote content', async () => {
  await start();
  expect(screen.getByLabelText('Cargando la tienda')).toBeTruthy();
  expect(App).not.toHaveBeenCalled();
  await load();
  expect(appProps().blocks).toEqual({ ...blocks, ...drawable(remote.content) });
  expect(appProps().stateMachines.machine.cmsManager).toEqual(remote.machine.cmsManager);
  expect(useCmsConfigStore.getState().context).toEqual({ topSortActive: {} });
  // The top inset of 24 plus the 10 that MainContent adds.
  expect(jest.mocked(ToastHost).mock.lastCall![0].topOffset).toBe(34);
  expect(SafeAreaService.getInsets()).toEqual(metrics.insets);
});

test('an app that opened before the remote content came changes over to it', async () => {
  await start();
  // The second callback alone: the load ends without a document, and the app opens on the shipped
  // blocks.
  act(() => jest.mocked(RefreshBackground).mock.lastCall![1](false));
  expect(appProps().blocks).toEqual(blocks);
  await load();
  expect(appProps().blocks).toEqual({ ...blocks, ...drawable(remote.content) });
  expect(appProps().stateMachines.machine.cmsManager).toEqual(remote.machine.cmsManager);
});

test('remote content that comes while the last one is read is not replaced by it', async () => {
  // Has to come before the start, so that the wait for the kept document runs on the fake clock.
  jest.useFakeTimers();
  let give = (_: FrameworkPayload) => {};
  const reading = new Promise<FrameworkPayload>((resolve) => (give = resolve));
  jest.mocked(takeKeptDocument).mockReturnValueOnce(reading);
  await start();
  // As long as the app waits before it turns to the kept document. The read then hangs on a
  // promise that the test settles itself.
  await act(() => jest.advanceTimersByTimeAsync(1500));
  expect(takeKeptDocument).toHaveBeenCalled();
  await load();
  // The kept document arrives last and is empty. Had it taken the place of the remote one, the
  // blocks would be the shipped ones again.
  await act(async () => give({}));
  expect(appProps().blocks).toEqual({ ...blocks, ...drawable(remote.content) });
  jest.useRealTimers();
});

/**
 * Neither of these two gives a screen anything to show: the first is a name that the app doesn't
 * know, the second a part that draws nothing.
 */
const unknown = { componentName: 'from-tomorrow' };
const unseen = { componentName: 'notify-on-message' };
const grid = (...children: BlockNode[]) => ({ componentName: 'grid', children });

// Each row is a remote screen that must be refused, be it empty, without a visible part at any
// depth, or short of what that screen is for. An order status that stands in one branch of the
// condition isn't enough: with unknown parts in the other branch, or with no other branch, the
// shipped screen stays.
test.each<[string, BlockNode[]]>([
  ['store.home', []],
  ['store.home', [unknown, 7 as never, unseen]],
  ['store.home', [{ componentName: 'header' }, grid(), grid(unknown, grid(unseen)), unseen]],
  ['store.home', [{ componentName: 'store-form', children: [unknown] }, unseen]],
  [
    'store.order-status',
    [
      {
        componentName: 'if-vrumo',
        children: [{ componentName: 'order-status' }],
        childrenNotVrumo: [unknown],
      },
    ],
  ],
  [
    'store.order-status',
    [{ componentName: 'if-vrumo', children: [{ componentName: 'order-status' }] }, unseen],
  ],
  [
    'store.home',
    [grid({ componentName: 'image', props: null as never }), { componentName: 'link' }],
  ],
  ['store.splash', [{ componentName: 'splash-view' }, unknown]],
  ['store.splash', [{ componentName: 'image' }, unseen]],
  ['store.walkthrough', [{ componentName: 'walkthrough-view' }, grid(unseen, unknown)]],
])('the shipped %s stays in place of one with %j', async (name, children) => {
  await start();
  await load({ content: { [name]: { children } } });
  // Compared with the bare shipped blocks and not with what drawable gives, so that a screen let
  // through by mistake fails the test.
  expect(appProps().blocks).toEqual(blocks);
});

test('a remote welcome of known parts is taken', async () => {
  const way = { componentName: 'link', props: { href: '/home', text: 'Entrar' } };
  const content = { 'store.walkthrough': { children: [grid(way), unseen] } };
  await start();
  await load({ content });
  expect(appProps().blocks).toEqual({ ...blocks, ...drawable(content) });
});

test('with the flag off the app starts at once and stays on its shipped content', async () => {
  // With the flag off nothing is awaited, so App is drawn while the load is still open. The
  // document that comes later is kept in state, but its content and its machine are passed over.
  cmsFlag.cms = false;
  await start();
  expect(App).toHaveBeenCalled();
  await load();
  expect(appProps().blocks).toEqual(blocks);
  expect(appProps().stateMachines.machine).toEqual(machine);
});

test('what fails outside the screens leaves a way to start anew', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  jest.mocked(App).mockImplementation(() => {
    throw new Error('Sin datos');
  });
  await start();
  await load();
  expect(screen.getByText('No pudimos mostrar esta pantalla.')).toBeTruthy();
  // The app has to be mended before the press, because the press draws it again at once.
  jest.mocked(App).mockImplementation(() => <Text>La tienda</Text>);
  fireEvent.press(screen.getByText('Ir a la tienda'));
  expect(screen.getByText('La tienda')).toBeTruthy();
});

test('without a connection, or with none that is known, the app stays under the word of it', async () => {
  const opened = jest.fn();
  function Shop() {
    // Runs once for each mount, so its count tells a shop that stayed under the cover from one
    // that was closed and opened again.
    useEffect(opened, []);
    return <Text>La tienda</Text>;
  }
  jest.mocked(App).mockImplementation(() => <Shop />);
  // True when the notice is found and the shop's text is not. A covered shop is still mounted, but
  // the query passes over it as hidden.
  const isCovered = () => {
    const shown = [/^No tienes acceso a internet/, 'La tienda'].map((text) =>
      Boolean(screen.queryByText(text)),
    );
    return shown.join() === 'true,false';
  };

  // Without a connection the app doesn't open.
  await start();
  report(false);
  // The document is taken although the connection is gone, while the end of its load is ignored.
  // With a document there, nothing is awaited any more, so the shop opens as soon as the
  // connection is back.
  await load();
  expect([isCovered(), opened.mock.calls.length]).toEqual([true, 0]);
  for (const connected of [false, null]) {
    report(connected);
    expect(isCovered()).toBe(true);
    const loads = jest.mocked(RefreshBackground).mock.calls.length;
    report(true);
    expect(screen.getByText('La tienda')).toBeTruthy();
    // Each return of the connection begins a new load, also for a shop that was open already.
    expect(RefreshBackground).toHaveBeenCalledTimes(loads + 1);
  }
  expect(opened).toHaveBeenCalledTimes(1);
});

test('the cart is compared at the start and whenever the app comes to the front', async () => {
  await start();
  expect(reconcileCart).toHaveBeenCalledTimes(1);
  const [listener] = jest.mocked(onAppStateChange).mock.lastCall!;
  // Going to the back adds no comparison and coming to the front adds one: 1 from the start and 1
  // from here make 2.
  for (const state of ['background', 'active'] as const) listener(state);
  expect(reconcileCart).toHaveBeenCalledTimes(2);
});
