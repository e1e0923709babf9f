/*
 * Checks the password form with a real field and button but with the sign-in, the hooks and the
 * screen's services mocked. One run goes from typing through a refusal to typing again, and
 * follows what the sign-in and the form's hook are given and when the error goes.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { FormInput } from '@/store/components/common/StoreForm/fields/FormInput';
import { SubmitButton } from '@/store/components/common/StoreForm/SubmitButton';

import { AuthTwoStoreForm } from './AuthTwoStoreForm';

const mockEnter = jest.fn();
const mockHooks = { useNews: jest.fn() };
jest.mock('@/framework/styles/StyleguideProvider', () => ({
  useStyleguide: () => ({ theme: { palette: { error: {}, success: {}, primary: {} } } }),
}));
jest.mock('@/framework/screens/ExtensionProvider', () => ({
  useExtension: () => ({ hooks: mockHooks }),
}));
jest.mock('@/framework/commerce/useCommons', () => ({
  useCommons: () => ({ StateMachine: { send: () => {} } }),
}));
jest.mock('@/framework/toasts/topToasts', () => ({ refuse: jest.fn() }));
// The wrapper looks `mockEnter` up when it is called: Jest hoists this mock above the imports, so
// its factory runs before the constant has a value.
jest.mock('@/state/signIn/enterAccount', () => ({
  enterAccount: (...given: unknown[]) => mockEnter(...given),
}));
jest.mock('@/framework/screens/useChildren', () => ({
  useChildren: ({ children }: { children: unknown }) => children,
}));

const fields: any = [
  <FormInput key="login" props={{ name: 'login', placeholder: 'Correo' }} />,
  <FormInput key="password" props={{ name: 'password', placeholder: 'Contraseña' }} />,
  <SubmitButton key="submit" props={{ buttonText: 'Entrar' }} />,
];
const typeIn = (label: string, text: string) =>
  act(async () => fireEvent.changeText(screen.getByLabelText(label), text));

test('a refusal stands at the password until something is typed, and the hook of the form has its values', async () => {
  mockEnter.mockResolvedValue('No es\n correcta.');
  // The hook's `subscriber` is to be filled from the field `login`.
  const parseInput = { to: { subscriber: '{login}' } };
  render(<AuthTwoStoreForm props={{ context: 'useNews', parseInput }}>{fields}</AuthTwoStoreForm>);
  await typeIn('Correo', 'Ana@example.co ');
  await typeIn('Contraseña', ' Mango 42 ');
  await act(async () => fireEvent.press(screen.getByLabelText('Entrar')));

  // The address is trimmed and in lower case, while the password keeps its blanks, which may be
  // part of it.
  const entry = { email: 'ana@example.co', password: ' Mango 42 ' };
  expect(mockEnter).toHaveBeenCalledWith('password', entry, expect.anything());
  // The hook gets the address as typed, with its capital and the blank at its end.
  expect(mockHooks.useNews).toHaveBeenCalledWith({
    subscriber: 'Ana@example.co ',
    hooks: mockHooks,
  });
  // The line break and the blank after it have become one space.
  screen.getByText('No es correcta.');
  // Another address clears the error too, since that may have been what was wrong.
  await typeIn('Correo', 'eva@example.co');
  expect(screen.queryByText('No es correcta.')).toBeNull();
});
