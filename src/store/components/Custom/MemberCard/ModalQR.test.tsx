import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { logAttributionEvent } from '@/device/attribution';
import { CoverProvider } from '@/device/modal/Coverable';

import { ModalQR } from './ModalQR';

const mockUser = { document: '1020', firstName: 'Ana', email: 'ana@example.co', birthDate: '1990' };
const mockLinkTo = jest.fn();
jest.mock('@/framework/commerce/useCommons', () => ({
  useCommons: () => ({
    StateMachine: { getData: () => ({ context: { user: mockUser } }) },
    Navigation: { linkTo: mockLinkTo },
  }),
}));
jest.mock('@/device/attribution', () => ({ logAttributionEvent: jest.fn(async () => 'ok') }));

test.each([
  [true, 'af_is_ambrelClient_v3', 'Salir', 'Cerrar'],
  [false, 'af_no_ambrelClient_v3', 'Cerrar', 'Salir'],
])('member: %s; each opening is reported once, as %s', (isAmbrelClient, event, closes, lacks) => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.mocked(logAttributionEvent).mockClear();
  const close = jest.fn();
  const card = <ModalQR showModalQR setShowModalQR={close} isAmbrelClient={isAmbrelClient} />;
  render(card).rerender(card);
  expect(jest.mocked(logAttributionEvent).mock.calls).toEqual([
    [
      event,
      { af_content_id: '1020', af_content: 'Ana', af_email: 'ana@example.co', af_date_b: '1990' },
    ],
  ]);
  expect(screen.queryByRole('button', { name: lacks })).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: closes }));
  expect(close).toHaveBeenCalledWith(false);
});

test('a member without a document is led to where they can say it, and sees no code', () => {
  const close = jest.fn();
  jest.replaceProperty(mockUser, 'document', ' ');
  render(<ModalQR showModalQR setShowModalQR={close} isAmbrelClient />);
  expect(screen.queryByLabelText('Código QR')).toBeNull();
  fireEvent.press(screen.getByText('Ir a Mis datos'));
  expect(close).toHaveBeenCalledWith(false);
  expect(mockLinkTo).toHaveBeenCalledWith('/my-account/customer');
});

test('who loses the signal at the till keeps the card that is open, and nothing else', () => {
  const draw = (isMember: boolean) => (
    <CoverProvider value={<Text>Sin conexión</Text>}>
      <ModalQR showModalQR setShowModalQR={jest.fn()} isAmbrelClient={isMember} />
    </CoverProvider>
  );
  render(draw(true));
  expect(screen.queryByText('Sin conexión')).toBeNull();
  screen.getByRole('button', { name: 'Salir' });

  screen.rerender(draw(false));
  screen.getByText('Sin conexión');
});
