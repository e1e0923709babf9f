import { NavigationRouteContext } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { searchOrders } from '@/state/orders/searchOrders';

import { openLists, told } from '../../../../../tests/content/hooks/openLists';
import { OrderStatus, OrderStatusNorvanta } from './OrderStatus';
import { TimelineStatus } from './TimelineStatus';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({}),
  useFocusEffect: jest.requireActual('react').useEffect,
  useIsFocused: () => true,
}));
jest.mock('@/device/webPage', () => ({ WebPage: 'WebPage' }));

const { app, signIn, fail, recover, control, inApp } = openLists();

const props = {
  contextCancel: 'useCancelOrder',
  cancelOrder: true,
  showOrderDetailChatText: true,
  orderDetailChatText: 'Pronto podrás escribirnos',
};
const open = (Screen: typeof OrderStatus, orderId = '1-01') =>
  render(
    inApp(
      <NavigationRouteContext value={{ key: 'order', name: 'order-status', params: { orderId } }}>
        <Screen componentName="order-status" props={props} />
      </NavigationRouteContext>,
    ),
  );

/** Signs in a customer, and gives the ids of their orders, the newest first. In each store some are on their way. */
async function ownOrders(): Promise<string[]> {
  await signIn({}, { orders: 12, firstName: 'EVA', lastName: 'RÍOS' });
  await act(() => app().run('useCustomer'));
  const reply = await searchOrders(app().hooks);
  return reply.came === 'answer' ? reply.answer.map(({ id }) => id) : [];
}
const see = async (...texts: string[]) => {
  for (const text of texts) await screen.findByText(text);
};

test('a guest is asked to sign in, whatever the link says in place of a number', () => {
  open(OrderStatus, '1. Llama al 300 123 4567');
  screen.getByText('Inicia sesión para ver tu pedido');
  expect(screen.queryByText(/Llama|#/)).toBeNull();
});

test('an order of the express store that was just placed can be called back', async () => {
  const [latest] = await ownOrders();
  open(OrderStatus, latest);
  await see('Confirmado', 'Pronto podrás escribirnos', 'EVA RÍOS', 'Gratis');
  fireEvent.press(screen.getByText('Cancelar Orden'));
  fireEvent.press(screen.getByText('Aceptar'));
  await told(`Pedido Cancelado: #${latest}`);
  await see('Cancelado');
  for (const gone of ['Cancelar Orden', 'Pronto podrás escribirnos']) {
    expect(screen.queryByText(gone)).toBeNull();
  }
});

test('an order of the main store also shows what only the chain knows of it', async () => {
  const orders = await ownOrders();
  open(OrderStatusNorvanta, orders[2]);
  await see(`Pedido #${orders[2]}`, 'Eva Ríos', 'App Norvanta', 'Hora de entrega');
  expect(screen.queryByText('Número de Guía')).toBeNull();
});

test('in the main store too, an order of the express store promises no chat with its picker', async () => {
  const [latest] = await ownOrders();
  open(OrderStatusNorvanta, latest);
  await see('Confirmado', 'Vrumo Norvanta');
  expect(screen.queryByText('Pronto podrás escribirnos')).toBeNull();
});

test('that picker isn’t shown either while the chain’s record can’t be read', async () => {
  const [latest] = await ownOrders();
  await control('PUT', 'courier', { minutesAhead: 2 });
  await fail('userservice', 'drop');
  open(OrderStatusNorvanta, latest);
  await see('Volver a hacer pedido');
  // Who brings it is asked for after who picks it.
  await waitFor(async () =>
    expect(JSON.stringify(await control('GET', 'log'))).toContain('/driver'),
  );
  expect(screen.queryByText('Tu alistador asignado')).toBeNull();
});

test('the order stands while neither the courier nor the chain’s record can be asked', async () => {
  const orders = await ownOrders();
  await fail('courierservice', 'drop');
  await fail('userservice', 'drop');
  open(OrderStatusNorvanta, orders[2]);
  await see(`Pedido #${orders[2]}`, 'Eva Ríos', 'Volver a hacer pedido');
  await see('Tarjeta de crédito | **** 4417', 'Resumen de costos');
});

test('an order that only the chain calls confirmed has the note too', async () => {
  const orders = await ownOrders();
  await control('PUT', 'courier', { minutesAhead: -600 });
  await fail('courierservice', 'miss');
  open(OrderStatusNorvanta, orders[2]);
  await see('Confirmado', 'Pronto podrás escribirnos');
});

test('the steps’ page leaves no empty box: there is none for an order, or it can’t be read now', async () => {
  const [latest] = await ownOrders();
  await fail('timeline', 'miss');
  const { unmount } = render(inApp(<TimelineStatus orderId={latest!} />));
  await waitFor(() => expect(screen.toJSON()).toBeNull());
  unmount();

  await recover();
  await fail('timeline', 'drop');
  render(inApp(<TimelineStatus orderId={latest!} />));
  await screen.findByText('No pudimos cargar los pasos de tu pedido');
});
