import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, ScrollView, StyleSheet } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { FormEmailValidate } from '../SignIn/FormEmailValidate';
import { ModalGuestEmail } from './ModalGuestEmail';

const steps: unknown[][] = [];
const mockStep =
  (name: string) =>
  (...given: unknown[]) =>
    void steps.push([name, ...given]);

let mockUser: object | undefined;
let mockHasOffer = false;
const mockLookUp = jest.fn();
const mockOpenCheckout = jest.fn();
jest.mock('@/framework/screens/ExtensionProvider', () => ({
  useExtension: () => ({ hooks: { useValidateExistAccount: mockLookUp } }),
}));
jest.mock('@/framework/commerce/useCommons', () => ({
  useCommons: () => ({
    StateMachine: {
      getData: () => ({ context: { user: mockUser } }),
      send: mockStep('send'),
    },
    Navigation: { linkTo: mockStep('open') },
  }),
}));
jest.mock('@/framework/toasts/topToasts', () => ({
  refuse: (text: string) => mockStep('refuse')(text),
}));
jest.mock('@/state/checkout/lastCraving/useLastCraving', () => ({
  hasLastCraving: () => mockHasOffer,
}));
jest.mock('@/state/signIn/enterFromHere', () => ({
  enterFromHere: () => mockStep('sign in from here')(),
}));
jest.mock('@/state/checkout/openCheckout', () => ({ openCheckout: () => mockOpenCheckout() }));

const answer = (...accounts: object[]) => ({ useValidateExistAccount: accounts });
const asGuest = ['send', 'authentication', 'EMAIL_GUEST', { email: 'ana@example.co' }];
const toast = ['refuse', 'El correo electrónico ya se encuentra\n registrado en Norvanta.'];

beforeEach(() => {
  steps.length = 0;
  mockUser = undefined;
  mockHasOffer = false;
  mockLookUp.mockReset().mockResolvedValue(answer());
  mockOpenCheckout.mockReset().mockImplementation(async () => void steps.push(['checkout']));
});

const sheet = (modalProductListQuery: number | '' = '') => (
  <ModalGuestEmail
    showModalGuestEmail
    setShowModalGuestEmail={mockStep('show e-mail')}
    setModalLastCraving={mockStep('show offer')}
    style="default-cartSummary"
    modalProductListQuery={modalProductListQuery}
  />
);
const open = (collection?: number | '') => render(sheet(collection));
const field = () => screen.getByLabelText('Correo eléctronico');
const press = (name: string) => act(async () => fireEvent.press(screen.getByText(name)));
const enter = (email: string) => {
  fireEvent.changeText(field(), email);
  return press('Continuar');
};

const toCheckout = [['checkout'], ['show offer', false], ['show e-mail', false]];
test.each<[string, number | '', boolean, unknown[][]]>([
  [
    'the last offer',
    811,
    true,
    [
      ['show offer', true],
      ['show e-mail', false],
    ],
  ],
  ['the checkout, without an offer', 811, false, toCheckout],
  ['the checkout, with goods that no offer goes with', '', true, toCheckout],
])('a new guest goes on to %s', async (_, collection, hasOffer, way) => {
  mockHasOffer = hasOffer;
  open(collection);
  // The blank that a keyboard adds isn't part of the address.
  await enter('ana@example.co ');
  expect(mockLookUp.mock.lastCall[0]).toMatchObject({ env: { email: 'ana@example.co' } });
  expect(steps).toEqual([asGuest, ...way]);
});

test('who has an account signs in, or takes another address', async () => {
  mockLookUp.mockResolvedValue(answer({ email: 'ana@example.co' }));
  open();
  await enter('ana@example.co');
  expect(steps).toEqual([asGuest, toast]);

  mockUser = { email: 'ana@example.co' };
  await press('Volver');
  expect(field().props.value).toBe('ana@example.co');
  await press('Continuar');
  steps.length = 0;
  await press('Continuar');
  expect(steps).toEqual([['show e-mail', false], ['sign in from here']]);
});

test('an open keyboard, which covers the system’s line, is right below the form', () => {
  const insets = { top: 47, bottom: 34, left: 0, right: 0 };
  render(<SafeAreaInsetsContext value={insets}>{sheet()}</SafeAreaInsetsContext>);
  const room = () =>
    StyleSheet.flatten(screen.UNSAFE_getByType(ScrollView).props.contentContainerStyle)
      .paddingBottom;
  expect(room()).toBe(58);
  act(() => void DeviceEventEmitter.emit('keyboardDidShow', {}));
  expect(room()).toBe(24);
  act(() => void DeviceEventEmitter.emit('keyboardDidHide', {}));
  expect(room()).toBe(58);
});

test('an address that is none is never looked up', async () => {
  open();
  fireEvent.changeText(field(), 'ana@exam');
  expect(screen.getByText('Debe ser un email válido')).toBeTruthy();
  await press('Continuar');
  expect(mockLookUp).not.toHaveBeenCalled();
  fireEvent.changeText(field(), 'ana@example.co');
  expect(screen.queryByText('Debe ser un email válido')).toBeNull();
});

test.each([
  ['no answer', null],
  ['a refusal', { useValidateExistAccount: { refused: true, message: 'Forbidden' } }],
  ['no list', { useValidateExistAccount: {} }],
])('after %s the customer can try again with what they typed', async (_, failure) => {
  mockLookUp.mockResolvedValue(failure);
  open();
  await enter('ana@example.co');
  const unclear = 'Ocurrió un error. Por favor, intenta de nuevo.';
  expect(screen.getByText(unclear)).toBeTruthy();
  expect(field().props.value).toBe('ana@example.co');
  expect(steps.splice(0)).toEqual([['refuse', unclear]]);
  mockLookUp.mockResolvedValue(answer());
  await press('Continuar');
  expect(steps).toEqual([asGuest, ...toCheckout]);
});

test('a second tap asks nothing, and after closing no answer leads anywhere', async () => {
  let reply = (_: object) => {};
  mockLookUp.mockReturnValue(new Promise((resolve) => (reply = resolve)));
  const { unmount } = open();
  fireEvent.changeText(field(), 'ana@example.co');
  const button = screen.getByText('Continuar');
  await act(async () => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  expect(mockLookUp).toHaveBeenCalledTimes(1);
  unmount();
  await act(async () => reply(answer()));
  expect(steps).toEqual([]);
});

test.each<[string, object[], unknown[][]]>([
  [
    'a new address goes on',
    [],
    [
      ['send', 'authentication', 'LOGIN', { user: { email: 'ana@example.co' } }],
      ['open', '/auth/signup/second-step'],
    ],
  ],
  ['a known one is told', [{ email: 'ana@example.co' }], [toast]],
])('in a sign-up %s', async (_, accounts, expected) => {
  mockLookUp.mockResolvedValue(answer(...accounts));
  const props = {
    context: 'useValidateExistAccount',
    route: 'register',
    buttonText: 'Continuar',
    placeholderBox: 'Correo eléctronico',
    style: 'validate-guest-email',
  } as const;
  render(<FormEmailValidate props={props} />);
  await enter('ana@example.co');
  expect(steps).toEqual(expected);
});
