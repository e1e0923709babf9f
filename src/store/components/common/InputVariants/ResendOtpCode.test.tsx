import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { ExtensionProvider } from '@/framework/screens/ExtensionProvider';

import { ResendOtpCode } from './ResendOtpCode';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const wait = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

test('after a minute another code can be sent, and then the minute begins again', () => {
  const hooks = { useResend: jest.fn(() => new Promise<null>(() => {})) };
  render(
    <ExtensionProvider data={{ hooks }}>
      <ResendOtpCode props={{ context: 'useResend' }} />
    </ExtensionProvider>,
  );
  screen.getByText('60');
  wait(59);
  screen.getByText('1');
  wait(1);
  screen.getByText('¿Aún no lo recibes?');

  fireEvent.press(screen.getByText('Reenviar código'));
  screen.getByText('60');
  expect(screen.queryByText('Reenviar código')).toBeNull();
  expect(hooks.useResend.mock.calls).toEqual([[{ hooks }]]);

  // The phone sleeps: time passes without a tick.
  wait(1);
  jest.setSystemTime(Date.now() + 40_000);
  wait(1);
  screen.getByText('18');
});
