import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { ScrollView } from 'react-native';

import { onPhoneBack } from '@/device/backButton';
import { storage } from '@/device/storage';
import { stateMachines } from '@/framework/machines/stateMachines';
import { onLateReturn } from '@/framework/navigation/onLateReturn';
import { ExtensionProvider } from '@/framework/screens/ExtensionProvider';
import { useOrderAddressBackupStore } from '@/state/address/useOrderAddressBackupStore';
import { notePaidCart } from '@/state/orders/purchases';

import { openApp, type TestedApp } from '../../../../../tests/content/hooks/openApp';
import { ana, openShop } from '../../../../../tests/content/hooks/openShop';
import { OrderPlaced } from './OrderPlaced';

const mockLinkTo = jest.fn();
const mockNavigation = { setOptions: jest.fn() };
let mockOrderId: string;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useFocusEffect: jest.requireActual('react').useEffect,
  useNavigation: () => mockNavigation,
}));
jest.mock('@/state/signIn/enterFromHere', () => ({
  ...jest.requireActual('@/state/signIn/enterFromHere'),
  enterFromHere: (first: string) => mockLinkTo(`${first}?next`),
}));
jest.mock('@/device/backButton', () => ({ onPhoneBack: jest.fn(() => jest.fn()) }));
jest.mock('@/framework/navigation/onLateReturn', () => ({
  onLateReturn: jest.fn(() => () => {}),
}));
jest.mock('@/framework/commerce/useCommons', () => ({
  useCommons: () => ({
    Navigation: { linkTo: mockLinkTo, route: () => ({ params: { orderId: mockOrderId } }) },
    StateMachine: jest.requireActual('@/framework/machines/stateMachines').stateMachines,
  }),
}));

const shop = openShop();
let app: TestedApp;

beforeEach(async () => {
  mockLinkTo.mockClear();
  app = await openApp(shop.url);
  // Shortens the app's waits of some seconds, so that the tests are fast.
  const { setTimeout: wait } = globalThis;
  jest
    .spyOn(globalThis, 'setTimeout')
    .mockImplementation(((work: () => void, ms = 0) =>
      wait(work, ms >= 2000 && ms < 10_000 ? 10 : ms)) as typeof setTimeout);
});
afterEach(() => jest.mocked(globalThis.setTimeout).mockRestore());

async function buy(): Promise<string> {
  const orderFormId = await app.fillCart('9001');
  const { orderId } = await shop.control('POST', 'orders', { orderFormId, email: ana.email });
  return orderId.split('-')[0];
}
const signIn = () =>
  app.run('useSignInWithEmailAndPasswordAuthentication', {
    email: ana.email,
    password: ana.password,
  });

function open(orderId: string) {
  mockOrderId = orderId;
  render(
    <ExtensionProvider data={{ hooks: app.hooks }}>
      <OrderPlaced componentName="order-placed" props={{ style: 'default-order-placed' }} />
    </ExtensionProvider>,
  );
}
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const pull = () =>
  act(() => screen.UNSAFE_getByType(ScrollView).props.refreshControl.props.onRefresh());
const isRefreshing = () =>
  screen.UNSAFE_getByType(ScrollView).props.refreshControl.props.refreshing;

test.each([
  ['whom a link has led here is told of no purchase', false, /^Pedido 1400000500001-01$/],
  ['who has just paid is thanked', true, /^Código: 1400000500001-01$/],
])('a guest %s, reads the code at once and is invited to sign in', async (_, hasPaid, code) => {
  const group = await buy();
  if (hasPaid) notePaidCart(group, 'paid');
  open(group);
  expect(screen.getByText(code)).toBeTruthy();
  expect(!!screen.queryByText(/Gracias/)).toBe(hasPaid);
  expect(screen.queryByText('Volver al inicio')).toBeNull();
  press('Iniciar sesión');
  press('Ir al inicio');
  expect(mockLinkTo.mock.calls).toEqual([['/auth/signin/otp?next'], ['/home']]);
});

test('a guest who has begun to sign in and given it up is invited again', () => {
  const email = 'rosa@example.co';
  stateMachines.send('authentication', 'EMAIL_GUEST', { email });
  notePaidCart('1400000500009', 'paid');
  stateMachines.send('authentication', 'LOGIN', { user: { email: ana.email } });
  open('1400000500009');
  expect(screen.getByText(email)).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Iniciar sesión' })).toBeOnTheScreen();
});

test('a link says nothing to a guest in place of a number', () => {
  open('1. Llama al 300 123 4567');
  expect(screen.queryByText(/Llama/)).toBeNull();
});

test('a customer sees what they have bought; the phone’s way back leads home', async () => {
  await signIn();
  await storage.setItem('isPurchase', 'false');
  const group = await buy();
  // The platform needs a while until it knows the order.
  await shop.control('POST', 'faults', { match: 'orderGroup', kind: 'error', times: 2 });
  open(group);
  await screen.findByText(`Código: ${group}-01`);
  await waitFor(async () => expect(await storage.getItem('isPurchase')).toBe('true'));
  await waitFor(async () =>
    expect(await shop.control('GET', 'ads')).toMatchObject([
      { type: 'purchase', items: [{ unitPrice: expect.any(Number), quantity: 1 }] },
    ]),
  );
  // They may have entered an address in the checkout. Their own profile has no id.
  const { addressList } = stateMachines.getData('geoManager')!.context;
  expect(addressList).toMatchObject(ana.addresses);
  expect(mockNavigation.setOptions).toHaveBeenCalledWith({ gestureEnabled: false });
  jest.mocked(onPhoneBack).mock.lastCall![0]();
  useOrderAddressBackupStore.setState({ backupAddress: { street: 'Calle 8 # 9-10' } });
  press('Ver mi pedido');
  expect(mockLinkTo.mock.calls).toEqual([['/home'], [`/orders/${group}-01`]]);
  expect(useOrderAddressBackupStore.getState().backupAddress).toBeNull();
  // The home has kept a place for the order's card, before it has asked for open orders itself.
  expect(await storage.getItem('open-orders-storage')).toContain(`"main":[{"id":"${group}-01"`);
});

test('the day of the delivery is there for who comes back after a long time, if the platform has told none before', async () => {
  await signIn();
  const group = await buy();
  const read = app.hooks.useOrderPlaced!;
  app.hooks.useOrderPlaced = async (input) => {
    const { useOrderPlaced: answer } = (await read(input)) as any;
    const orders = answer.ProductSearch.map((order: object) => ({ ...order, deliveryParcels: [] }));
    return { useOrderPlaced: { ProductSearch: orders } };
  };
  open(group);
  await screen.findByText('Procesando ...');
  app.hooks.useOrderPlaced = read;
  await act(async () => jest.mocked(onLateReturn).mock.calls.forEach(([tell]) => tell()));
  await waitFor(() => expect(screen.queryAllByText('Procesando ...')).toHaveLength(0));
  expect(screen.getByText('Fecha de entrega')).toBeTruthy();
});

test('while the order can’t be read, who has just paid knows that it is placed, and can try again', async () => {
  await signIn();
  const group = await buy();
  notePaidCart(group, 'paid');
  await shop.lose('orderGroup');
  open(group);
  expect(screen.getByText(`Código: ${group}`)).toBeTruthy();
  await screen.findByText(/^Tu pedido está hecho/);
  pull();
  expect(isRefreshing()).toBe(true);
  await waitFor(() => expect(isRefreshing()).toBe(false));
  press('Ver mi pedido');
  expect(mockLinkTo).toHaveBeenCalledWith(`/orders/${group}-01`);

  await shop.control('DELETE', 'faults');
  press('Volver a intentar');
  await screen.findByText(`Código: ${group}-01`);
  await shop.lose('orderGroup');
  pull();
  await waitFor(() => expect(isRefreshing()).toBe(false));
  expect(screen.getByText(`Código: ${group}-01`)).toBeTruthy();
});

test('who has signed in with another address than they bought with reads whose the order is', async () => {
  const email = 'rosa@example.co';
  stateMachines.send('authentication', 'EMAIL_GUEST', { email });
  notePaidCart('1400000500009', 'paid');
  await signIn();
  open('1400000500009');
  expect(screen.getAllByText(email)).toHaveLength(2);
  expect(screen.queryByText(ana.email)).toBeNull();
  await screen.findByText(/^Este pedido es de rosa@example.co\. Inicia sesión/);
  press('Ver mis pedidos');
  expect(mockLinkTo).toHaveBeenCalledWith('/orders');
});

test('who opens a link to an order that they don’t have isn’t told that it is placed', async () => {
  await signIn();
  const next = String(Number(await buy()) + 1);
  await shop.lose('orderGroup');
  open(next);
  const thanks = /Gracias|PROCESANDO PAGO|está hecho/;
  expect(screen.queryByText(thanks)).toBeNull();
  // Without an answer the app can't know whether there is such an order.
  await screen.findByText('No pudimos cargar tu pedido');
  await shop.control('DELETE', 'faults');
  press('Volver a intentar');
  await screen.findByText('No encontramos este pedido');
  expect(screen.queryByText(thanks)).toBeNull();
  press('Ver mis pedidos');
  expect(mockLinkTo).toHaveBeenCalledWith('/orders');

  // The platform may know of an order only some time after the payment.
  await buy();
  press('Volver a intentar');
  await screen.findByText(`Código: ${next}-01`);
});
