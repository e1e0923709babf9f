/*
 * Mounts real hosts, sends toasts through the one store that they read, and checks what is drawn,
 * what is announced and which host does it. A host that mounts later or comes back into focus goes
 * to the end of the store's list of views, and only the last in that list draws. The clock is
 * faked, so slides, hiding and the note that a toast was heard happen just when a test moves it.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { AccessibilityInfo } from 'react-native';

import { showToastSuccess } from '@/framework/toasts/showToastSuccess';
import { toastHost } from '@/framework/toasts/toastHost';

import { useToast as useHostToast } from './host/useToast';
import { ToastHost } from './ToastHost';
import { useToast } from './useToast';

// babel-jest lifts this call above the imports, so the modules that they load get the real one.
jest.unmock('@/device/speech/speak');

const AppHost = () => <ToastHost config={useHostToast().TOAST_TYPE_CONFIG} />;
const ScreenHost = () => <ToastHost config={useToast({ style: {} }).toastConfig} />;

const show = (options: Parameters<typeof showToastSuccess>[0]) =>
  act(() => showToastSuccess(options));

/**
 * One spy serves every test, so its calls are cleared before each: one test compares the whole
 * list.
 */
const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');

beforeEach(() => {
  jest.useFakeTimers();
  announce.mockClear();
});
// The store outlives a test, and a toast left in it would be drawn by the next one's host.
afterEach(() => act(toastHost.hide));

test('an error shows its first text, and closes', () => {
  render(<AppHost />);
  show({ type: 'error', text1: 'Producto no disponible' });
  expect(screen.queryByText('Tu mensaje aquí')).toBeNull();
  expect(screen.getByText('Producto no disponible')).toBeTruthy();
  fireEvent.press(screen.getByRole('button', { name: 'Cerrar el aviso' }));
  // The card stays mounted until its slide out of 150 ms is over and `onGone` drops the toast.
  act(() => jest.advanceTimersByTime(200));
  expect(screen.queryByText('Producto no disponible')).toBeNull();
});

test('the live region stands before its words, and is urgent only for an error', () => {
  render(<AppHost />);
  const region = screen.root;
  expect(region.props['aria-live']).toBe('polite');
  show({ type: 'error', text1: 'Producto no disponible' });
  // Compared by identity, so a root that was mounted anew along with the toast would fail.
  expect(screen.root).toBe(region);
  expect(region.props['aria-live']).toBe('assertive');
});

test('is said once, also when another host goes on with it', () => {
  const hosts = (second: boolean) => (
    <>
      <AppHost />
      {second && <ScreenHost />}
    </>
  );
  render(hosts(true));
  show({ text2: 'Lista guardada' });
  act(() => jest.advanceTimersByTime(2000));
  screen.rerender(hosts(false));
  // Stays below 1000 ms: by then the remaining host would note the toast under its own id, and its
  // region would go from "off" back to "polite".
  act(() => jest.advanceTimersByTime(500));
  expect(screen.getByText('Lista guardada')).toBeTruthy();
  expect(announce.mock.calls).toEqual([['Lista guardada', { queue: true }]]);
  expect(screen.root.props['aria-live']).toBe('off');
  show({ text2: 'Lista borrada' });
  expect(screen.root.props['aria-live']).toBe('polite');
});

test('"hiden" shows and says nothing, and still keeps time', () => {
  const onHide = jest.fn();
  render(<AppHost />);
  show({ type: 'hiden', visibilityTime: 5000, onHide });
  expect(screen.queryByText(/./)).toBeNull();
  expect(announce).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(5000));
  expect(onHide).toHaveBeenCalledTimes(1);
});

test('an "info" can be closed only where that is asked for', () => {
  render(<AppHost />);
  for (const enableClose of [true, false]) {
    show({ type: 'info', text1: 'Tu pedido', props: { enableClose } });
    expect(screen.queryAllByRole('button')).toHaveLength(enableClose ? 1 : 0);
  }
});

test('a tapped toast does what it was given, and goes', () => {
  const onPress = jest.fn();
  render(<AppHost />);
  show({ text2: 'Ver mi pedido', onPress });
  fireEvent.press(screen.getByText('Ver mi pedido'));
  expect(onPress).toHaveBeenCalledTimes(1);
  act(() => jest.advanceTimersByTime(200));
  expect(screen.queryByText('Ver mi pedido')).toBeNull();
});

test('the host of a screen draws every toast while that screen is on top', () => {
  const listeners: Record<string, () => void> = {};
  const order = {
    isFocused: jest.fn(() => true),
    addListener: (event: string, listener: () => void) => {
      listeners[event] = listener;
      return () => {};
    },
  };
  const withScreen = (own?: ReactNode) => (
    <>
      <AppHost />
      <NavigationContext.Provider value={order as any}>{own}</NavigationContext.Provider>
    </>
  );
  // Only the app-wide host draws the title of an "info".
  const isDrawnByScreen = () => {
    show({ type: 'info', text1: 'Tu pedido', text2: 'Llega pronto' });
    // Lets the host that gave way finish its slide of 150 ms. When the focus returns, the app-wide
    // one would otherwise still hold the title.
    act(() => jest.advanceTimersByTime(200));
    return screen.queryByText('Tu pedido') === null;
  };

  render(withScreen(<ScreenHost />));
  expect(isDrawnByScreen()).toBe(true);

  // Set before the event, because the listener makes React read `isFocused` at once.
  order.isFocused.mockReturnValue(false);
  act(() => listeners.blur!());
  expect(isDrawnByScreen()).toBe(false);

  order.isFocused.mockReturnValue(true);
  act(() => listeners.focus!());
  expect(isDrawnByScreen()).toBe(true);

  // No event this time: unmounting alone takes the host's id out of the list.
  screen.rerender(withScreen());
  expect(isDrawnByScreen()).toBe(false);
});
