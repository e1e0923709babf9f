import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { PixelRatio, ScrollView } from 'react-native';

import { logAttributionEvent } from '@/device/attribution';
import { openUrl } from '@/device/links';
import { windowSize } from '@/device/window';
import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';
import { Image } from '@/store/components/common/primitives';

import { BenefitsPLP } from './BenefitsPLP';
import { normalizeSize } from './normalizeSize';
import { firstInView, nextPosition } from './positions';
import { Slider } from './Slider';

const mockLinkTo = jest.fn();
let mockIsExpress = false;
let mockLessMotion = false;
let mockIsSeen = true;
let mockHasKeyboard = false;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useFocusEffect: jest.requireActual('react').useEffect,
}));
jest.mock('@/device/attribution', () => ({ logAttributionEvent: jest.fn(async () => 'ok') }));
jest.mock('@/device/links', () => ({ openUrl: jest.fn(async () => {}) }));
jest.mock('@/device/keyboardFocus', () => ({ isKeyboardIn: () => mockHasKeyboard }));
jest.mock('@/device/motion', () => ({ prefersLessMotion: () => mockLessMotion }));
jest.mock('@/device/window', () => ({
  windowSize: jest.fn(() => ({ width: 360, height: 740 })),
}));
jest.mock('@/store/components/common/InView/useIsInView', () => {
  const isInView = async () => mockIsSeen;
  return { useIsInView: () => isInView };
});
jest.mock('@/framework/commerce/useCommons', () => ({
  useCommons: () => ({
    Navigation: { linkTo: mockLinkTo },
    StateMachine: {
      getData: () => ({
        context: { settings: [{ active: !mockIsExpress }, { active: mockIsExpress }] },
      }),
    },
  }),
}));
jest.useFakeTimers();

const pantry = { href: 'plp-search/supermercado', name: 'Despensa', image: 'a.png' };
const banners = [1, 2, 3].map((place) => ({
  ...pantry,
  name: `Banner ${place}`,
  analyticsTag: `SliderOne item ${place}`,
}));
const events = () => jest.mocked(logAttributionEvent).mock.calls.map(([name]) => name);
const seen = (place: number) => `af_SliderOne_item_${place}_view_v3`;
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

const strip = () => screen.UNSAFE_getByType(ScrollView);
const scrollTo = (x: number) =>
  fireEvent.scroll(strip(), { nativeEvent: { contentOffset: { x, y: 0 } } });

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  mockIsExpress = false;
  mockLessMotion = false;
  mockIsSeen = true;
  mockHasKeyboard = false;
});

test.each([
  [0, 7, undefined, 1],
  [6, 7, undefined, 0],
  [2, 7, 0.7, 2.7],
  [6, 7, 0.7, 0],
  [6.5, 7, 0.7, 0.2],
  [0, 7, 0, 1],
  [4, 3, undefined, 2],
])('after position %d of %i, by steps of %s, comes %d', (position, count, step, next) => {
  expect(nextPosition(position, count, step)).toBeCloseTo(next);
});

test.each([
  ['a banner as wide as the strip', 360, 170, 0],
  ['a banner as wide as the strip', 360, 190, 1],
  ['a card that is cut', 235, 164.5, 1],
  ['the last cards', 155, 725, 5],
  ['a strip that was pulled too far', 360, 2400, undefined],
])('%s (%d) at %d shows %s first', (_, bannerWidth, offset, first) => {
  expect(firstInView({ offset, width: 360, bannerWidth, count: 7 })).toBe(first);
});

test('turns by itself, goes back to the first banner, and reports each one once', async () => {
  render(<Slider props={{ sliderData: banners }} autoplay autoplayInterval={3000} />);
  await wait(2999);
  expect(events()).toEqual([seen(1)]);
  await wait(1);
  // The strip is on its way: the first banner still fills most of it.
  scrollTo(100);
  scrollTo(360);
  expect(events()).toEqual([seen(1), seen(2)]);
  await wait(3000);
  await wait(3000);
  expect(events()).toEqual([seen(1), seen(2), seen(3), seen(1)]);
});

test('a strip that is at its end still comes to its last banner', async () => {
  render(<Slider props={{ sliderData: banners }} autoplay widthImages={235} indexImage={0.7} />);
  await wait(5000);
  scrollTo(164.5);
  await wait(5000);
  expect(events()).toEqual([seen(1), seen(2), seen(3)]);
});

test('two strips turn one after the other', async () => {
  render(
    <>
      <Slider props={{ sliderData: banners }} autoplay />
      <Slider props={{ sliderData: banners.slice().reverse() }} autoplay />
    </>,
  );
  jest.mocked(logAttributionEvent).mockClear();
  await wait(5000);
  expect(events()).toEqual([seen(2)]);
  await wait(2000);
  expect(events()).toEqual([seen(2), seen(2)]);
  await wait(3000);
  expect(events()).toEqual([seen(2), seen(2), seen(3)]);
});

test('follows the finger, and waits while it is held', async () => {
  render(<Slider props={{ sliderData: banners }} autoplay />);
  fireEvent(strip(), 'scrollBeginDrag');
  scrollTo(360);
  await wait(20000);
  expect(events()).toEqual([seen(1), seen(2)]);
  fireEvent(strip(), 'scrollEndDrag');
  await wait(5000);
  expect(events()).toEqual([seen(1), seen(2), seen(3)]);
});

test.each([
  ['without autoplay', {}, false, true],
  ['when less motion is wished', { autoplay: true }, true, true],
  ['where nobody sees it', { autoplay: true }, false, false],
  ['while the keyboard is in it', { autoplay: true }, false, true, true],
])('stands still %s', async (_, props, lessMotion, isSeen, hasKeyboard = false) => {
  mockLessMotion = lessMotion;
  mockIsSeen = isSeen;
  mockHasKeyboard = hasKeyboard;
  render(<Slider props={{ sliderData: banners }} {...props} />);
  await wait(20000);
  expect(events()).toEqual([seen(1)]);
});

test.each([
  ['plp-search/supermercado', false, '/plp-search/supermercado'],
  ['plp-search/?collection=1', false, '/plp-search/?collection=1&name=H%26M'],
  ['plp-search/?collection=1', true, '/vrumo/plp-search/?collection=1&name=H%26M'],
  ['', true, '/vrumo/'],
])('a banner for "%s" opens its list (express: %s)', (href, isExpress, path) => {
  mockIsExpress = isExpress;
  render(<Slider props={{ any: [{ ...pantry, href, name: 'H&M' }] }} />);
  fireEvent.press(screen.getByRole('link', { name: 'H&M' }));
  expect(mockLinkTo.mock.calls).toEqual([[path]]);
  expect(logAttributionEvent).toHaveBeenLastCalledWith(
    'af_slider_click_v3',
    expect.objectContaining({ af_value: href, af_image_url: 'a.png' }),
  );
});

test('a banner whose picture fails shows its name, and still opens', () => {
  render(<Slider props={{ any: [pantry] }} />);
  expect(screen.queryByText('Despensa')).toBeNull();
  fireEvent(screen.UNSAFE_getByType(Image), 'imageError');
  fireEvent.press(screen.getByText('Despensa'));
  expect(mockLinkTo).toHaveBeenCalledTimes(1);
});

test('a banner can open an outside page, or nothing', () => {
  const href = 'https://example.co/a';
  const { rerender } = render(<Slider props={{ a: [{ ...pantry, href }] }} />);
  fireEvent.press(screen.getByRole('link'));
  expect(openUrl).toHaveBeenCalledWith(href);

  jest.clearAllMocks();
  rerender(<Slider props={{ a: [pantry] }} isRedirect={false} />);
  fireEvent.press(screen.getByLabelText('Despensa'));
  expect(mockLinkTo).not.toHaveBeenCalled();
  expect(events()).toEqual([]);
});

test.each([undefined, {}, { sliderData: [] }, { sliderData: null }])(
  'the banners %j give no strip',
  (props) => {
    render(<Slider props={props} />);
    expect(screen.toJSON()).toBeNull();
  },
);

test('the benefits follow the configuration', () => {
  render(<BenefitsPLP />);
  expect(screen.toJSON()).toBeNull();
  act(() => {
    const benefit = { name: 'Pago', image: '', href: '', analyticsTag: '' };
    useCmsConfigStore.setState({ context: { plpBenefits: [benefit] } });
  });
  expect(screen.getByRole('link', { name: 'Pago' })).toHaveStyle({ width: 324 });
  expect(events()).toEqual(['af_SliderBenefits_item_1_view_v3']);
});

test.each([
  [414, 1, 208],
  [360, 3, 180],
])('on a window of %i the size 207.5 is scaled', (width, density, size) => {
  jest.spyOn(PixelRatio, 'get').mockReturnValue(density);
  jest.mocked(windowSize).mockReturnValue({ width, height: 896 } as never);
  expect([normalizeSize(207.5), normalizeSize(100, 'height')]).toEqual([size, 100]);
});
