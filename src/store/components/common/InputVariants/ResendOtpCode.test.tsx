/*
 * Runs the resend block with a fake hook and fake timers, through the countdown, the press and the
 * hook's answer. The signed-in user's e-mail and the toast are mocked, so the tests can check what
 * the hook is given and whether a failure is told.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import type { CompiledHooks } from '@/framework/documents';
import { ExtensionProvider } from '@/framework/screens/ExtensionProvider';
import { refuse } from '@/framework/toasts/topToasts';

import { ResendOtpCode } from './ResendOtpCode';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));
jest.mock('@/framework/machines/stateMachines', () => ({
  stateMachines: { getData: () => ({ context: { user: { email: 'ana@example.co' } } }) },
}));
jest.mock('@/framework/toasts/topToasts', () => ({ refuse: jest.fn() }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const wait = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

function open(hooks: CompiledHooks) {
  render(
    <ExtensionProvider data={{ hooks }}>
      <ResendOtpCode props={{ context: 'useResend' }} />
    </ExtensionProvider>,
  );
}

test('after a minute another code can be sent, and then the minute begins again', () => {
  // The promise never settles, so the countdown runs on as it does while a request is under way.
  const hooks = { useResend: jest.fn(() => new Promise<null>(() => {})) };
  open(hooks);
  screen.getByText('60');
  wait(59);
  screen.getByText('1');
  wait(1);
  screen.getByText('¿Aún no lo recibes?');

  fireEvent.press(screen.getByText('Reenviar código'));
  screen.getByText('60');
  expect(screen.queryByText('Reenviar código')).toBeNull();
  expect(hooks.useResend.mock.calls).toEqual([[{ input: 'ana@example.co', hooks }]]);

  // The phone sleeps: time passes without a tick.
  wait(1);
  // The clock jumps but no timer fires. 60 less 1, 40 and 1 second leaves 18, which holds only if
  // the countdown reads the clock instead of counting its ticks.
  jest.setSystemTime(Date.now() + 40_000);
  wait(1);
  screen.getByText('18');
});

test('nobody waits for a code that could not be sent, nor hears of it elsewhere', async () => {
  let answer = (_: null) => {};
  open({ useResend: () => new Promise((resolve) => (answer = resolve)) });
  wait(60);
  fireEvent.press(screen.getByText('Reenviar código'));
  await act(async () => answer(null));
  expect(refuse).toHaveBeenCalledTimes(1);

  // The button is back without a wait, since the failure set the countdown to zero. This time the
  // answer comes after unmounting, so the count of toasts stays at one.
  fireEvent.press(screen.getByText('Reenviar código'));
  screen.unmount();
  await act(async () => answer(null));
  expect(refuse).toHaveBeenCalledTimes(1);
});
