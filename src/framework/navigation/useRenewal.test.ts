/*
 * Plays a customer who leaves the app and comes back, with fake timers for the time away and for
 * the pauses between tries. The mocked app state and a hand-made navigation object keep sets of
 * listeners, which the helpers call after changing the value that the hook reads. Each read leaves
 * a resolver in a list: its length counts the reads, and the tests decide when and how each one
 * ends.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import { type ContextType, createElement } from 'react';

import type { AppStateName } from '@/device/appState';
import { onConnectionReturn } from '@/device/reachability';

import { useRenewal } from './useRenewal';

let mockState: AppStateName;
const mockListeners = new Set<(state: AppStateName) => void>();
jest.mock('@/device/appState', () => ({
  currentAppState: () => mockState,
  onAppStateChange(listener: () => void) {
    mockListeners.add(listener);
    return () => mockListeners.delete(listener);
  },
}));
// Doesn't call back by itself: a test takes the function that the hook has passed and runs it.
jest.mock('@/device/reachability', () => ({ onConnectionReturn: jest.fn(() => () => {}) }));
jest.useFakeTimers();

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
let isFocused: boolean;
const focusListeners = new Set<() => void>();
const navigation = {
  isFocused: () => isFocused,
  addListener(_: 'focus' | 'blur', listener: () => void) {
    // The hook registers the same function for focus and blur, and the set holds it once.
    focusListeners.add(listener);
    return () => focusListeners.delete(listener);
  },
} as unknown as ContextType<typeof NavigationContext>;
/** Covers the screen with another one, or uncovers it. */
const focus = (is: boolean) =>
  act(async () => {
    isFocused = is;
    // Goes through a copy, because a set also visits what is added to it during the loop, and
    // effects may register listeners while these are told.
    for (const tell of [...focusListeners]) tell();
  });

const minutes = (count: number) => wait(count * 60_000);
const enter = (state: AppStateName) =>
  act(async () => {
    mockState = state;
    for (const tell of [...mockListeners]) tell(state);
  });
/** Leaves the app as an iPhone does, in two steps. */
async function beAway(count: number) {
  await enter('inactive');
  await enter('background');
  await minutes(count);
  await enter('active');
}

/** A screen whose answers come when the test says so. */
function open() {
  const show = jest.fn();
  const answers: ((came?: boolean) => Promise<void>)[] = [];
  const read = () =>
    new Promise<(() => void) | undefined>((resolve) => {
      // Without an argument the read succeeds and gives show. With false it gives undefined, after
      // which the hook goes on asking.
      answers.push((came = true) => act(async () => resolve(came ? show : undefined)));
    });
  const { rerender } = renderHook(({ isNear }: { isNear: boolean }) => useRenewal(read, isNear), {
    initialProps: { isNear: true },
    wrapper: ({ children }) => createElement(NavigationContext, { value: navigation }, children),
  });
  return { answers, show, rerender };
}

beforeEach(() => {
  isFocused = true;
  mockState = 'active';
  mockListeners.clear();
});

test('reads again after ten minutes away, once, and never before', async () => {
  const { answers, show } = open();
  // An hour in front of the app doesn't count, and nine minutes away are too few.
  await minutes(60);
  await beAway(9);
  expect(answers).toHaveLength(0);
  await beAway(10);
  expect(answers).toHaveLength(1);
  await answers[0]!();
  expect(show).toHaveBeenCalledTimes(1);
  await minutes(5);
  await beAway(9);
  expect(answers).toHaveLength(1);
});

test('what failed is read again a little later, and ever more seldom', async () => {
  const { answers, show } = open();
  await beAway(10);
  // The pauses double, so the reads fall at 0, 20, 60 and 140 seconds after the return. Each has
  // to fail before its pause is over, else the next tick would find it still open and be skipped.
  for (const [tries, pause] of [20_000, 40_000, 80_000].entries()) {
    await answers[tries]!(false);
    await wait(pause - 1);
    expect(answers).toHaveLength(tries + 1);
    await wait(1);
    expect(answers).toHaveLength(tries + 2);
  }
  await answers[3]!();
  expect(show).toHaveBeenCalledTimes(1);
});

test('what failed without a connection is read again once that is back, and then as soon as at first', async () => {
  const { answers, show } = open();
  await beAway(10);
  for (const pause of [20_000, 40_000]) {
    await answers.at(-1)!(false);
    await wait(pause);
  }
  // The last call is the one of the effect that is running now.
  const reconnect = jest.mocked(onConnectionReturn).mock.lastCall![0];
  await act(async () => reconnect());
  // Three reads came before, at 0, 20 and 60 seconds, and the third is still open. The return
  // starts a new poll, which asks regardless of that one and begins with 20 seconds again.
  expect(answers).toHaveLength(4);
  await answers[3]!(false);
  await wait(20_000);
  expect(answers).toHaveLength(5);
  // The first answer counts, also to what was asked before the return.
  for (const late of [answers[2]!, answers[4]!]) {
    // The third read succeeds and sets the flag that both polls share, so the fifth shows nothing
    // any more.
    await late();
    expect(show).toHaveBeenCalledTimes(1);
  }
});

test('what nobody sees waits until somebody does', async () => {
  const { answers, rerender } = open();
  await focus(false);
  rerender({ isNear: false });
  await beAway(10);
  // Being uncovered isn't enough while isNear is false; the read comes only once both hold.
  await focus(true);
  expect(answers).toHaveLength(0);
  rerender({ isNear: true });
  expect(answers).toHaveLength(1);
});

test('who leaves the screen before the answer finds a newer one when they come back', async () => {
  const { answers, show } = open();
  await beAway(10);
  // Losing the focus ends the effect but leaves the content outdated, so the answer is dropped and
  // the return to the screen begins a new poll.
  await focus(false);
  await answers[0]!();
  expect(show).not.toHaveBeenCalled();
  await focus(true);
  expect(answers).toHaveLength(2);
});
