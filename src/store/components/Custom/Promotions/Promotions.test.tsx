import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { Modal } from '@/device/modal';

import { openLists } from '../../../../../tests/content/hooks/openLists';
import { PromotionsList } from './PromotionsList';
import { PromotionsListUs } from './PromotionsListUs';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
  useNavigation: () => ({}),
}));
const mockOpen = jest.fn();
jest.mock('@/framework/navigation/linkTo', () => ({
  ...jest.requireActual('@/framework/navigation/linkTo'),
  linkTo: (path: string) => mockOpen(path),
}));

const { app, signIn, fail, recover, inApp } = openLists();
const failure = 'No pudimos cargar tus promociones';
const press = (name: string | RegExp) =>
  fireEvent.press(screen.getAllByRole('button', { name })[0]!);
const asked = (what: string) => app().seen.filter(([path]) => String(path).includes(what)).length;

test('a coupon leads to its products, and nothing but its own buttons closes it', async () => {
  await signIn({}, { isMember: true });
  await fail('coupons', 'error');
  render(inApp(<PromotionsList />));
  await screen.findByText(failure);
  await recover();
  press('Volver a intentar');
  await screen.findByText('06 promociones');

  press('¡Lo quiero! 20 % en frutas y verduras');
  screen.getByText('¿Cómo redimir mi promoción en tienda física?');
  screen.getByText('¿Cómo redimir mi promoción en Web y App?');
  const leave = () =>
    screen
      .UNSAFE_getAllByType(Modal)
      .find(({ props }) => props.visible)!
      .props.onRequestClose?.();
  leave();
  press('Ver Productos de la promoción');
  const name = encodeURIComponent('20 % en frutas y verduras');
  expect(mockOpen).toHaveBeenLastCalledWith(`/plp-search?collection=111&name=${name}`);
  expect(screen.queryByText('Productos de tu promoción')).toBeNull();

  press('¡Lo quiero! 15 % en carnes');
  press('Entendido');
  expect(mockOpen).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Productos de tu promoción')).toBeNull();
});

const employee = { document: '1020456789', documentType: 'CC', employeeCode: '4012345' };
async function openAsEmployee() {
  await signIn({}, employee);
  render(inApp(<PromotionsListUs />));
}

test('an employee has a code, and the products of a promotion are asked for each time', async () => {
  await openAsEmployee();
  await screen.findByText('40 12 34 5');
  await screen.findByText('Tu descuento de cada mes');

  await fail('products', 'error', { times: 3 });
  const promotion = /^¡Lo quiero! 15 %/;
  press(promotion);
  await screen.findByText('No pudimos cargarlos.');
  press('Cerrar');
  press(promotion);
  expect(screen.queryByText('No pudimos cargarlos.')).toBeNull();
  await screen.findByText('No pudimos cargarlos.');
  press('Volver a intentar');
  await screen.findByText('Ver Productos de la promoción');
  press('Cerrar');
  const before = asked('/products');
  press(promotion);
  screen.getByText('Ver Productos de la promoción');
  await waitFor(() => expect(asked('/products')).toBe(before + 1));
});

test('a code that no promotion goes with stands alone', async () => {
  const nothing = { useGetPromotionsEmployeeInfo: { status: 'success', result: null } };
  app().hooks.useGetPromotionsEmployeeInfo = async () => nothing;
  await openAsEmployee();
  await screen.findByText('40 12 34 5');
  await act(() => app().hearAll());
  expect(screen.queryByText('No pudimos cargar para qué sirve.')).toBeNull();
});

test('what of it couldn’t be read is said, and the rest stays', async () => {
  await fail('promotions-employee/code', 'error');
  await openAsEmployee();
  await screen.findByText('06 promociones');
  await screen.findByText('No pudimos cargar tu código.');
  await recover();
  press('Volver a intentar');
  await screen.findByText('40 12 34 5');
});

test('whose profile could not be read is not taken for somebody else', async () => {
  await signIn({}, employee);
  await fail('graphql', 'error');
  render(inApp(<PromotionsListUs />));
  await screen.findByText(failure);
  await recover();
  press('Volver a intentar');
  await screen.findByText('40 12 34 5');
});

test('others than employees hear whom these promotions are for, once that is certain', async () => {
  await signIn({}, { ...employee, document: '1020456700', employeeCode: undefined });
  await fail('userservice/employees', 'drop');
  render(inApp(<PromotionsListUs />));
  await screen.findByText(failure);
  await recover();
  press('Volver a intentar');
  await screen.findByText('Estas promociones son para quienes trabajan en Norvanta');
});
