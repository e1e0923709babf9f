import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { storage } from '@/device/storage';
import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';
import type { CompiledHooks } from '@/framework/documents';
import { GlobalStateContext } from '@/framework/machines/GlobalStateContext';
import { onMachinesStart } from '@/framework/machines/stateMachines';
import { ExtensionProvider } from '@/framework/screens/ExtensionProvider';
import { toastHost, useToastState } from '@/framework/toasts/toastHost';
import { shippedContent } from '@/state/machines/cmsManager/content/shippedContent';
import { hearOfOrders } from '@/state/orders/cancellations';
import { cancelOrder } from '@/state/orders/cancelOrder';
import { readOrder } from '@/state/orders/readOrder';
import { placeOrder } from '@/state/orders/testing/placeOrder';
import { findOpenOrders } from '@/state/tracking/findOpenOrders';
import { followExpressOrder, useCourierNews } from '@/state/tracking/followExpressOrders';

import { openApp, type TestedApp } from '../../../../../tests/content/hooks/openApp';
import { told } from '../../../../../tests/content/hooks/openLists';
import { ana, openShop } from '../../../../../tests/content/hooks/openShop';
import { DelayedOrderModal } from '../OrderNotices/DelayedOrderModal';
import { DeliveredOrderModal } from '../OrderNotices/DeliveredOrderModal';
import { CurrentOrderStatus } from './CurrentOrderStatus';

let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => mockIsFocused,
}));
jest.mock('@/store/components/common/primitives/Link', () => ({
  Link: ({ href, children }: any) => {
    const { Text } = jest.requireActual('react-native');
    return <Text accessibilityLabel={href}>{children}</Text>;
  },
}));
jest.mock('@/framework/commerce/useCommons', () => {
  const { useStateMachines } = jest.requireActual('@/framework/machines/useStateMachines');
  const { stateMachineAccess } = jest.requireActual('@/framework/machines/stateMachineAccess');
  return {
    useCommons: () => ({ StateMachine: stateMachineAccess(useStateMachines(), jest.fn()) }),
  };
});

const shop = openShop();
const delivered = '¡La orden fue entregada!';
const delayed = 'Tu orden se ha retrasado';
const sees = (text: string | RegExp) => screen.queryByText(text) !== null;

let app: TestedApp;
/** Each test has a day of its own, so that no answer remembered from an earlier test is used. */
let day = 1;
let host: any;

beforeEach(async () => {
  // The store lives in the same process: its clock is turned too.
  jest.useFakeTimers({
    now: new Date(2025, 2, day++, 10),
    doNotFake: [
      ...(['setTimeout', 'clearTimeout', 'setInterval', 'clearInterval', 'setImmediate'] as const),
      ...(['clearImmediate', 'nextTick', 'queueMicrotask', 'performance', 'hrtime'] as const),
    ],
  });
  mockIsFocused = true;
  useCmsConfigStore.getState().setContext(shippedContent);
  app = await openApp(shop.url);
  onMachinesStart((machines) => (host = machines))();
  // Removes the address that the test before has left.
  app.send('geoManager', 'RESET');
  await app.run('useSignInWithEmailAndPasswordAuthentication', ana);
});
afterEach(() => jest.useRealTimers());

const home = () => (
  <GlobalStateContext value={host}>
    <ExtensionProvider data={{ hooks: app.hooks }}>
      <DelayedOrderModal />
      <DeliveredOrderModal />
      <CurrentOrderStatus props={{ isActive: true }} />
    </ExtensionProvider>
  </GlobalStateContext>
);

/** Waits until all answers have come, and the notices that they open are open. */
const settle = () =>
  act(async () => {
    await app.hearAll();
    await new Promise((resolve) => setTimeout(resolve, 500));
  });

/** Places an order that the app doesn't know of. */
async function buyElsewhere(): Promise<string> {
  const { orderId } = await placeOrder(shop.control, ana.email, { 9001: 1 }, { salesChannel: 5 });
  // Each test's store begins with the same number, and the phone remembers of which orders it has told.
  await storage.removeItem(orderId);
  return orderId;
}

async function buy(): Promise<string> {
  const orderId = await buyElsewhere();
  const order = { orderId, value: true, isDelayed: false, id: 0, orderPlaced: true };
  await act(async () => void app.send('cartManager', 'SET_USER_ORDER_IN_PROGRESS', order));
  return orderId;
}

/** The customer leaves the home, and comes back to it after a while. */
async function comeBackAfter(minutes: number) {
  mockIsFocused = false;
  screen.rerender(home());
  jest.setSystemTime(Date.now() + minutes * 60_000);
  mockIsFocused = true;
  screen.rerender(home());
  await settle();
}

async function close() {
  await act(async () => fireEvent.press(screen.getByText('Continuar')));
  await settle();
}
/** The home looks for open orders, and gets these answers instead of the store's. */
async function findExpressOrders(answers: CompiledHooks) {
  app.hooks = { ...app.hooks, ...answers };
  await act(async () => void (await findOpenOrders(app.hooks, 'express', () => [])));
  await settle();
}
/** Today's date, as the search for orders writes it. */
const today = () => `${new Date().getDate()}/3/2025`;
const inProgress = () => app.state('cartManager').context.ordersStatuses.isInProgress;
const asked = (match: string) => app.seen.filter(([what]) => String(what).includes(match)).length;

test('an order is followed to the door, and that it came is told once', async () => {
  render(home());
  await settle();
  expect(asked('oms/user/orders')).toBe(0);

  // Nobody notes at which hour a store's first order comes.
  await buyElsewhere();
  const orderId = await buy();
  await comeBackAfter(2);
  expect([sees(`Pedido #${orderId}`), sees('En Alistamiento')]).toEqual([true, true]);
  expect(screen.getByLabelText(`/order-status/${orderId}`)).toBeTruthy();
  // Three components follow the order, but each time the courier is asked only once.
  expect([asked('oms/user/orders'), asked(`${orderId}/status`)]).toEqual([3, 2]);

  await comeBackAfter(7);
  expect(sees('Llega en 6 min')).toBe(true);

  await comeBackAfter(6);
  expect([sees(delivered), sees(orderId), sees('13 minutos')]).toEqual([true, true, true]);
  expect(sees('Orden en curso')).toBe(false);
  await close();
  expect(inProgress()).toEqual([]);
  await comeBackAfter(1);
  expect(sees(delivered)).toBe(false);
});

/** The app runs anew, with what its machines have stored. */
async function restart() {
  screen.unmount();
  useCourierNews.setState({}, true);
  jest.setSystemTime(Date.now() + 60_000);
  render(home());
  await settle();
}

test('that an order is late is told once, and its delivery afterwards', async () => {
  await shop.control('PUT', 'courier', { minutesLate: 60 });
  render(home());
  await buy();
  await comeBackAfter(2);
  await comeBackAfter(10);
  expect([sees(delayed), sees('Llega en 3 min')]).toEqual([false, true]);
  await comeBackAfter(5);
  expect(sees(delayed)).toBe(true);
  await close();
  await comeBackAfter(1);
  await restart();
  expect([sees(delayed), sees('Orden en curso')]).toEqual([false, true]);

  await shop.control('PUT', 'courier', { minutesLate: 0 });
  await comeBackAfter(1);
  expect([sees(delayed), sees(delivered)]).toEqual([false, true]);
  await close();
  await restart();
  expect(sees(delivered)).toBe(false);
});

test('whoever comes back after an hour hears that their orders have come, one after the other', async () => {
  render(home());
  const first = await buy();
  const second = await buy();
  await comeBackAfter(2);
  expect([sees(`Pedido #${first}`), sees(`Pedido #${second}`)]).toEqual([true, true]);
  await comeBackAfter(60);
  expect([sees(delayed), sees(first), sees(second)]).toEqual([false, true, false]);
  await close();
  expect([sees(delayed), sees(first), sees(second)]).toEqual([false, false, true]);
  await close();
  expect([sees(delivered), sees(delayed)]).toEqual([false, false]);
});

test('an order that is to be cancelled is called late only once that was refused', async () => {
  await shop.control('PUT', 'courier', { minutesLate: 60, stopsPicking: false });
  render(home());
  const orderId = await buy();
  await comeBackAfter(2);
  await act(() => cancelOrder(app.hooks, 'useCancelOrder', orderId));
  await comeBackAfter(20);
  expect([sees(delayed), sees('Cancelación solicitada')]).toEqual([false, true]);

  await act(() => readOrder(app.hooks, orderId));
  await told('La tienda no alcanzó a cancelar tu pedido: sigue en pie.');
  await settle();
  expect([sees(delayed), sees('En camino')]).toEqual([true, true]);
});

test('an order that somebody else has cancelled is followed no more, and never late: its customer is told', async () => {
  render(home());
  const orderId = await buy();
  await comeBackAfter(2);
  await app.run('useCancelOrder', { env: { orderId } });
  await comeBackAfter(30);
  expect([inProgress(), sees('Orden en curso'), sees(delayed)]).toEqual([[], false, false]);
  await told(`Pedido Cancelado: #${orderId}`);

  act(() => toastHost.hide());
  await comeBackAfter(1);
  expect(useToastState.getState().shown).toBeUndefined();

  // The platform's list and the courier may still call the cancelled order open.
  const orders = [{ id: orderId, status: 'handling', salesChannel: '5', creationDate: today() }];
  const status = { name: 'ALISTAMIENTO', checked: false, start_date: '', end_date: '', id: 1 };
  await findExpressOrders({
    useOrderSearch: async () => ({ useOrderSearch: { orders } }),
    useCurrentOrderStatus: async () => ({ useCurrentOrderStatus: status }),
  });
  expect([inProgress(), sees('Orden en curso')]).toEqual([[], false]);
});

test('one that is cancelled after it was invoiced leaves too', async () => {
  render(home());
  const orderId = await buy();
  await comeBackAfter(2);
  for (const status of ['invoiced', 'canceled']) {
    expect(sees('Orden en curso')).toBe(true);
    act(() => hearOfOrders([{ id: orderId, status }]));
  }
  expect([inProgress(), sees('Orden en curso')]).toEqual([[], false]);
  await told(`Pedido Cancelado: #${orderId}`);
});

test('an order that the platform doesn’t list yet is late, and comes, all the same', async () => {
  await shop.control('PUT', 'courier', { minutesLate: 60 });
  // Some screens have no hook that searches for orders.
  const { useOrderSearch: _, ...hooks } = app.hooks;
  app.hooks = hooks;
  render(home());
  await buy();
  await comeBackAfter(16);
  expect([sees('Orden en curso'), sees(delayed)]).toEqual([false, true]);
  await close();
  await shop.control('PUT', 'courier', { minutesLate: 0 });
  await comeBackAfter(1);
  expect([sees('Orden en curso'), sees(delivered)]).toEqual([false, true]);
});

test('an order that the phone doesn’t know of is followed from the home until its notice was closed', async () => {
  const orderId = await buyElsewhere();
  // The platform goes on listing it as open after it has come.
  const orders = [{ id: orderId, status: 'handling', salesChannel: '5', creationDate: today() }];
  const search = () =>
    findExpressOrders({ useOrderSearch: async () => ({ useOrderSearch: { orders } }) });

  render(home());
  await search();
  await comeBackAfter(2);
  expect(sees(`Pedido #${orderId}`)).toBe(true);
  await comeBackAfter(14);
  expect(sees(delivered)).toBe(true);
  await close();
  await restart();
  await search();
  expect([inProgress(), sees(delivered)]).toEqual([[], false]);
});

test('who signs in after an order has come hears of it, once on this phone', async () => {
  const orderId = await buyElsewhere();
  const orders = [{ id: orderId, status: 'handling', salesChannel: '5', creationDate: today() }];
  const useOrderSearch = async () => ({ useOrderSearch: { orders } });
  jest.setSystemTime(Date.now() + 40 * 60_000);
  render(home());
  await findExpressOrders({ useOrderSearch });
  await comeBackAfter(1);
  expect([sees(delivered), sees(orderId), sees(delayed)]).toEqual([true, true, false]);
  await close();

  await act(async () => void (await app.run('useLogout')));
  await act(async () => void (await app.run('useSignInWithEmailAndPasswordAuthentication', ana)));
  await findExpressOrders({ useOrderSearch });
  expect([inProgress(), sees(delivered)]).toEqual([[], false]);
});

test('an order at a step of another name has no card', async () => {
  const status = { name: 'CONFIRMADO', checked: false, start_date: '', end_date: '', id: 1 };
  const answer = async () => ({ useCurrentOrderStatus: status });
  app.hooks = { ...app.hooks, useCurrentOrderStatus: answer };
  render(home());
  const orderId = await buy();
  await settle();
  expect(useCourierNews.getState()[orderId]).toMatchObject({ status });
  expect(sees('Orden en curso')).toBe(false);
});

test('the notice of an order that has come tells no time where the courier has noted none', async () => {
  // The courier writes names in small letters, too.
  const status = { name: 'Entrega', checked: true, start_date: '', id: 1 };
  const earlier = { start_date: '2025-03-01T15:00:00Z', end_date: '2025-03-01T15:04:00Z' };
  app.hooks = {
    ...app.hooks,
    useCurrentOrderStatus: async () => ({ useCurrentOrderStatus: status }),
    useOrderStatuses: async () => ({ useOrderStatuses: [earlier, status] }),
  };
  render(home());
  await buy();
  await settle();
  expect([sees(delivered), sees(/^(Hora|Tiempo) de entrega/)]).toEqual([true, false]);
});

test.each([
  ['kept its time', true],
  ['has none from an earlier version', false],
])(
  'an order that has come days ago is told of no more, though the phone %s',
  async (_, hasTime) => {
    const orderId = await buy();
    if (hasTime) act(() => followExpressOrder(orderId, new Date().toISOString()));
    jest.setSystemTime(Date.now() + 25 * 60 * 60_000);
    render(home());
    await settle();
    expect(sees(delivered)).toBe(false);
    await comeBackAfter(1);
    expect([sees(delivered), inProgress()]).toEqual([false, []]);
  },
);

test('news that an app has kept in memory for a day are none any more', async () => {
  render(home());
  await buy();
  await comeBackAfter(14);
  expect(sees(delivered)).toBe(true);
  mockIsFocused = false;
  screen.rerender(home());
  jest.setSystemTime(Date.now() + 25 * 60 * 60_000);
  mockIsFocused = true;
  screen.rerender(home());
  expect(sees(delivered)).toBe(false);
});

test('an order of somebody else is let go an hour after its purchase', async () => {
  const { orderId } = await placeOrder(
    shop.control,
    'eva@example.co',
    { 9001: 1 },
    { salesChannel: 5 },
  );
  await act(async () => followExpressOrder(orderId, new Date().toISOString()));
  render(home());
  await comeBackAfter(59);
  expect(inProgress()).toMatchObject([{ orderId }]);
  await comeBackAfter(2);
  expect(inProgress()).toEqual([]);
});

test.each(['/status', '/steps'])('a lost answer of %s changes nothing', async (match) => {
  render(home());
  const orderId = await buy();
  await comeBackAfter(2);
  await shop.lose(match);
  await comeBackAfter(30);
  expect([sees(`Pedido #${orderId}`), sees(delayed), sees(delivered)]).toEqual([
    true,
    false,
    false,
  ]);
  await shop.control('DELETE', 'faults');
  await comeBackAfter(1);
  expect([sees(`Pedido #${orderId}`), sees(delivered)]).toEqual([false, true]);
});

test('who signs out is told nothing any more', async () => {
  render(home());
  await buy();
  await comeBackAfter(2);
  await act(async () => void (await app.run('useLogout')));
  app.seen.length = 0;
  await comeBackAfter(30);
  expect([sees('Orden en curso'), sees(delivered), asked('orders')]).toEqual([false, false, 0]);
});
