/*
 * Drives the hook with fake timers, a mocked focus and a mocked app state, and settles each answer
 * by hand. The helper keeps the resolvers in the order of the questions, so a test can leave one
 * open or answer an old one after a newer one.
 */
import { act, renderHook } from '@testing-library/react-native';

import { usePolling } from './usePolling';

/**
 * The mocked hook tells nobody of a change, so a new value counts from the next render on.
 */
let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockIsFocused }));
let mockAppState = 'active';
let mockTellAppState = () => {};
jest.mock('@/device/appState', () => ({
  currentAppState: () => mockAppState,
  onAppStateChange: (tell: () => void) => {
    mockTellAppState = tell;
    return () => {};
  },
}));

jest.useFakeTimers();
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/** Asks every ten seconds a service that answers when it is told to. */
function poll(about?: string) {
  const answers: ((answer: string) => void)[] = [];
  const taken: string[] = [];
  const view = renderHook(
    (poll: { about?: string; every?: number }) =>
      usePolling({
        ...poll,
        ask: () => new Promise<string>((resolve) => answers.push(resolve)),
        take: (answer) => taken.push(answer),
      }),
    { initialProps: { about, every: 10_000 } },
  );
  return {
    ...view,
    taken,
    // A question counts as soon as its promise is made, answered or not.
    asked: () => answers.length,
    answer: (place: number, text: string) => act(async () => answers[place]!(text)),
  };
}

beforeEach(() => {
  mockIsFocused = true;
  mockAppState = 'active';
});

test('asks at once and then each time, but nobody who still thinks', async () => {
  const { asked, answer, taken } = poll('rice');
  // The ticks at 10 and 20 seconds find the first question open and are skipped. Its answer at 25
  // seconds clears the way for the tick at 30.
  await wait(25_000);
  expect(asked()).toBe(1);
  await answer(0, 'slow');
  await wait(5000);
  expect(asked()).toBe(2);
  await answer(1, 'next');
  expect(taken).toEqual(['slow', 'next']);
});

test('asks at once about something else, and takes no answer to what it asked before', async () => {
  const { rerender, asked, answer, taken } = poll('rice');
  rerender({ about: 'milk', every: 10_000 });
  // The new subject starts a poll with its own mark for an open question, so the unanswered one
  // about rice doesn't hold it up.
  expect(asked()).toBe(2);
  await answer(1, 'milk');
  await answer(0, 'rice');
  expect(taken).toEqual(['milk']);
  rerender({ about: undefined, every: 10_000 });
  await wait(60_000);
  expect(asked()).toBe(2);
});

test.each([
  ['another screen covers it', (isSeen: boolean) => void (mockIsFocused = isSeen)],
  [
    'the app is in the background',
    (isSeen: boolean) => {
      mockAppState = isSeen ? 'active' : 'background';
      mockTellAppState();
    },
  ],
])('asks nothing while %s, and at once afterwards', async (_, see) => {
  const { rerender, asked, answer, taken } = poll('rice');
  const look = (isSeen: boolean) => {
    act(() => see(isSeen));
    rerender({ about: 'rice', every: 10_000 });
  };
  // Leaving ends the poll, so the answer that comes next is dropped, and coming back starts a new
  // one that asks at once.
  look(false);
  await answer(0, 'late');
  await wait(60_000);
  expect([asked(), taken]).toEqual([1, []]);
  look(true);
  expect(asked()).toBe(2);
});
