import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createContext, use } from 'react';

import type { PushMessage } from '@/device/pushMessages';

import { NotifyOnMessage } from './NotifyOnMessage';

const listeners = new Set<(message: PushMessage) => void>();
const mockListen = (listener: (message: PushMessage) => void) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};
const Focus = createContext(true);
const useFocus = () => use(Focus);
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => mockHooks.useFocus(),
}));
const mockHooks = { useFocus };
jest.mock('@/device/notifications', () => ({ checkPermission: async () => true }));
jest.mock('@/device/pushMessages', () => ({
  onForegroundMessage: (listener: (message: PushMessage) => void) => mockListen(listener),
}));

const sale: PushMessage = { data: { category: 'licores' }, notification: { title: 'Rebajas' } };
const arrive = (message: PushMessage) =>
  act(async () => listeners.forEach((listen) => listen(message)));

/** A home with another screen above it. */
const app = (isHomeInFront: boolean) => (
  <>
    <Focus.Provider value={isHomeInFront}>
      <NotifyOnMessage />
    </Focus.Provider>
    {!isHomeInFront && <NotifyOnMessage />}
  </>
);

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  act(() => jest.runAllTimers());
  jest.useRealTimers();
});

test.each([
  ['closed', () => fireEvent.press(screen.getByLabelText('Cerrar el aviso'))],
  ['followed', () => fireEvent.press(screen.getByText('Rebajas'))],
])('a banner that was %s stands on no other screen', async (_, end) => {
  render(app(false));
  await arrive(sale);
  expect(screen.getAllByText('Rebajas')).toHaveLength(1);
  await act(async () => end());
  screen.rerender(app(true));
  await act(async () => {});
  expect(screen.queryByText('Rebajas')).toBeNull();
});

test('who goes back meanwhile still sees it, until its time is over', async () => {
  render(app(false));
  await arrive(sale);
  act(() => jest.advanceTimersByTime(6_000));
  screen.rerender(app(true));
  await act(async () => {});
  expect(screen.getAllByText('Rebajas')).toHaveLength(1);
  act(() => jest.advanceTimersByTime(4_000));
  expect(screen.queryByText('Rebajas')).toBeNull();
});

test('a message without anything to read shows nothing', async () => {
  render(app(true));
  await arrive({ data: { slug: 'x' }, notification: {} });
  expect(screen.queryByText('Hola estás en norvanta')).toBeNull();
});
