import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { refuse } from '@/framework/toasts/topToasts';

import { AuthTwoRecoveryPasswordEmail, AuthTwoSendCode } from './chainSteps';

const email = 'ana@example.co';
const mockChain = jest.fn();
const mockPlatform = jest.fn();
const mockLinkTo = jest.fn();
const mockHooks = {
  useAccounts: async () => ({ useAccounts: [{ email }] }),
  useAuthVtexSendCodeOtp: mockChain,
  useAuthVtexRecoveryPassword: mockChain,
  useStartSigninWithOtp: mockPlatform,
};
jest.mock('@/framework/screens/ExtensionProvider', () => ({
  useExtension: () => ({ hooks: mockHooks }),
}));
jest.mock('@/framework/commerce/useCommons', () => ({
  useCommons: () => ({
    StateMachine: { getData: () => null, send: jest.fn() },
    Navigation: { linkTo: mockLinkTo },
  }),
}));
jest.mock('@/framework/toasts/topToasts', () => ({ refuse: jest.fn() }));

const props = { context: 'useAccounts', placeholderBox: 'Correo', buttonText: 'Enviar', style: '' };
const unknown = { error: 'El correo o la contraseña es incorrecta.' };
const isBlocked = { error: 'El usuario está bloqueado temporalmente.' };
const started = { useStartSigninWithOtp: { authenticationToken: 'token' } };
const refused = { useStartSigninWithOtp: { refused: true } };

beforeEach(() => jest.clearAllMocks());

test.each([
  ['a customer', { message: 'OTP enviado exitosamente.' }, null, 0, null],
  ['who is blocked', isBlocked, null, 0, /bloqueado/],
  ['whom the service cannot serve', { error: 'Error' }, null, 0, /^Ocurrió un error/],
  ['a guest who has bought', unknown, started, 1, null],
  ['such a guest without a connection', unknown, null, 1, /^Ocurrió un error/],
  ['such a guest whom the platform refuses', unknown, refused, 1, /^El código de acceso/],
])('the platform mails no code but to guests: %s', async (_, answer, platform, times, said) => {
  mockChain.mockResolvedValue({ useAuthVtexSendCodeOtp: answer });
  mockPlatform.mockResolvedValue(platform);
  render(<AuthTwoSendCode props={props} />);
  fireEvent.changeText(screen.getByLabelText('Correo'), email);
  await act(async () => fireEvent.press(screen.getByText('Enviar')));
  expect(mockPlatform.mock.calls.map(([{ input }]) => input)).toEqual(Array(times).fill(email));
  expect(mockLinkTo).toHaveBeenCalledTimes('message' in answer ? 1 : 0);
  expect(!!screen.queryByText(/bloqueado|^Ocurrió|^El código/)).toBe(!!said);
  if (said) screen.getByText(said);
});

test.each([
  ['a guest who has bought is mailed a code by the platform', unknown, false, [1, 0]],
  ['who is blocked is told so', isBlocked, false, [0, 1]],
  ['who has left hears nothing more', unknown, true, [0, 0]],
])('of those who want another password, %s', async (_, answer, leaves, times) => {
  let give = (_: object) => {};
  mockChain.mockReturnValue(new Promise((resolve) => (give = resolve)));
  mockPlatform.mockResolvedValue(started);
  render(<AuthTwoRecoveryPasswordEmail props={props} />);
  fireEvent.changeText(screen.getByLabelText('Correo'), email);
  await act(async () => void fireEvent.press(screen.getByText('Enviar')));
  if (leaves) screen.unmount();
  await act(async () => give({ useAuthVtexRecoveryPassword: answer }));
  const told = jest.mocked(refuse);
  expect([mockPlatform, told].map(({ mock }) => mock.calls.length)).toEqual(times);
});
