/*
 * Checks the step that takes a one-time code, by way of two of its ready-made variants, with
 * sign-in and navigation mocked but the toasts real. The cases cover when a further try is
 * allowed, which text a screen reader announces, and where somebody without an address is sent.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { toastHost } from '@/framework/toasts/toastHost';
import { blocked, wrongCode } from '@/state/signIn/waysIn';

import { AuthTwoValidateOtp } from './chainSteps';
import { CustomFormOtpAuthCero } from './providerSteps';

const mockEnter = jest.fn();
const mockLinkTo = jest.fn();
/**
 * Set by the tests and read at each `getData`: without a user the step has no address to go by.
 */
let mockUser: { email: string } | undefined;
jest.mock('@/framework/screens/ExtensionProvider', () => ({ useExtension: () => ({ hooks: {} }) }));
jest.mock('@/framework/commerce/useCommons', () => ({
  useCommons: () => ({
    StateMachine: { getData: () => ({ context: { user: mockUser } }) },
    Navigation: { linkTo: mockLinkTo },
  }),
}));
jest.mock('@/state/signIn/enterAccount', () => ({
  enterAccount: (...given: unknown[]) => mockEnter(...given),
}));

// The toast host is shared by the tests, so a toast left standing could be found by the next one.
afterEach(() => act(toastHost.hide));

const props = { style: '', label: 'Código', placeholderBox: '6 dígitos', buttonText: 'Entrar' };

// The last column counts the calls of `enterAccount` after two presses: 1 means that the first
// refusal has disabled the button.
test.each([
  ['no other code once the provider has blocked the address', CustomFormOtpAuthCero, blocked, 1],
  ['another code when one was wrong', CustomFormOtpAuthCero, wrongCode, 2],
  ['another code though the chain has blocked the address', AuthTwoValidateOtp, blocked, 2],
])('the step takes %s', async (_, Step, refusal, tries) => {
  mockEnter.mockReset().mockResolvedValue(refusal);
  mockUser = { email: 'ana@example.co' };
  render(<Step props={props} />);
  fireEvent.changeText(screen.getByLabelText('Código'), '123456');
  const press = () => act(async () => fireEvent.press(screen.getByLabelText('Entrar')));
  await press();
  screen.getByText(refusal.replace(/\s*\n\s*/, ' '));
  await press();
  expect(mockEnter).toHaveBeenCalledTimes(tries);
  expect(mockLinkTo).not.toHaveBeenCalled();
});

test('what is wrong with a code is heard from the toast alone', async () => {
  mockEnter.mockReset().mockResolvedValue(wrongCode);
  // `mockUser` still has the address from the cases above, which this test relies on.
  render(<AuthTwoValidateOtp props={props} />);
  fireEvent.changeText(screen.getByLabelText('Código'), '123456');
  await act(async () => fireEvent.press(screen.getByLabelText('Entrar')));
  const isHeard = (text: RegExp) =>
    screen.getByText(text).props.accessibilityLiveRegion === 'polite';
  expect(isHeard(/^El código de acceso es incorrecto/)).toBe(false);
  // Nor once the toast has gone.
  act(toastHost.hide);
  expect(isHeard(/^El código de acceso es incorrecto/)).toBe(false);
  // An emptied field is no code, and no toast says so: this text the field itself must announce.
  fireEvent.changeText(screen.getByLabelText('Código'), '');
  expect(isHeard(/^Se requiere/)).toBe(true);
});

test('who comes by a link has had no code, and says first where one is to go', () => {
  mockUser = undefined;
  render(<AuthTwoValidateOtp props={props} />);
  expect(mockLinkTo.mock.calls).toEqual([['/auth/signin/vtex-auth/with-otp', { replace: true }]]);
});
