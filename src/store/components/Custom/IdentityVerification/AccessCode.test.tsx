/*
 * Tests the identity check from the typed document to the accepted code, and the block that opens
 * it on a screen. The service is a set of mocked hooks whose answers each test sets before it
 * presses anything, while the state code between the hooks and the components runs for real. The
 * helpers at the top walk through the two steps, so enterDocument has to come before enterCode.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { AccessCode } from './AccessCode';
import { AddressActionSheet } from './ActionSheetUserValidation';

/**
 * Jest lifts its mock factories above the imports and lets them use outer variables only if their
 * names begin with "mock". The factories read these inside functions, thus when a component calls
 * them and not while the modules load.
 */
const mockHooks: Record<string, jest.Mock> = {};
const mockOpen = jest.fn();
let mockIsExpress = false;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // The sheet is open only on a focused screen, and no navigator is drawn here to give it the
  // focus.
  useIsFocused: () => true,
}));
jest.mock('@/framework/screens/ExtensionProvider', () => ({
  useExtension: () => ({ hooks: mockHooks }),
}));
jest.mock('@/framework/commerce/useCommons', () => ({
  useCommons: () => ({ Navigation: { linkTo: mockOpen } }),
}));
jest.mock('@/state/store/activeSalesChannel', () => ({ isExpressActive: () => mockIsExpress }));

const success = { status: 'success' };
const error = { status: 'error' };
const contact = { phone: '300 111 2233', email: 'ana@example.co', timeToResend: 60 };

/** What the service answers from now on; nothing stands for a lost connection. */
const answers = (hook: string, answer?: object) =>
  mockHooks[hook]!.mockResolvedValue(answer && { [hook]: answer });

beforeEach(() => {
  // Fresh mocks on the same object, so that calls counted in one test don't reach the next. A hook
  // without an answer returns undefined.
  for (const hook of ['useGetPersonalData', 'useGetHaveData', 'useSendOtpVerify', 'useVerifyOtp'])
    mockHooks[hook] = jest.fn();
  answers('useGetHaveData', success);
  answers('useSendOtpVerify', { result: contact });
  mockOpen.mockClear();
});
// Stands here and not at the end of the test with fake timers, so that the clock comes back even
// when that test fails.
afterEach(() => jest.useRealTimers());

/**
 * Takes the first match, as a name may occur more than once. The async act lets the answers settle
 * before the test goes on.
 */
const press = (name: string | RegExp) =>
  act(async () => fireEvent.press(screen.getAllByRole('button', { name })[0]!));
const type = (label: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(label), text);
const canGoOn = () => !screen.getByLabelText('Continuar').props.accessibilityState.disabled;

async function enterDocument() {
  await press(/^Tipo de documento/);
  await press(/^\(CE\)/);
  // Five digits are too few to go on. The dots and the blank at the end don't count: "52.000.111 "
  // is sent as 52000111.
  type('Número de documento', '52.000');
  expect(canGoOn()).toBe(false);
  type('Número de documento', '52.000.111 ');
  await press('Continuar');
}

async function enterCode(code: string) {
  type('Código de acceso', code);
  await press('Continuar');
}

test('a customer proves with the code that was sent that the document is theirs', async () => {
  const setStatus = jest.fn();
  render(<AccessCode setStatus={setStatus} />);
  await enterDocument();
  // The number and the address are masked: who typed the document may be somebody else.
  expect(screen.getByText(/Hemos enviamos/)).toHaveTextContent(
    'Hemos enviamos el código de acceso al número ••• ••• 2233 y también a•••@example.co',
  );

  answers('useVerifyOtp', success);
  await enterCode('012 345');
  const document = { documentType: 'CE', documentNumber: '52000111' };
  expect(mockHooks.useGetHaveData!.mock.lastCall[0].input).toEqual(document);
  // The code goes out as a number, so "012 345" loses its blank and its leading zero and becomes
  // 12345.
  expect(mockHooks.useVerifyOtp!.mock.lastCall[0].input).toEqual({ ...document, otpCode: 12345 });
  // One call in all, and with false: entering the document alone must not report success.
  expect(setStatus.mock.calls).toEqual([[false]]);
});

test('the keyboard’s key goes on as the button does, once there is enough to send', async () => {
  const setStatus = jest.fn();
  render(<AccessCode setStatus={setStatus} />);
  const pressKey = (label: string) =>
    act(async () => fireEvent(screen.getByLabelText(label), 'submitEditing'));
  await press(/^Tipo de documento/);
  await press(/^\(CC\)/);
  type('Número de documento', '52000');
  // The keyboard's key can be pressed while the button is disabled, so it needs a check of its
  // own.
  await pressKey('Número de documento');
  expect(mockHooks.useGetHaveData).not.toHaveBeenCalled();
  type('Número de documento', '52000111');
  await pressKey('Número de documento');

  answers('useVerifyOtp', success);
  type('Código de acceso', '123456');
  await pressKey('Código de acceso');
  expect(setStatus.mock.calls).toEqual([[false]]);
});

// Each row spoils one of the two calls that the document step makes. An answer without a result
// counts as no word of a code, even though the service did reply.
test.each<[string, string, object | undefined, RegExp]>([
  ['a document that nobody knows', 'useGetHaveData', error, /^No encontramos este documento/],
  ['no answer about it', 'useGetHaveData', undefined, /^No pudimos comunicarnos/],
  ['no word of a code', 'useSendOtpVerify', error, /^No pudimos comunicarnos/],
])('%s leaves the customer at the document, who hears of it', async (_, hook, answer, text) => {
  const setStatus = jest.fn();
  render(<AccessCode setStatus={setStatus} />);
  answers(hook, answer);
  await enterDocument();
  expect(screen.getByText(text)).toBeTruthy();
  expect(setStatus).not.toHaveBeenCalled();
  answers('useGetHaveData', success);
  // A result without a phone or an email still opens the code step, with general words in the
  // place of the address.
  answers('useSendOtpVerify', { result: {} });
  await press('Continuar');
  expect(screen.getByText(/a tu correo electrónico/)).toBeTruthy();
  expect(screen.queryByText(text)).toBeNull();
});

test('three wrong codes lead to customer service, and a lost answer is none of them', async () => {
  render(<AccessCode setStatus={jest.fn()} />);
  await enterDocument();
  answers('useVerifyOtp');
  await enterCode('111111');
  expect(screen.getByText(/^No pudimos comunicarnos/)).toBeTruthy();
  expect(screen.queryByText(/^Quedan/)).toBeNull();

  answers('useVerifyOtp', error);
  // The code is still in its field, so each further press sends the same one again: 2 attempts
  // left, then 1, then the notice.
  await press('Continuar');
  expect(screen.getByText('Quedan 2 intentos')).toBeTruthy();
  expect(screen.getByText('El código es incorrecto')).toBeTruthy();
  await press('Continuar');
  expect(screen.getByText('Quedan 1 intento')).toBeTruthy();
  await press('Continuar');
  await press('Contactanos');
  // Closing the notice gives the attempts back and clears the error, so neither text is left.
  expect(screen.queryByText(/^Quedan/)).toBeNull();
  expect(screen.queryByText('El código es incorrecto')).toBeNull();
});

test('another code can be had after the wait that the service asks for', async () => {
  // Comes before the drawing, so that the countdown starts on the fake clock.
  jest.useFakeTimers();
  render(<AccessCode setStatus={jest.fn()} />);
  await enterDocument();
  expect(screen.getByText('Reenviar código en 60 segundos')).toBeTruthy();
  act(() => jest.advanceTimersByTime(59_000));
  // After 59 of the 60 seconds the button is still disabled, and the press must not send a second
  // code.
  await press('Reenviar código en 1 segundos');
  expect(mockHooks.useSendOtpVerify).toHaveBeenCalledTimes(1);
  act(() => jest.advanceTimersByTime(1000));
  await press('Reenviar código');
  expect(mockHooks.useSendOtpVerify).toHaveBeenCalledTimes(2);
});

test.each([
  [false, '/home'],
  [true, '/vrumo/home_vrumo'],
])('whoever gives up goes home (express store: %s)', async (isExpress, path) => {
  mockIsExpress = isExpress;
  render(<AccessCode setStatus={jest.fn()} />);
  await press('Cerrar');
  await press('Si, llévame al Inicio');
  expect(mockOpen).toHaveBeenCalledWith(path);
});

// The sheet starts open in every row, so the last two show that the answer closes it. No answer at
// all closes it too.
test.each<[object | undefined, boolean]>([
  [{ status: 'failed token' }, true],
  [success, false],
  [undefined, false],
])('with the answer %j the sheet on a screen is open: %s', async (answer, isOpen) => {
  answers('useGetPersonalData', answer);
  render(<AddressActionSheet props={{ displayActionSheet: true }} />);
  // Lets the question that the block asks on mounting be answered before the sheet is looked for.
  await act(async () => {});
  expect(!!screen.queryByText('Verificación de identidad')).toBe(isOpen);
});
