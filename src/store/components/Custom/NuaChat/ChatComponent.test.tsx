import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { logAttributionEvent } from '@/device/attribution';
import { refuse } from '@/framework/toasts/topToasts';
import type { ChatMessage, SheetMode } from '@/state/chat/types';

import { ChatComponent } from './ChatComponent';

let mockIsSignedIn: boolean;
let mockIsExpress: boolean;
let mockAddress: object;
let mockUser: { userId: string; hasFailed: boolean; askAgain: jest.Mock };
/**
 * The listener that the component gave to useWebSocket as its fifth argument. Calling it is how a
 * message arrives here.
 */
let mockTell: (message: ChatMessage) => void;
/**
 * The latest props of the sheet, to read the mode from and to change it as the real sheet would.
 */
let mockSheet: { showActionSheetNUA: SheetMode; setShowActionSheetNUA: (to: SheetMode) => void };
const mockLinkTo = jest.fn();

jest.mock('@/device/attribution', () => ({ logAttributionEvent: jest.fn(async () => 'ok') }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useRoute: () => ({ name: 'home', key: 'home-1' }),
}));
jest.mock('@/framework/toasts/topToasts');
jest.mock('@/framework/navigation/useIsSignedIn', () => ({ useIsSignedIn: () => mockIsSignedIn }));
jest.mock('@/framework/commerce/useCommons', () => ({
  useCommons: () => ({
    Navigation: { linkTo: mockLinkTo },
    StateMachine: { getData: () => ({ context: { addAddressForm: mockAddress } }) },
  }),
}));
jest.mock('@/state/store/useIsExpress', () => ({ useIsExpress: () => mockIsExpress }));
jest.mock('@/state/chat/useChatUserId', () => ({ useChatUserId: () => mockUser }));
jest.mock('@/state/chat/useWebSocket', () => ({
  useWebSocket: (...[, , , , tell]: [any, any, any, any, typeof mockTell]) => {
    mockTell = tell;
    return {};
  },
}));
jest.mock('./ActionSheetNUA', () => ({
  ActionSheetNUA(props: typeof mockSheet) {
    mockSheet = props;
    return null;
  },
}));

jest.useFakeTimers();

const props = { style: 'nua-chat', showNUAAvatar: true };
/**
 * Null when there is no avatar, which the express test relies on; press needs one to be there.
 */
const avatar = () => screen.queryByRole('button');
const press = () => act(async () => void fireEvent.press(avatar()!));
const events = () => jest.mocked(logAttributionEvent).mock.calls.map(([name]) => name);

beforeEach(() => {
  // Forgets the calls but keeps the implementations, so logAttributionEvent still resolves to
  // 'ok'.
  jest.clearAllMocks();
  mockIsSignedIn = mockIsExpress = false;
  mockAddress = { addressId: 'a1' };
  mockUser = { userId: 'u1', hasFailed: false, askAgain: jest.fn() };
});

// An address is what counts. Without one the path depends on being signed in; with one there is no
// path, and the chat opens.
test.each([
  [false, {}, '/walkthrough'],
  [true, {}, '/geo/address'],
  [false, { addressId: 'a1' }, undefined],
  [true, { addressId: 'a1' }, undefined],
])(
  'signed in %s, with the address %j: the avatar leads to %s',
  async (isSignedIn, address, path) => {
    mockIsSignedIn = isSignedIn;
    mockAddress = address;
    render(<ChatComponent props={props} />);
    await press();
    expect(mockLinkTo.mock.calls).toEqual(path ? [[path]] : []);
    expect(mockSheet.showActionSheetNUA).toBe(path ? null : 'nua');
    // The page view is logged in all four cases, the click on the avatar only where the chat
    // opens.
    expect(events()).toEqual(['af_page_view_nua_chat', ...(path ? [] : ['ps_avatar_click'])]);
  },
);

test('the express store has no avatar', () => {
  mockIsExpress = true;
  render(<ChatComponent props={props} />);
  expect(avatar()).toBeNull();
});

test('the badge tells of what was said while nobody looked', async () => {
  render(<ChatComponent props={props} />);
  const hasBadge = () => avatar()!.props.accessibilityLabel.includes('mensaje nuevo');
  const hear = () => act(async () => mockTell({ key: '1', sender: 'bot', text: 'Hola' }));
  // The badge is there before any message has come, and the first opening takes it away.
  expect(hasBadge()).toBe(true);
  await press();
  expect(hasBadge()).toBe(false);
  // Looking at a product counts as having the chat open, so a message heard then brings no badge.
  // After closing, the same message does.
  await act(async () => mockSheet.setShowActionSheetNUA('product'));
  await hear();
  expect(hasBadge()).toBe(false);
  await act(async () => mockSheet.setShowActionSheetNUA(false));
  await hear();
  expect(hasBadge()).toBe(true);
});

test.each([
  ['fails', true],
  ['takes too long', false],
])('who presses before it is known who they are hears when that %s', async (_, hasFailed) => {
  // An empty userId means that it is still being asked for. The press must be remembered, as the
  // answer to it comes later.
  mockUser = { userId: '', hasFailed: false, askAgain: jest.fn() };
  render(<ChatComponent props={props} />);
  await press();
  expect(refuse).not.toHaveBeenCalled();
  mockUser.hasFailed = hasFailed;
  // Changing mockUser draws nothing by itself: the component reads it again on this drawing.
  await act(async () => screen.rerender(<ChatComponent props={props} />));
  // A failure is told without any waiting, and a missing answer after 15 seconds.
  await act(() => jest.advanceTimersByTimeAsync(hasFailed ? 0 : 15_000));
  expect(refuse).toHaveBeenCalledTimes(1);
  await press();
  // Pressing again asks anew only after a failure. While the first request may still be answered,
  // no second one is made.
  expect(mockUser.askAgain).toHaveBeenCalledTimes(hasFailed ? 1 : 0);
});
