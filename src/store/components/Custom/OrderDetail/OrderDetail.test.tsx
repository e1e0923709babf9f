import { NavigationRouteContext } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';

import { stateMachines } from '@/framework/machines/stateMachines';
import { toastHost } from '@/framework/toasts/toastHost';
import { makeDeliveryAddress } from '@/state/address/makeDeliveryAddress';
import { home } from '@/state/address/testing/addresses';
import { useCartStore } from '@/state/cart/useCartStore';
import { notePaidCart } from '@/state/orders/purchases';
import { searchOrders } from '@/state/orders/searchOrders';

import { openLists, told } from '../../../../../tests/content/hooks/openLists';
import { OrderDetail } from './OrderDetail';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
  useNavigation: () => ({}),
}));
const mockOpen = jest.fn();
jest.mock('@/framework/navigation/useLinkTo', () => ({ useLinkTo: () => mockOpen }));
jest.mock('@/framework/navigation/linkTo', () => ({
  ...jest.requireActual('@/framework/navigation/linkTo'),
  linkTo: (path: string) => mockOpen(path),
}));

const { app, signIn, fail, recover, inApp } = openLists();

const props = {
  context: 'useOrderDetail',
  contextCancel: 'useCancelOrder',
  cancelOrder: true,
  style: 'order-detail',
};
const open = (orderId: string) =>
  render(
    inApp(
      <NavigationRouteContext value={{ key: 'order', name: 'order-detail', params: { orderId } }}>
        <OrderDetail componentName="order-detail" props={props} />
      </NavigationRouteContext>,
    ),
  );
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const refresh = () => act(() => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());

/** Signs in a customer with many orders and without a last name, and gives the id of an order with this status. */
async function ownOrder(status: string): Promise<string> {
  await signIn({}, { orders: 12, firstName: 'Eva' });
  await act(() => app().run('useCustomer'));
  const reply = await searchOrders(app().hooks);
  const orders = reply.came === 'answer' ? reply.answer : [];
  return orders.find((order) => order.status === status)!.id;
}

beforeEach(() => mockOpen.mockClear());

test('a guest is asked to sign in', () => {
  open('1-01');
  screen.getByText('Inicia sesión para ver tu pedido');
});

test('an order says what it is, and stays when it can’t be read again', async () => {
  const id = await ownOrder('canceled');
  await fail('oms/user/orders', 'drop');
  open(id);
  screen.getByLabelText('Cargando');
  await screen.findByText('No pudimos cargar tu pedido');
  await recover();
  press('Volver a intentar');
  await screen.findByText(`#${id}`);
  for (const text of ['CANCELADO', 'Entrega a Eva', 'Items comprados']) screen.getByText(text);
  for (const text of ['Cancelar Orden', 'Ver seguimiento']) {
    expect(screen.queryByText(text)).toBeNull();
  }

  await fail('oms/user/orders', 'drop');
  refresh();
  await screen.findByText('No pudimos actualizar tu pedido.');
  screen.getByText(`#${id}`);
});

test('one that the platform doesn’t know, or that is somebody else’s, leads to one’s own', async () => {
  await signIn();
  open('730500001');
  await screen.findByText('No tenemos el detalle de este pedido');
  fireEvent.press(screen.getByText('Ver mis pedidos'));
  expect(mockOpen).toHaveBeenCalledWith('/orders');
});

test('who has just bought one that the platform doesn’t know yet reads that it is placed, and sees it later', async () => {
  const id = await ownOrder('payment-approved');
  notePaidCart(id.split('-')[0]!, 'paid');
  await fail('GET /api/oms/user/orders/', 'miss');
  open(id);
  await screen.findByText('Tu pedido está hecho');
  await recover();
  press('Volver a intentar');
  await screen.findByText(`#${id}`);
});

test('one that was cancelled since the purchase isn’t called placed while it can’t be read', async () => {
  const id = await ownOrder('canceled');
  notePaidCart(id.split('-')[0]!, 'paid');
  const { unmount } = open(id);
  await screen.findByText('CANCELADO');
  unmount();
  await fail('GET /api/oms/user/orders/', 'drop');
  open(id);
  await screen.findByText('No pudimos cargar tu pedido');
});

test('who has bought it with another e-mail address reads with which one', async () => {
  stateMachines.send('authentication', 'EMAIL_GUEST', { email: 'rosa@example.co' });
  notePaidCart('730500001', 'paid');
  await signIn();
  open('730500001-01');
  await screen.findByText('Es de rosa@example.co. Inicia sesión con ese correo para verlo.');
});

test('an order leads to where it can be followed, also while the chain can’t say how far it is', async () => {
  const id = await ownOrder('payment-approved');
  await fail('userservice/order', 'drop');
  open(id);
  fireEvent.press(await screen.findByText('Ver seguimiento'));
  expect(mockOpen).toHaveBeenCalledWith(`/order-status/${id}`);
});

test('a cancelled order is read again', async () => {
  const id = await ownOrder('payment-approved');
  open(id);
  fireEvent.press(await screen.findByText('Cancelar Orden'));
  press('Aceptar');
  await told(`Pedido Cancelado: #${id}`);
  await screen.findByText('CANCELADO');
  expect(screen.queryByText('Cancelar Orden')).toBeNull();
});

test('an order that is bought again leads to the cart, once that has it', async () => {
  const id = await ownOrder('payment-approved');
  await makeDeliveryAddress(home);
  open(id);
  await screen.findByText(`#${id}`);
  press('Volver hacer pedido');
  await told('Pedido agregado al carrito');
  expect(useCartStore.getState().items).not.toEqual([]);
  expect(mockOpen).not.toHaveBeenCalled();
  act(toastHost.hide);
  await told('Algunos items pueden\n no estar disponibles...');
  act(toastHost.hide);
  await waitFor(() => expect(mockOpen.mock.calls).toEqual([['/cart/customer']]));
});
