import { fireEvent, render, screen } from '@testing-library/react-native';

import { pageOfPdf } from '@/device/pdf';
import { settings } from '@/device/settings';
import { WebPage } from '@/device/webPage';
import { openAddress } from '@/framework/links/openAddress';

import { WinnersPage } from './WinnersPage';

jest.mock('@/device/pdf', () => ({ pageOfPdf: jest.fn() }));
jest.mock('@/device/webPage', () => ({ WebPage: jest.fn(() => null) }));
jest.mock('@/framework/links/openAddress', () => ({ openAddress: jest.fn(async () => {}) }));
jest.mock('../HeaderCustom/HeaderCustom', () => ({ HeaderCustom: () => null }));

const show = (pdf?: string) =>
  render(<WinnersPage tickets={1} pdf={pdf} rules={{ title: 'Mecánica' }} iosTop={0.08} />);
const openList = () => fireEvent.press(screen.getByText('Ver PDF'));
const shown = () => jest.mocked(WebPage).mock.calls.map(([{ uri }]) => uri);

const pdf = 'https://norvanta.example/ganadores.pdf';

beforeEach(() => jest.clearAllMocks());

test('the list of winners opens over the page, where there is one for it', () => {
  jest.mocked(pageOfPdf).mockImplementation((address) => `${address}#seen`);
  show(pdf);
  expect(shown()).toEqual([]);
  openList();
  expect(new Set(shown())).toEqual(new Set([`${pdf}#seen`]));
  fireEvent.press(screen.getByRole('button', { name: 'Cerrar' }));
  expect(screen.queryByRole('button', { name: 'Cerrar' })).toBeNull();
  expect(openAddress).not.toHaveBeenCalled();
});

test('and elsewhere otherwise', () => {
  jest.mocked(pageOfPdf).mockReturnValue(undefined);
  show(pdf);
  openList();
  expect(openAddress).toHaveBeenCalledWith(pdf);
});

test.each([
  [`${settings.NORVANTA_WEB_STORE}/ganadores.pdf`, true],
  ['http://norvanta.example/ganadores.pdf', false],
  ['javascript:alert(1)//https://', false],
  [undefined, false],
])('a list at %s can be opened: %s', (address, canBeOpened) => {
  show(address);
  screen.getByText('Participaste 1 boletas');
  expect(screen.queryByText('Ver PDF') !== null).toBe(canBeOpened);
});
