/*
 * Checks how a form tells of a failed sign-in, with the real authentication machine and a real
 * form but recorded links and toasts. `open` draws the widget for one kind of error, `answer`
 * sends the events that a failed attempt brings, and `shown` lists which known texts are on the
 * screen. `host` and `form` are shared: `open` replaces them, so it comes before the others in a
 * test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { FormProvider, useForm } from 'react-hook-form';

import { createMachineHost } from '@/framework/machines/createMachineHost';
import { GlobalStateContext } from '@/framework/machines/GlobalStateContext';
import type { JsonRecord } from '@/framework/documents';
import { machine } from '@/state/machines/machine';
import { machineActions } from '@/state/machines/machineActions';

import { ErrorMessageAuthOtp, ErrorMessageOtp } from './ErrorMessage';

const opened: string[] = [];
jest.mock('@/framework/navigation/useLinkTo', () => {
  const linkTo = (path: string) => opened.push(path);
  return { useLinkTo: () => linkTo };
});
const told: string[] = [];
jest.mock('@/framework/toasts/topToasts', () => ({ refuse: (text: string) => told.push(text) }));
jest.spyOn(console, 'log').mockImplementation(() => {});

const description = 'Revisa lo que escribiste';
const unclear = 'Ocurrió un error. Por favor, intenta de nuevo.';
/**
 * Toasts keep the line break; the same text in a form has a space in its place.
 */
const wrongLogin = 'Los datos son incorrectos, revisa tu\n correo electrónico o contraseña.';
const wrongCode = 'El código de acceso es incorrecto\n revisa e ingresalo nuevamente.';
const warning = '¡Atención!';
const blocking = 'Usuario bloqueado';

let host: ReturnType<typeof createMachineHost>;
let form: ReturnType<typeof useForm>;

function open(name: 'login' | 'otp', Widget = ErrorMessageOtp, more: object = { description }) {
  // Emptied in place, since the mocks above write to these same arrays.
  opened.length = told.length = 0;
  host = createMachineHost({ machine, machineActions });
  // The address and the id let the tests see what closing a modal leaves of the record.
  host.send('authentication', { type: 'LOGIN', user: { email: 'ana@example.co', id: '7' } });
  function Form() {
    // Handed out so that the tests can set errors and type without drawing a field.
    form = useForm();
    return (
      <FormProvider {...form}>
        <Widget props={{ name, ...more, config: { machineName: 'authentication' }, style: '' }} />
      </FormProvider>
    );
  }
  render(
    <GlobalStateContext value={host}>
      <Form />
    </GlobalStateContext>,
  );
}

/** What the hooks of a sign-in tell the machine of an answer. */
function answer(id: 'login' | 'otp', message: string, authStatus: JsonRecord = {}) {
  const send = (type: string, payload?: object) =>
    host.send('authentication', { type, ...payload });
  // All in one `act`, so nothing is drawn between the error and ERROR_CLEAN: a widget that read
  // the error only when drawn would miss it.
  act(() => {
    send('LOGIN');
    // Comes before the error, because the widget looks at the user's message when it hears of one.
    send('SAVE_AUTHSTATUS', { authStatus: { message, ...authStatus } });
    send(id === 'otp' ? 'OTP_ERROR' : 'LOGIN_ERROR', { errorMessage: { id, message } });
    send('ERROR_CLEAN');
  });
}

/**
 * The order is that of this list, whatever the screen's: the warning of a last try gives
 * [description, warning].
 */
const shown = () =>
  [description, unclear, warning, blocking].filter((text) => screen.queryByText(text));
const lastTry = { lastAttemptAvailable: true };

// After its title a row has the kind that the widget answers, the arguments of `answer`, the
// toasts and the texts. In the last row an `otp` widget hears of a `login` error: it sets no text,
// and so the last try brings no warning either.
test.each<[string, 'login' | 'otp', Parameters<typeof answer>, string[], string[]]>([
  ['a wrong password', 'login', ['login', 'WrongCredentials'], [wrongLogin], [description]],
  ['a wrong code', 'otp', ['otp', 'WrongCredentials'], [wrongCode], [description]],
  [
    'one more wrong code blocks',
    'otp',
    ['otp', 'WrongCredentials', lastTry],
    [wrongCode],
    [description, warning],
  ],
  ['a blocked address', 'otp', ['otp', 'BlockedUser'], [], [blocking]],
  ['no answer', 'login', ['login', 'authStatus'], [], [unclear]],
  ['what another one answers for', 'otp', ['login', 'WrongCredentials', lastTry], [], []],
])('%s', (_, name, given, toasts, texts) => {
  open(name);
  answer(...given);
  expect([told, shown()]).toEqual([toasts, texts]);
});

test('the quiet one leaves out the toast for a wrong password', () => {
  open('login', ErrorMessageAuthOtp);
  answer('login', 'WrongCredentials');
  expect([told, shown()]).toEqual([[], [description]]);
});

test('an error stands until the customer types, and gives way to one of a field', () => {
  open('login');
  answer('login', 'WrongCredentials');
  // Without the type that marks a refusal this counts as an error of the form's own, which hides
  // the text but doesn't drop it.
  act(() => form.setError('email', { message: 'Escribe tu correo' }));
  expect(shown()).toEqual([]);
  act(() => form.clearErrors());
  expect(shown()).toEqual([description]);
  act(() => {
    const { onChange } = form.register('email');
    onChange({ type: 'change', target: { name: 'email', value: 'a' } });
  });
  expect(shown()).toEqual([]);
});

test('the wrong field has the text of the toast, until the customer types in any', () => {
  // With `field` the text goes to that field, so no line of its own is drawn, though the warning
  // still is.
  open('login', ErrorMessageOtp, { field: 'password' });
  answer('login', 'WrongCredentials', lastTry);
  const inLine = 'Los datos son incorrectos, revisa tu correo electrónico o contraseña.';
  expect(form.getFieldState('password')).toMatchObject({ error: { message: inLine } });
  expect([told, shown(), screen.queryByText(inLine)]).toEqual([[wrongLogin], [warning], null]);
  act(() => {
    // The address is typed in, not the password, and the password's error has to go all the same.
    const { onChange } = form.register('email');
    onChange({ type: 'change', target: { name: 'email', value: 'a' } });
  });
  expect(form.getFieldState('password').invalid).toBe(false);
  expect(shown()).toEqual([]);
});

const state = () => host.read('authentication')?.context.user;

test('who closes the blocking signs in anew, with their address', () => {
  open('login');
  answer('login', 'BlockedUser');
  fireEvent.press(screen.getByText('Volver'));
  expect([shown(), opened]).toEqual([[], ['/auth/signin/classic']]);
  // `toEqual` also proves that the id and the message are gone.
  expect(state()).toEqual({ email: 'ana@example.co' });
});

test('who was warned can choose another password, and is warned again the next time', () => {
  open('login');
  answer('login', 'WrongCredentials', lastTry);
  fireEvent.press(screen.getByText('¿Olvidaste tu contraseña?'));
  expect([shown(), opened]).toEqual([[], ['/auth/recover/vtex-auth-password']]);
  // The main button, unlike closing, doesn't clear the record.
  expect(state()).toMatchObject({ id: '7', message: 'WrongCredentials' });
  // The same answer saves a new record, and the modal was closed only for the old one.
  answer('login', 'WrongCredentials', lastTry);
  expect(shown()).toEqual([description, warning]);
});

test('an address to which no code could be sent is blocked without any error', () => {
  open('otp');
  const authStatus = { isBlockedResponse: true, message: 'BlockedUser' };
  // No LOGIN_ERROR or OTP_ERROR follows, so `isBlockedResponse` alone has to open the modal.
  act(() => void host.send('authentication', { type: 'SAVE_AUTHSTATUS', authStatus }));
  expect(shown()).toEqual([blocking]);
});
