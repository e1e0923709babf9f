/*
 * Drives `StorePage` with a mock in the place of the web view. The mock draws nothing, so the
 * tests play the page by calling the callbacks that it was last given, and move a fake clock to
 * reach the waits.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { WebPage } from '@/device/webPage';

import { StorePage } from './StorePage';

jest.mock('@/device/webPage', () => ({ WebPage: jest.fn(() => null) }));
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** What the page that stands there now was given. */
const page = () => jest.mocked(WebPage).mock.lastCall![0];
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const isLoading = () => screen.queryByRole('progressbar') !== null;

const uri = 'https://shop.example/terminos';
/**
 * Looks the callbacks up when it runs, not when it is defined, so after a retry it reaches the
 * newest page.
 */
const tidy = () => page().onMessage!('done', uri);
const loaded = () => page().onLoaded!();

// Each wait is checked on both sides: still loading at 79 ms or 3999 ms, shown 1 ms later.
test.each([
  ['80 ms after its script is done', [loaded, tidy], 80],
  ['4 s after it has loaded when its script stays silent', [loaded], 4000],
])('a page is shown %s', (_, events, wait) => {
  render(<StorePage uri={uri} selector={['header']} />);
  for (const event of events) act(event);
  pass(wait - 1);
  expect(isLoading()).toBe(true);
  pass(1);
  expect(isLoading()).toBe(false);
});

// Without a `selector` there is no script to wait for, so the clock isn't moved.
test('a page of which nothing is to be hidden is shown once it has loaded', () => {
  render(<StorePage uri={uri} />);
  expect(isLoading()).toBe(true);
  act(loaded);
  expect(isLoading()).toBe(false);
});

test.each([
  ['is refused', () => act(() => page().onFailed!())],
  ["doesn't answer for 30 s", () => pass(30_000)],
])('a page that %s can be tried again', (_, fail) => {
  render(<StorePage uri={uri} selector={['header']} />);
  fail();
  fireEvent.press(screen.getByRole('button', { name: 'Volver a intentar' }));
  expect(isLoading()).toBe(true);
  act(loaded);
  act(tidy);
  pass(80);
  expect(isLoading()).toBe(false);
});
