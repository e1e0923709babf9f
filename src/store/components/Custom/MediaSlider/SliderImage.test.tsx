/*
 * Renders the gallery in a window 360 wide, so that page n begins at offset n * 360, and holds
 * back the catalogue's answer until a test releases it. That makes the order of swipes, new SKUs
 * and late videos something each test decides. What is loaded or playing is read from the props of
 * the rendered Picture and WebPage elements.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';

import { Picture } from '@/device/picture';
import { settings } from '@/device/settings';
import { WebPage } from '@/device/webPage';
import { rice } from '@/state/catalog/cardFixtures';
import { getProductBySkuFetch } from '@/state/product/getProductBySkuFetch';

import { SliderImage } from './SliderImage';
import { VideoPage } from './VideoPage';

/**
 * Jest lifts the mock factories above this line and lets them use outer variables only if their
 * names begin with "mock".
 */
let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // Read at each call, so a new value counts from the next render on.
  useIsFocused: () => mockIsFocused,
}));
jest.mock('@/device/window', () => ({ windowSize: () => ({ width: 360, height: 640 }) }));
// Draws nothing, yet stays in the tree, where its address can be read.
jest.mock('@/device/webPage', () => ({ WebPage: jest.fn(() => null) }));
/** Does at once what would wait for the next frame. */
jest.mock('@/framework/screens/afterFrame', () => ({
  afterFrame(act: () => void) {
    // Runs before there is anything to cancel, so the function handed back does nothing.
    act();
    return () => {};
  },
}));
jest.mock('@/state/product/getProductBySkuFetch', () => ({ getProductBySkuFetch: jest.fn() }));

/** What the catalogue answers for each SKU, and when. */
const answers: Record<string, (videos: string[]) => Promise<void>> = {};
let last = 0;
/** A new SKU for each test, since the app remembers what it has read of one. */
const newSku = () => String(++last);

beforeEach(() => {
  // The test with the covered screen leaves this false.
  mockIsFocused = true;
  jest.mocked(getProductBySkuFetch).mockImplementation(
    (sku) =>
      new Promise((resolve) => {
        // The entry exists only once the gallery has asked for this SKU. Calling it resolves the
        // request within act, so the new pages are rendered when the awaited call returns.
        answers[sku] = (Videos) => act(async () => resolve([{ items: [{ Videos }] }]));
      }),
  );
});

/**
 * The SKU goes in as the itemId of the price. Rendering again with another SKU updates the same
 * gallery instead of mounting a new one.
 */
const gallery = (sku: string, images: string[]) => (
  <SliderImage
    images={images}
    style=""
    infoProduct={{ ...rice, price: { ...rice.price!, itemId: sku } }}
    Style={{}}
  />
);

/**
 * The form in which the catalogue names a video; the constant below builds the address that is
 * expected to play for the same id.
 */
const link = (id: string) => `${settings.NORVANTA_VIDEO_LINKS}/${id}`;
const page = (id: string) => `${settings.NORVANTA_VIDEO_HOST}/watch?v=${id}`;

const dots = () => screen.queryAllByRole('button', { name: /^Ver / });
/**
 * Gives -1 if there are no dots or none is selected.
 */
const shown = () => dots().findIndex((dot) => dot.props.accessibilityState.selected);
const pictures = () => screen.UNSAFE_queryAllByType(Picture).map(({ props }) => props.source);
const playing = () => screen.UNSAFE_queryAllByType(WebPage).map(({ props }) => props.uri);
/**
 * The drag comes first because a scroll without one also happens while the strip moves to a page
 * by itself.
 */
const swipeTo = (place: number) => {
  const strip = screen.UNSAFE_getByType(ScrollView);
  fireEvent(strip, 'scrollBeginDrag');
  fireEvent.scroll(strip, { nativeEvent: { contentOffset: { x: place * 360, y: 0 } } });
};

test('videos that come late join behind the pictures, and leave the shown one where it is', async () => {
  const sku = newSku();
  render(gallery(sku, ['a', 'b', 'c']));
  swipeTo(1);
  const [, second] = screen.UNSAFE_getAllByType(Picture);
  // The link of the other host is dropped and the one with a query is kept: three pictures and two
  // videos make five pages.
  await answers[sku]!([link('one'), 'https://other.example/two', link('three?si=1')]);
  screen.getByLabelText('Imagen 2 de 5');
  expect(dots()).toHaveLength(5);
  expect(shown()).toBe(1);
  // The same instance, not just an equal one: the shown picture must not be mounted anew when
  // pages are added.
  expect(screen.UNSAFE_getAllByType(Picture)[1]).toBe(second);
});

test('only what lies beside the shown page is loaded, and a video when somebody turns to it', async () => {
  const sku = newSku();
  render(gallery(sku, ['a', 'b', 'c']));
  await answers[sku]!([link('one'), link('two')]);
  // With page 0 shown, only page 1 lies beside it, so "c" isn't loaded yet.
  expect(pictures()).toEqual(['a', 'b']);

  fireEvent.press(dots()[2]!);
  expect(shown()).toBe(2);
  // The last "a" is the still of the first video, which is now a neighbour. The first "a" stays,
  // since a page that was near once keeps its picture.
  expect(pictures()).toEqual(['a', 'b', 'c', 'a']);
  expect(playing()).toEqual([]);

  // On the way to the last page the strip passes the first video.
  fireEvent.press(dots()[4]!);
  // Page 3, the first video, begins at 1080. Without a drag these offsets must not make it the
  // shown page, or it would start to load in passing.
  for (const x of [900, 1080, 1300]) {
    fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), {
      nativeEvent: { contentOffset: { x, y: 0 } },
    });
    expect(playing()).toEqual([page('two')]);
  }
});

test('a video ends when another screen covers its own', () => {
  const video = () => (
    <VideoPage src="v" title="Video 2 de 2" still="a" width={360} height={288} isShown />
  );
  const { rerender } = render(video());
  expect(playing()).toEqual(['v']);
  // Changing the variable renders nothing by itself, hence the second render.
  mockIsFocused = false;
  rerender(video());
  expect(playing()).toEqual([]);
});

test('another SKU begins at its first picture, without the videos of the one before', async () => {
  const [blue, red] = [newSku(), newSku()];
  const { rerender } = render(gallery(blue, ['a', 'b']));
  swipeTo(1);
  rerender(gallery(red, ['c', 'd', 'e']));
  expect(shown()).toBe(0);
  // The answer for the SKU that is gone arrives late and must add no dot to the three of the new
  // one.
  await answers[blue]!([link('one')]);
  expect(dots()).toHaveLength(3);
  await answers[red]!([link('one')]);
  expect(dots()).toHaveLength(4);
});

test('a product without pictures has its drawing, and nobody looks for its videos', async () => {
  const sku = newSku();
  render(gallery(sku, []));
  // Gives pending effects the chance to run, so that a request would have been made by now.
  await act(async () => {});
  expect(dots()).toEqual([]);
  expect(pictures()).toEqual([]);
  // Still undefined means that the request was never made for this SKU.
  expect(answers[sku]).toBeUndefined();
});
