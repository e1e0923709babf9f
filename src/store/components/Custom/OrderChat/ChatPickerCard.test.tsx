/*
 * Checks whom the card names for an order, by store, step and seller, and that its button opens
 * the chat with the right order and address. The people come from mocked hooks that read
 * `mockPeople` when they are called, so each row sets its variables before it renders.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { settings } from '@/device/settings';
import { linkTo } from '@/framework/navigation/linkTo';

import { ChatPickerCard } from './ChatPickerCard';

/**
 * Has a query of its own, whose `&` would cut the address short if it weren't encoded within the
 * link.
 */
const chat = `${settings.NORVANTA_COURIER_HOST}/seguimiento/7/chat?a=1&b=2`;
const luz = { first_name: 'Luz', last_name: 'Ospina' };
const andres = { first_name: 'Andrés' };
const nobody = { first_name: '', last_name: '' };

let mockIsExpress: boolean;
let mockPeople: object[];
/**
 * Each hook answers under its own name. Places 0 and 1 take the picker and the driver from
 * `mockPeople`; place 2 has nobody there and falls back to the chat's address.
 */
const mockHooks = Object.fromEntries(
  ['useGetCurrentPicker', 'useGetCurrentMotorized', 'useGetChatDelivery'].map((name, place) => [
    name,
    async () => ({ [name]: mockPeople[place] ?? { url: chat } }),
  ]),
);
jest.mock('@/framework/screens/ExtensionProvider', () => ({
  useExtension: () => ({ hooks: mockHooks }),
}));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));
jest.mock('@/framework/navigation/linkTo', () => ({ linkTo: jest.fn() }));
jest.mock('@/state/store/useIsExpress', () => ({ useIsExpress: () => mockIsExpress }));
jest.useFakeTimers();

/**
 * With this seller the picker isn't named even in the main store, while the driver still is.
 */
const expressSeller = 'norvantaswl1013vrumo';

test.each([
  ['main', 'DESPACHO', undefined, [luz, nobody], 'Luz Ospina'],
  ['main', 'DESPACHO', undefined, [luz, andres], 'Andrés'],
  ['main', 'DESPACHO', undefined, [nobody, nobody], undefined],
  ['main', 'DESPACHO', expressSeller, [luz, nobody], undefined],
  ['main', 'DESPACHO', expressSeller, [luz, andres], 'Andrés'],
  ['express', 'DESPACHO', undefined, [luz, andres], undefined],
  ['express', 'ALISTAMIENTO', undefined, [luz, nobody], undefined],
  ['express', 'LLEGADA A PUNTO', undefined, [luz, andres], 'Andrés'],
  ['express', 'ENTREGA', undefined, [luz, andres], 'Andrés'],
])('%s store, %s, seller %s, %j: %s', async (store, step, seller, people, name) => {
  mockIsExpress = store === 'express';
  mockPeople = people;
  render(<ChatPickerCard orderId="1500-01" statusOrder={step} seller={seller} />);
  // Lets the answers of the hooks arrive under the fake timers, without moving the time on to
  // another round of asking.
  await act(() => jest.advanceTimersByTimeAsync(0));
  if (!name) return expect(screen.toJSON()).toBeNull();
  screen.getByText(name);
  screen.getByText(name === 'Andrés' ? 'Tu repartidor asignado' : 'Tu alistador asignado');

  fireEvent.press(screen.getByRole('button', { name: `Escribirle a ${name}` }));
  const [path] = jest.mocked(linkTo).mock.lastCall!;
  const { searchParams } = new URL(path, 'https://app.example');
  // `searchParams` decodes the values, so this shows that the address survives the way through the
  // link whole.
  expect(Object.fromEntries(searchParams)).toEqual({ orderId: '1500-01', chatUrl: chat });
});
