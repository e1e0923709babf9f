import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { Modal } from '@/device/modal';
import type { SheetMode } from '@/state/chat/types';

import { ActionSheetNUA, type ActionSheetNUAProps } from './ActionSheetNUA';
import type { ChatMessagesProps } from './ChatMessages';

jest.mock('@/device/attribution', () => ({ logAttributionEvent: jest.fn(async () => 'ok') }));
/**
 * The props of the latest drawing. Read it afresh after each change, since rating is a new object
 * once a mark is saved. The prefix "mock" lets Jest's hoisted factories use the variable.
 */
let mockMessages: ChatMessagesProps;
jest.mock('./ChatMessages', () => ({
  ChatMessages(props: ChatMessagesProps) {
    mockMessages = props;
    return null;
  },
}));
jest.mock('./ChatProductDetail', () => ({ ChatProductDetail: () => null }));
jest.mock('@/store/components/common/Toast/ToastHost', () => ({ ToastHost: () => null }));

/**
 * Each call of sendOpinion puts its own resolver here, so a comment stays on its way until the
 * test calls mockTake.
 */
let mockTake = () => {};
jest.mock('@/state/chat/sendOpinion', () => ({
  sendOpinion: () => new Promise((resolve) => (mockTake = () => resolve(true))),
}));

const sendMessage = jest.fn<Promise<boolean>, Parameters<ActionSheetNUAProps['sendMessage']>>();
/** What went out, and whether the conversation shows it. */
const sent = () => sendMessage.mock.calls.map(([{ value }, isEchoed]) => [value, isEchoed]);

const props: ActionSheetNUAProps = {
  showActionSheetNUA: 'nua',
  // Does nothing, so a press on close leaves the mode as it is; tests change it with switchTo.
  setShowActionSheetNUA: () => {},
  imageAvatar: '',
  messages: [],
  isConnected: true,
  isHistoryLoaded: true,
  hasHistory: false,
  botTyping: false,
  statusMessage: '',
  sendMessage,
  resetChat: () => {},
  userId: 'u1',
  geoCoordinates: '-75.57, 6.25',
  country: 'COL',
  postalCode: '050001',
  isLoggedIn: false,
};
/**
 * What open has drawn last. switchTo starts from it, so that only the mode differs between two
 * drawings.
 */
let state = props;
const open = async (more: Partial<ActionSheetNUAProps> = {}) => {
  state = { ...props, ...more };
  render(<ActionSheetNUA {...state} />);
  // Lets effects and settled promises, such as that of the greeting, finish before the test goes
  // on.
  await act(async () => {});
};
const switchTo = (mode: SheetMode) =>
  act(async () => screen.rerender(<ActionSheetNUA {...state} showActionSheetNUA={mode} />));
const input = () => screen.getByLabelText('Escribe aquí');
const press = (name: string) =>
  act(async () => void fireEvent.press(screen.getByRole('button', { name })));

// The reset also drops answers queued with mockResolvedValueOnce that a test hasn't used up, which
// would otherwise reach the next test.
beforeEach(() => sendMessage.mockReset().mockResolvedValue(true));

test('a new conversation opens with one greeting that is not shown, with who and where the customer is', async () => {
  await open();
  await switchTo(false);
  await switchTo('nua');
  // Closing and opening again adds no second call. The place arrives as text, "-75.57, 6.25", and
  // goes out as a pair of numbers.
  expect(sendMessage.mock.calls).toEqual([
    [
      {
        value: 'Hola',
        country: 'COL',
        geoCoordinates: [-75.57, 6.25],
        postalCode: '050001',
        userId: 'u1',
        isLoggedIn: false,
      },
      false,
    ],
  ]);
});

test.each<[string, Partial<ActionSheetNUAProps>]>([
  ['before the earlier conversation is known', { isHistoryLoaded: false }],
  ['after an earlier conversation', { hasHistory: true }],
  ['without a postal code', { postalCode: '' }],
  ['without a place', { geoCoordinates: '' }],
])('nobody is greeted %s', async (_, more) => {
  // Each row changes one prop of a setting that would otherwise bring a greeting.
  await open(more);
  expect(sent()).toEqual([]);
});

test('a greeting that failed is made up for once there is a connection', async () => {
  sendMessage.mockResolvedValueOnce(false);
  await open({ isConnected: false });
  // The mode stays 'nua' here: the connection alone sets off the second try.
  await act(async () => screen.rerender(<ActionSheetNUA {...state} isConnected />));
  expect(sent()).toEqual([
    ['Hola', false],
    ['Hola', false],
  ]);
});

test('a greeting that failed is made up for at the next opening, unless the customer has begun', async () => {
  sendMessage.mockResolvedValueOnce(false);
  await open();
  await switchTo(false);
  // The second greeting fails too, so the third opening would try again if "arroz" hadn't gone out
  // in between.
  sendMessage.mockResolvedValueOnce(false);
  await switchTo('nua');
  fireEvent.changeText(input(), 'arroz');
  await press('Enviar');
  await switchTo(false);
  await switchTo('nua');
  expect(sent()).toEqual([
    ['Hola', false],
    ['Hola', false],
    ['arroz', true],
  ]);
});

test('what could not be sent stays in the input, also on the next screen, and what is typed meanwhile too', async () => {
  await open({ hasHistory: true });
  sendMessage.mockResolvedValueOnce(false);
  fireEvent.changeText(input(), 'arroz');
  await press('Enviar');
  await switchTo(false);
  await switchTo('nua');
  expect(input().props.value).toBe('arroz');
  screen.unmount();
  // Another user finds an empty input, and the first one gets "arroz" back after that: drafts
  // outlive the component and are kept by user.
  await open({ hasHistory: true, userId: 'u2' });
  expect(input().props.value).toBe('');
  screen.unmount();
  await open({ hasHistory: true });
  expect(input().props.value).toBe('arroz');

  // A placeholder for the type's sake. The executor of a Promise runs at once, so arrive is the
  // real resolver before the press.
  let arrive = (_: boolean) => {};
  sendMessage.mockReturnValueOnce(new Promise((resolve) => (arrive = resolve)));
  await press('Enviar');
  fireEvent.changeText(input(), 'arroz y leche');
  await act(async () => arrive(true));
  // "arroz" went out while "arroz y leche" stood in the input: the sent part is taken off the
  // front, together with the space after it.
  expect(input().props.value).toBe('y leche');

  sendMessage.mockReturnValueOnce(new Promise((resolve) => (arrive = resolve)));
  await press('Enviar');
  await switchTo(false);
  await switchTo('nua');
  // The answer comes after a closing and reopening, and must still clear the draft that was sent.
  await act(async () => arrive(true));
  expect(input().props.value).toBe('');
  expect(screen.queryByText('Busco un regalo')).toBeNull();
});

test('a quick option stays until it was sent, and speaks for somebody signed in', async () => {
  await open({ hasHistory: true, botTyping: true });
  // The first press fails and leaves the option in place for the second, which succeeds and
  // removes it. Both go out with isLoggedIn true although the prop is false, and a typing bot
  // holds up neither.
  sendMessage.mockResolvedValueOnce(false);
  await press('Busco un regalo');
  await press('Busco un regalo');
  expect(sendMessage.mock.calls.map(([{ isLoggedIn }]) => isLoggedIn)).toEqual([true, true]);
  expect(screen.queryByText('Busco un regalo')).toBeNull();
});

test('a conversation is finished two seconds after its mark, and closing it then allows another', async () => {
  jest.useFakeTimers();
  await open({ hasHistory: true });
  // Returns the mark that is left after closing. The first closing comes at 1999 ms and keeps '4';
  // the second comes 1 ms later, at 2000 ms in all, and clears it.
  const closeAfter = (ms: number) => {
    act(() => jest.advanceTimersByTime(ms));
    fireEvent.press(screen.getAllByRole('button', { name: 'Cerrar' })[0]!);
    return mockMessages.rating.savedValue;
  };
  act(() => mockMessages.rating.onSaveValue('4'));
  expect(closeAfter(1999)).toBe('4');
  expect(closeAfter(1)).toBeUndefined();
  jest.useRealTimers();
});

test('the way back leads out of the comment, and then out of the chat', async () => {
  const setMode = jest.fn();
  await open({ hasHistory: true, setShowActionSheetNUA: setMode });
  // The event that a Modal gets from the back button on Android.
  const goBack = () => fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  act(() => mockMessages.rating.onOpenComment());
  expect(screen.getByLabelText('Tu comentario')).toBeTruthy();
  expect(screen.queryByLabelText('Escribe aquí')).toBeNull();
  goBack();
  expect(screen.queryByLabelText('Tu comentario')).toBeNull();
  expect(setMode).not.toHaveBeenCalled();
  goBack();
  expect(setMode).toHaveBeenCalledWith(false);
});

// The last column is how often the conversation is reset once the comment has arrived.
test.each<[string, SheetMode, number]>([
  ['ends the conversation', false, 1],
  ['leaves a customer alone who talks on', 'nua', 0],
])('a comment that arrives late %s', async (_, mode, ends) => {
  const resetChat = jest.fn();
  await open({ hasHistory: true, resetChat });
  act(() => mockMessages.rating.onOpenComment());
  fireEvent.changeText(screen.getByLabelText('Tu comentario'), 'Muy amable');
  await press('Enviar comentario');
  // Leaves the comment form while the opinion is still being sent. With 'nua' the customer is then
  // back in the chat; with false the sheet closes as well.
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  await switchTo(mode);
  await act(async () => mockTake());
  expect(resetChat).toHaveBeenCalledTimes(ends);
});
