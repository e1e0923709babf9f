/*
 * Checks the one place for toasts and the helpers that fill it, with fake timers and a platform
 * name that tests can switch. The helpers hand their options to `toastHost`, and the tests read
 * the outcome from the state that its views draw from. That state and the queue live in their
 * modules and outlast a test, so each test has to leave them empty.
 */
import { AccessibilityInfo } from 'react-native';

import { SafeAreaService } from './SafeAreaService';
import { showQueuedToast } from './showQueuedToast';
import { showToastSuccess } from './showToastSuccess';
import { toastHost, useToastState } from './toastHost';
import { ToastService } from './ToastService';
import type { ToastOptions } from './types';

// The real `speak` runs here, so the last test can see what reaches `AccessibilityInfo`.
jest.unmock('@/device/speech/speak');
/**
 * Jest lifts `jest.mock` above the imports and lets its factory use an outer variable only if the
 * name begins with "mock".
 */
const mockDevice = { systemName: 'android' };
jest.mock('@/device/platform', () => ({
  // A getter, so a test can change the system after the modules have been loaded.
  get systemName() {
    return mockDevice.systemName;
  },
}));

const shown = () => useToastState.getState().shown;
const pass = (time: number) => jest.advanceTimersByTime(time);

beforeEach(() => {
  jest.useFakeTimers();
  mockDevice.systemName = 'android';
});
afterEach(() => {
  // One `hide` may not be enough: when the place becomes free, the queue shows its next toast.
  while (shown()) toastHost.hide();
});

const onHide = () => {};
const usual = { type: 'success', visibilityTime: 3000, autoHide: true, bottomOffset: 30 };
test.each<[string, (options: ToastOptions) => void, ToastOptions, object]>([
  [
    'showToastSuccess, nothing given',
    showToastSuccess,
    {},
    { ...usual, position: 'bottom', text2: 'Tu mensaje aquí' },
  ],
  [
    'showToastSuccess, empty and zero count as missing',
    showToastSuccess,
    { text2: '', visibilityTime: 0, bottomOffset: 0, autoHide: false, position: 'top', onHide },
    { ...usual, text2: 'Tu mensaje aquí', autoHide: false, position: 'top', onHide },
  ],
  [
    'ToastService drops all but the type and the texts',
    ToastService.show,
    { type: 'error', text1: 'Sin unidades', onHide, visibilityTime: 9, position: 'bottom' },
    { type: 'error', text1: 'Sin unidades', visibilityTime: 2000, position: 'top', topOffset: 35 },
  ],
])('%s', (_, show, given, expected) => {
  // `toEqual` passes over undefined properties, such as the `text2` that `ToastService` hands on
  // without a value.
  show(given);
  expect(shown()).toEqual(expected);
});

test('a queued toast stands at the top, and keeps a zero that it is given', () => {
  showQueuedToast({ text2: 'a' });
  expect(shown()).toMatchObject({ position: 'top', topOffset: 50, bottomOffset: 30 });
  toastHost.hide();
  // The toast before it had to be hidden first, or this one would wait in the queue.
  showQueuedToast({ text2: 'a', topOffset: 0 });
  expect(shown()).toMatchObject({ topOffset: 0 });
});

test('top toasts stand below the inset of an Android phone, and always at 85 on an iPhone', () => {
  expect(SafeAreaService.getTopOffset()).toBe(37);
  SafeAreaService.setInsets({ top: 24, bottom: 0, left: 0, right: 0 });
  // The inset of 24 and the usual extra of 37 make 61.
  expect(SafeAreaService.getTopOffset()).toBe(61);
  mockDevice.systemName = 'ios';
  expect(SafeAreaService.getTopOffset(10)).toBe(85);
  ToastService.show({});
  expect(shown()).toMatchObject({ topOffset: 85 });
});

// Each way to leave comes after 2999 ms, just before the usual 3000 are over. The time and the
// `hide` that follow would show a second call, from a timer left running or from a toast told
// twice.
test.each<[string, () => void]>([
  ['by time', () => pass(3000)],
  ['closed', toastHost.hide],
  ['replaced', () => toastHost.show({ text2: 'next' })],
])('a toast that goes %s says so once', (_, leave) => {
  const onHide = jest.fn();
  toastHost.show({ text2: 'first', onHide });
  pass(2999);
  expect(onHide).not.toHaveBeenCalled();
  leave();
  pass(9000);
  toastHost.hide();
  expect(onHide).toHaveBeenCalledTimes(1);
});

test('what follows a toast may show another, or fail', () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  // The first toast's `onHide` runs once the place is empty, so what it shows stays there. The
  // second one's throws while "last" is already up, and the error is only logged.
  toastHost.show({ onHide: () => toastHost.show({ text2: 'follows', onHide: fail }) });
  pass(3000);
  expect(shown()?.text2).toBe('follows');
  expect(() => toastHost.show({ text2: 'last' })).not.toThrow();
  expect(shown()?.text2).toBe('last');
  expect(log).toHaveBeenCalledTimes(1);
});

const fail = () => {
  throw new Error('This screen is gone');
};

test('queued toasts come one after the other, however each goes', () => {
  const onHide = jest.fn();
  // "1" is shown at once and the other three wait.
  for (const text2 of ['1', '2', '3', '4']) showQueuedToast({ text2, onHide });
  expect(shown()?.text2).toBe('1');
  pass(3000);
  expect(shown()?.text2).toBe('2');
  toastHost.hide();
  expect(shown()?.text2).toBe('3');

  // Another toast is read to its end before the queue goes on, also with what came meanwhile.
  ToastService.show({ text2: 'urgent' });
  // "urgent" has pushed "3" out, so no queued toast is showing, but "4" still waits and "5" must
  // line up behind it.
  showQueuedToast({ text2: '5' });
  expect(shown()?.text2).toBe('urgent');
  pass(2000);
  expect(shown()?.text2).toBe('4');
  pass(3000);
  expect(shown()?.text2).toBe('5');
  pass(3000);
  expect(shown()).toBeUndefined();
  // Four calls for "1" to "4", including "3", which was replaced; "5" was given no `onHide`.
  expect(onHide).toHaveBeenCalledTimes(4);
});

test('of toasts that quickly follow each other an iPhone says the last', () => {
  pass(1000);
  const say = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions).mockClear();
  // Each toast comes 300 ms after the one before and takes back its words before they are said.
  for (const text2 of ['1', '2', '3']) {
    toastHost.show({ text2 });
    pass(300);
  }
  pass(1000);
  expect(say.mock.calls.map(([words]) => words)).toEqual(['3']);
});
