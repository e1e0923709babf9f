import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { FlatList, RefreshControl } from 'react-native';

import { answered } from '@/framework/requests/Reply';
import { awaitDecision, hearOfOrders } from '@/state/orders/cancellations';
import * as orderList from '@/state/orders/readOrderList';

import { openLists } from '../../../../../tests/content/hooks/openLists';
import { OrderList } from './OrderList';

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
const signInWith = (orders: number) => signIn({}, { orders });
const openScreen = () =>
  render(inApp(<OrderList componentName="order-list" props={{ style: 'order-list' }} />));

const press = (name: string | RegExp) =>
  fireEvent.press(screen.getAllByRole('button', { name })[0]!);
const cards = () => screen.queryAllByText('Valor total').length;
const asked = (what: string) => app().seen.filter(([path]) => String(path).includes(what)).length;
const refresh = () => act(() => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
function choose(label: string) {
  press(/^Filtrar por/);
  fireEvent.press(screen.getByRole('radio', { name: label }));
}

test('a guest is asked to sign in', () => {
  openScreen();
  screen.getByText('Inicia sesión para ver tus pedidos');
});

test('only the chain’s word makes it no orders, and once is enough', async () => {
  await signInWith(0);
  await fail('userservice/orders', 'drop');
  openScreen();
  screen.getByLabelText('Cargando');
  await screen.findByText('No pudimos cargar tus pedidos');
  expect(asked('userservice/orders')).toBe(2);
  await recover();
  press('Volver a intentar');
  await screen.findByText('¡Sin pedidos!');
  expect(asked('userservice/orders')).toBe(3);
  fireEvent.press(screen.getByText('Ver categorías'));
  expect(mockOpen).toHaveBeenLastCalledWith('/home/categories');
});

test('what stands there outlives a refresh that fails, and stays filtered', async () => {
  await signInWith(9);
  openScreen();
  await waitFor(() => expect(cards()).toBe(9));
  choose('Comprado en App Norvanta');
  expect(cards()).toBe(1);

  await fail('userservice/orders', 'error');
  refresh();
  await screen.findByText('No pudimos actualizar tus pedidos.');
  expect(cards()).toBe(1);
  await recover();
  press('Volver a intentar');
  await waitFor(() => expect(screen.queryByText('No pudimos actualizar tus pedidos.')).toBeNull());
  expect(cards()).toBe(1);
  screen.getByText('Comprado en App Norvanta');
});

test('two purchases of one number, each from another shop, have rows of their own', async () => {
  await signInWith(0);
  const order = { orderId: '731', orderMedia: 'Tienda', statusId: 4, salesChannel: '1' };
  const orders = [10_000, 20_000].map((orderTotal) => ({ ...order, orderTotal }));
  jest.spyOn(orderList, 'readOrderList').mockResolvedValueOnce(answered(orders));
  openScreen();
  await waitFor(() => expect(cards()).toBe(2));
  // Of rows with one key a phone shows the last one twice.
  const { data, keyExtractor } = screen.UNSAFE_getByType(FlatList).props;
  expect(new Set(data.map(keyExtractor)).size).toBe(2);
});

test('a search and a choice take each other’s place', async () => {
  await signInWith(9);
  openScreen();
  await waitFor(() => expect(cards()).toBe(9));
  const search = screen.getByLabelText('Busca por número de pedido');

  choose('Comprado en Kiosko');
  screen.getByText('No hay pedidos con ese filtro');
  fireEvent.changeText(search, 'x');
  screen.getByText('No hay pedidos con esa búsqueda');
  screen.getByRole('button', { name: 'Filtrar por: Todos' });
  choose('Todos');
  expect(search.props.value).toBe('');
  expect(cards()).toBe(9);
});

test('who picks an order for the main store can be written to, and nobody else is asked for', async () => {
  await signInWith(9);
  openScreen();
  await screen.findByText('Chatea con tu alistador');
  await waitFor(() => expect(asked('/chat')).toBe(1));
  expect(asked('/picker')).toBe(1);
});

test('an order that is to be cancelled says so, and is followed until that is decided', async () => {
  await signInWith(9);
  openScreen();
  const [id] = await screen.findAllByText(/^\d+-01$/);
  const orderId = String(id!.props.children);
  act(() => awaitDecision(orderId));
  screen.getByText('Cancelación solicitada');

  await waitFor(() => expect(asked(`orders/${orderId}`)).toBe(1));
  act(() => hearOfOrders([{ id: orderId, status: 'canceled' }]));
  expect(screen.queryByText('Cancelación solicitada')).toBeNull();
  // The chain's list may not know of it yet.
  choose('Cancelado');
  expect(screen.getAllByText(orderId)).toHaveLength(1);
});

test('the express store lists its own orders, and follows them in its own screen', async () => {
  await signInWith(9);
  app().send('settingsStore', 'ADD_SETTINGS', { appSettings: { salesChannel: '5' } });
  app().send('settingsStore', 'SWITCH_STORE', { vrumo: true });
  openScreen();
  await waitFor(() => expect(cards()).toBe(7));
  expect(screen.queryByText(/^Chatea/)).toBeNull();
  fireEvent.press(screen.getAllByText('Seguir pedido')[0]!);
  expect(mockOpen).toHaveBeenLastCalledWith(expect.stringMatching(/^\/order-status\/\d+-01$/));
});
