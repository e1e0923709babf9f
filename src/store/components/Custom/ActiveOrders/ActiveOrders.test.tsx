import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { ScrollView } from 'react-native';

import { storage } from '@/device/storage';
import { hearOfOrders } from '@/state/orders/cancellations';
import { InViewScroll } from '@/store/components/common/InView/InViewScroll';

import { openLists, told } from '../../../../../tests/content/hooks/openLists';
import { ActiveOrderStatus, ActiveOrderStatusVrumo } from './ActiveOrders';

let mockIsSeen = true;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => mockIsSeen,
  useNavigation: () => ({}),
}));
const mockOpen = jest.fn();
jest.mock('@/framework/navigation/useLinkTo', () => ({ useLinkTo: () => mockOpen }));
jest.mock('@/framework/navigation/linkTo', () => ({
  ...jest.requireActual('@/framework/navigation/linkTo'),
  linkTo: (path: string) => mockOpen(path),
}));
// The real check knows only one address of the courier's, but the test's store has a new one each time.
jest.mock('@/state/tracking/courierPage', () => ({ courierPage: (address: string) => address }));

const { app, signIn, fail, recover, inApp, control } = openLists();

const home = (Home: typeof ActiveOrderStatus) =>
  inApp(
    <InViewScroll>
      <Home componentName="active-order-status" props={{ isActive: true }} />
    </InViewScroll>,
  );

/** What the cards say to a screen reader, without the orders' numbers and days. */
const cards = () =>
  screen
    .queryAllByRole('link')
    .map(({ props }) => props.accessibilityLabel.match(/^Pedido \d+-01(?:, ([^.]*))?/)![1] ?? '');
/** Compares the cards in any order: soon after midnight some orders are from yesterday, and come first. */
const shows = (...labels: string[]) => waitFor(() => expect(cards().sort()).toEqual(labels));
const asked = (what: string) => app().seen.filter(([path]) => String(path).includes(what)).length;

/** Leaves the home and comes back to it, where all is asked for at once. */
function lookAgain(Home: typeof ActiveOrderStatus) {
  for (const isSeen of [false, true]) {
    mockIsSeen = isSeen;
    screen.rerender(home(Home));
  }
}

beforeEach(() => {
  mockIsSeen = true;
  // Removes the address that the test before has left.
  app().send('geoManager', 'RESET');
});

test('a guest’s home asks nothing', async () => {
  render(home(ActiveOrderStatus));
  await act(async () => {});
  expect(asked('oms')).toBe(0);
});

test('without the courier’s word the chain’s own counts, and without any a card leads to its order alone', async () => {
  await signIn({}, { orders: 14 });
  await fail('courierservice', 'drop');
  await fail('userservice/order', 'error');
  render(home(ActiveOrderStatus));
  await shows('', '', '', '', '');
  expect(screen.queryByText('¡Tu pedido ha sido recibido!')).toBeNull();
  fireEvent.press(screen.getAllByRole('link')[0]!);
  expect(mockOpen).toHaveBeenLastCalledWith(expect.stringMatching(/^\/orders\/\d+-01$/));

  await recover();
  await fail('courierservice', 'drop');
  lookAgain(ActiveOrderStatus);
  await shows('Confirmado', 'En alistamiento', 'En alistamiento', 'En camino', 'En camino');
});

test('the main store’s home leads to its open orders, and to who picks or brings them', async () => {
  await signIn({}, { orders: 14 });
  render(home(ActiveOrderStatus));
  await shows('Confirmado', 'En alistamiento', 'En alistamiento', 'En camino', 'En camino');
  const documents = asked('oms/user/orders/');

  fireEvent.press(screen.getAllByRole('link')[0]!);
  expect(mockOpen).toHaveBeenLastCalledWith(expect.stringMatching(/^\/orders\/\d+-01$/));
  for (const name of ['Chatea con tu alistador', 'Chatea con tu repartidor']) {
    const buttons = screen.getAllByText(name);
    expect(buttons).toHaveLength(2);
    fireEvent.press(buttons[0]!);
    expect(mockOpen).toHaveBeenLastCalledWith(
      expect.stringMatching(/^\/chat_web_frame.*chatUrl=h/),
    );
  }

  // The chats' addresses aren't stored, because anybody who has one can read the chat.
  const stored = await storage.getItem('open-orders-storage');
  expect(stored?.match(/"chatUrl":"[^"]*"/g)).toEqual(Array(5).fill('"chatUrl":""'));

  // When the home is opened again its cards are there before anything was asked.
  screen.unmount();
  render(home(ActiveOrderStatus));
  expect(cards()).toHaveLength(5);
  await act(async () => {});
  expect(asked('oms/user/orders/')).toBe(documents);
});

test.each([
  ['touched', 'touchStart', {}],
  ['scrolled', 'scroll', { nativeEvent: { contentOffset: { x: 0, y: 100 } } }],
])(
  'orders that are found once a home was %s wait until one comes back to it',
  async (_, event, values) => {
    await signIn({}, { orders: 4 });
    render(home(ActiveOrderStatus));
    fireEvent(screen.UNSAFE_getAllByType(ScrollView)[0]!, event, values);
    await waitFor(() => expect(asked('courierservice')).toBeGreaterThan(0));
    await act(app().hearAll);
    expect(cards()).toEqual([]);
    lookAgain(ActiveOrderStatus);
    expect(cards()).not.toEqual([]);
  },
);

test('an order that is to be cancelled says so until the shop has refused, which is told', async () => {
  await signIn({}, { orders: 4 });
  await control('PUT', 'courier', { stopsPicking: false });
  const Home = ActiveOrderStatusVrumo;
  render(home(Home));
  const picked = await screen.findByLabelText(/En alistamiento/);
  const [, orderId] = picked.props.accessibilityLabel.split(/[ ,]/);
  await app().run('useCancelOrder', { env: { orderId } });
  lookAgain(Home);
  await screen.findByLabelText(new RegExp(`${orderId}, Cancelación solicitada`));

  await control('PUT', 'courier', { minutesAhead: 1.1 });
  lookAgain(Home);
  await told('La tienda no alcanzó a cancelar tu pedido: sigue en pie.');
  expect(cards()).not.toContain('Cancelación solicitada');
});

test('an order goes once its customer was told that it is cancelled, while it is still listed as open', async () => {
  await signIn({}, { orders: 4 });
  render(home(ActiveOrderStatusVrumo));
  await shows('Confirmado', 'En alistamiento', 'En camino');
  const [, id] = screen.getByLabelText(/Confirmado/).props.accessibilityLabel.split(/[ ,]/);
  act(() => hearOfOrders([{ id, status: 'canceled' }]));
  expect(cards()).toEqual(['En alistamiento', 'En camino']);
  lookAgain(ActiveOrderStatusVrumo);
  await act(app().hearAll);
  expect(cards()).toEqual(['En alistamiento', 'En camino']);
});

test('an express order stays through lost answers, and goes when it was cancelled or has come', async () => {
  await signIn({}, { orders: 4 });
  const Home = ActiveOrderStatusVrumo;
  render(home(Home));
  await shows('Confirmado', 'En alistamiento', 'En camino');
  const [, orderId] = screen.getAllByRole('link')[0]!.props.accessibilityLabel.split(/[ ,]/);
  await app().run('useCancelOrder', { env: { orderId } });
  lookAgain(Home);
  await shows('En alistamiento', 'En camino');

  const turnClock = (minutesAhead: number) => control('PUT', 'courier', { minutesAhead });
  await turnClock(3);
  await fail('courierservice', 'drop');
  const before = asked('/status');
  lookAgain(Home);
  await waitFor(() => expect(asked('/status')).toBeGreaterThan(before + 1));
  await act(app().hearAll);
  expect(cards()).toEqual(['En alistamiento', 'En camino']);

  await recover();
  lookAgain(Home);
  await shows('En camino', 'En camino');
  // One order reaches the customer's door, and is then handed over. At the door its card doesn't change yet.
  await turnClock(6);
  lookAgain(Home);
  await act(app().hearAll);
  await shows('En camino', 'En camino');
  await turnClock(9);
  lookAgain(Home);
  await shows('En camino');
});
