import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { recoverPasswordEmailValidate as Step } from './platformSteps';

const mockFind = jest.fn();
const mockStart = jest.fn();
const mockHooks = { useValidateExistAccount: mockFind, useStartRecoverPasswordWithOTP: mockStart };
jest.mock('@/framework/screens/ExtensionProvider', () => ({
  useExtension: () => ({ hooks: mockHooks }),
}));
jest.mock('@/framework/commerce/useCommons', () => ({
  useCommons: () => ({ StateMachine: { getData: () => null } }),
}));
jest.mock('@/framework/toasts/topToasts', () => ({ refuse: jest.fn() }));

const props = {
  context: 'useValidateExistAccount',
  contextSendOTP: 'useStartRecoverPasswordWithOTP',
  placeholderBox: 'Correo',
  buttonText: 'Enviar código',
  style: '',
};
const email = 'ana@example.co';
const unknown = 'El correo electrónico no se encuentra registrado en Norvanta.';
const unclear = 'Ocurrió un error. Por favor, intenta de nuevo.';

test.each<[string, string, object[], object | null, string | undefined]>([
  ['goes on', email, [{ email }], {}, undefined],
  ['that nobody has is told', email, [], {}, unknown],
  ['to which no code was sent can be tried again', email, [{ email }], null, unclear],
  // The web store knows no addresses with a plus.
  ['with a plus is none', 'ana+1@example.co', [], {}, 'Debe ser un email válido'],
])('an address %s', async (_, typed, accounts, started, said) => {
  mockFind.mockReset().mockResolvedValue({ useValidateExistAccount: accounts });
  mockStart.mockReset().mockResolvedValue(started);
  render(<Step props={props} />);
  fireEvent.changeText(screen.getByLabelText('Correo'), typed);
  await act(async () => fireEvent.press(screen.getByText('Enviar código')));
  const inputs = mockStart.mock.calls.map(([{ input }]) => input);
  expect(inputs).toEqual(accounts.length > 0 ? [email] : []);
  for (const text of [unknown, unclear, 'Debe ser un email válido']) {
    expect([text, !!screen.queryByText(text)]).toEqual([text, text === said]);
  }
});
