/*
 * Checks that the sheet draws its chat only while it is open, and that an address outside the
 * courier's host brings a note instead of a page. `WebPage` is mocked, so its calls tell whether a
 * page was opened and with which address.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { settings } from '@/device/settings';
import { WebPage } from '@/device/webPage';

import { ChatActionSheet } from './ChatActionSheet';
import { TrackingWebView } from './TrackingWebView';

jest.mock('@/device/webPage', () => ({ WebPage: jest.fn(() => null) }));

const close = jest.fn();
const chat = `${settings.NORVANTA_COURIER_HOST}/seguimiento/7/chat`;

const draw = (isShown: boolean, chatUrl: string) => (
  <ChatActionSheet
    displayActionSheet={isShown}
    closeActionSheet={close}
    actionSheetContent={<TrackingWebView chatUrl={chatUrl} setIsVisible={close} />}
    style="chat-delivery"
  />
);

test('the chat loads once its sheet is open, and is left by its cross, the one button for that', () => {
  const { rerender } = render(draw(false, chat));
  expect(WebPage).not.toHaveBeenCalled();
  rerender(draw(true, chat));
  expect(jest.mocked(WebPage).mock.lastCall![0].uri).toBe(chat);

  // `getByRole` throws when two buttons bear this name, which holds the sheet to a single cross.
  fireEvent.press(screen.getByRole('button', { name: 'Cerrar' }));
  expect(close.mock.calls).toEqual([[false]]);
});

test('a page of somebody else is no chat', () => {
  // The calls of the test before would otherwise still count.
  jest.mocked(WebPage).mockClear();
  render(draw(true, 'https://chat.example'));
  screen.getByText('El chat todavía no está disponible');
  expect(WebPage).not.toHaveBeenCalled();
});
