import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { AuthTwoSendCode } from './chainSteps';

const email = 'ana@example.co';
const mockChain = jest.fn();
const mockPlatform = jest.fn();
const mockLinkTo = jest.fn();
const mockHooks = {
  useAccounts: async () => ({ useAccounts: [{ email }] }),
  useAuthVtexSendCodeOtp: mockChain,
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
const started = { useStartSigninWithOtp: { authenticationToken: 'token' } };
const refused = { useStartSigninWithOtp: { refused: true } };

test.each([
  ['a customer', { message: 'OTP enviado exitosamente.' }, null, 0, null],
  ['who is blocked', { error: 'El usuario está bloqueado temporalmente.' }, null, 0, /bloqueado/],
  ['whom the service cannot serve', { error: 'Error' }, null, 0, /^Ocurrió un error/],
  ['a guest who has bought', unknown, started, 1, null],
  ['such a guest without a connection', unknown, null, 1, /^Ocurrió un error/],
  ['such a guest whom the platform refuses', unknown, refused, 1, /^El código de acceso/],
])('the platform mails no code but to guests: %s', async (_, answer, platform, times, said) => {
  jest.clearAllMocks();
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
