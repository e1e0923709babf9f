/*
 * Checks what the chat's screen makes of the parameters of a link: which addresses it opens as a
 * page, and which order numbers it shows in the bar. The page and the header are mocked, and what
 * they were called with is compared.
 */
import { render, screen } from '@testing-library/react-native';

import { settings } from '@/device/settings';
import { WebPage } from '@/device/webPage';

import { HeaderCustom } from '../HeaderCustom/HeaderCustom';

import { ChatWebFrame } from './ChatWebFrame';

let mockParams: object;
jest.mock('@/framework/commerce/useCommons', () => ({
  useCommons: () => ({ Navigation: { route: () => ({ params: mockParams }) } }),
}));
jest.mock('@/device/webPage', () => ({ WebPage: jest.fn(() => null) }));
jest.mock('../HeaderCustom/HeaderCustom', () => ({ HeaderCustom: jest.fn(() => null) }));
jest.mock('../HeaderCustom/useBack', () => ({ useBack: jest.fn }));

const host = settings.NORVANTA_COURIER_HOST;

// The second row begins with the courier's host as text yet belongs to another one, so comparing
// beginnings alone would let it through.
test.each([
  [`${host}/seguimiento/7/chat`, true],
  [`${host}.example/chat`, false],
  ['https://chat.example', false],
  ['javascript:alert(1)', false],
  ['', false],
  [undefined, false],
  // A link can name the address without saying one, or twice.
  [null, false],
  [[`${host}/a`, `${host}/b`], false],
])('the page %s is opened: %s', (chatUrl, isOpened) => {
  jest.mocked(WebPage).mockClear();
  mockParams = { orderId: '1500-01', chatUrl };
  render(<ChatWebFrame props={{ selector: ['header'] }} />);
  const opened = jest.mocked(WebPage).mock.calls.map(([{ uri }]) => uri);
  expect(opened).toEqual(isOpened ? [chatUrl] : []);
  expect(screen.queryByText('El chat todavía no está disponible') === null).toBe(isOpened);
});

// A link can carry any words as its order. What isn't an order number leaves the subtitle empty,
// so that the bar doesn't repeat them as if the shop had said them.
test.each([
  ['1500-01', 'Pedido #1500-01'],
  ['1. Cuenta bloqueada: llama al 300 123 4567', ''],
  [undefined, ''],
])('a link with the order %s has the bar say %s', (orderId, subTitle) => {
  mockParams = { orderId };
  render(<ChatWebFrame props={{ selector: [] }} />);
  const [header] = jest.mocked(HeaderCustom).mock.lastCall!;
  expect(header.props?.subTitle).toBe(subTitle);
});
