/*
 * Plays a cart line's service offer through presses on the screen, with chooseOffering replaced,
 * so that the tests decide whether the cart accepts. As the real cart isn't there, a change in it
 * is played by a rerender with other facts.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { toastHost } from '@/framework/toasts/toastHost';
import { chooseOffering } from '@/state/cart/chooseOffering';
import type { CartItem } from '@/state/cart/types';

import { ToastInstallationMessage } from './ToastInstallationMessage';

jest.mock('@/framework/screens/ExtensionProvider', () => ({ useExtension: () => ({ hooks: {} }) }));
jest.mock('@/state/cart/chooseOffering', () => ({ chooseOffering: jest.fn() }));
const choose = jest.mocked(chooseOffering);
const show = jest.spyOn(toastHost, 'show').mockImplementation();

/**
 * Prices are in hundredths: 134_900_00 is shown as 134.900.
 */
const basic = { id: '1', name: 'Instalación básica', price: 89_900_00 };
const full = { id: '2', name: 'Instalación completa', price: 134_900_00 };
const line: CartItem = { id: '7', uniqueId: 'A', quantity: 1, offerings: [basic, full] };
const offer = (facts: Partial<CartItem> = {}) => (
  <ToastInstallationMessage product={{ ...line, ...facts }} />
);

const option = (name: string) => screen.getByRole('checkbox', { name: new RegExp(name) });
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const isInvited = () => screen.queryByText('¿Deseas agregar Instalación?') !== null;

beforeEach(() => {
  // Clears the recorded calls but keeps the implementations, so show stays silent.
  jest.clearAllMocks();
  render(offer());
});

test('a service is picked, dropped by a second press, and added once it was picked', async () => {
  press('¿Deseas agregar Instalación?');
  press('Añadir a la compra');
  fireEvent.press(option(basic.name));
  // The pick replaces the invitation behind the open modal before the cart knows of it.
  expect(isInvited()).toBe(false);
  fireEvent.press(option(basic.name));
  expect(isInvited()).toBe(true);
  press('Añadir a la compra');
  // Covers both presses made with nothing picked: before the first pick, and after the pick was
  // dropped.
  expect(choose).not.toHaveBeenCalled();

  fireEvent.press(option(full.name));
  choose.mockResolvedValue(true);
  await act(async () => press('Añadir a la compra'));
  expect(choose.mock.calls).toEqual([[{}, line, full]]);
  screen.rerender(offer({ selectedOffering: full, quantity: 2 }));
  // Quantity 2 brings the words for one unit; the space after the sign is a non-breaking one.
  expect(screen.getByText('$\u00a0134.900 por 1 un.')).toBeTruthy();
  expect(show).not.toHaveBeenCalled();
});

test('who closes the choice has chosen nothing', () => {
  press('¿Deseas agregar Instalación?');
  fireEvent.press(option(basic.name));
  // Several buttons can answer to this name; the last one in the tree is pressed.
  fireEvent.press(screen.getAllByRole('button', { name: 'Cerrar' }).at(-1)!);
  expect(isInvited()).toBe(true);
  expect(choose).not.toHaveBeenCalled();
});

test.each([
  ['an addition', undefined, 'No pudimos agregar este servicio. Vuelve a intentarlo.'],
  ['a removal', basic, 'No pudimos quitar este servicio. Vuelve a intentarlo.'],
])('%s that fails leaves what was there, and is told', async (_, selectedOffering, text1) => {
  screen.rerender(offer({ selectedOffering }));
  choose.mockResolvedValue(false);
  if (!selectedOffering) {
    press('¿Deseas agregar Instalación?');
    fireEvent.press(option(full.name));
  }
  await act(async () => press(selectedOffering ? `Quitar ${basic.name}` : 'Añadir a la compra'));
  // After a failed addition the pick is gone and the invitation is back; after a failed removal
  // the cart's service still stands.
  expect(isInvited()).toBe(!selectedOffering);
  expect(show.mock.calls).toMatchObject([[{ type: 'error', text1 }]]);
});
