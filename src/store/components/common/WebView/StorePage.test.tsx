import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { WebPage } from '@/device/webPage';

import { StorePage } from './StorePage';

jest.mock('@/device/webPage', () => ({ WebPage: jest.fn(() => null) }));
jest.mock('@/framework/styles/useStyles', () => ({ useStyles: () => ({}) }));
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** What the page that stands there now was given. */
const page = () => jest.mocked(WebPage).mock.lastCall![0];
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const isLoading = () => screen.queryByRole('progressbar') !== null;

const uri = 'https://shop.example/terminos';
const tidy = () => page().onMessage!('done');
const loaded = () => page().onLoaded!();

test.each([
  ['80 ms after its script is done', ['header'], [loaded, tidy], 80],
  ['at the latest 4 s after it has loaded', ['header'], [loaded], 4000],
  ['once it has loaded when nothing is to be hidden', undefined, [loaded], 0],
])('a page is shown %s', (_, selector, events, wait) => {
  render(<StorePage uri={uri} selector={selector} />);
  if (wait) {
    events.forEach((event) => act(event));
    pass(wait - 1);
    expect(isLoading()).toBe(true);
    pass(1);
  } else events.forEach((event) => act(event));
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
