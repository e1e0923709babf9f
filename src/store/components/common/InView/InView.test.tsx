/*
 * Tests what is mounted, told or removed as things move through the visible part. `measure` is
 * replaced, so `standAt` decides where a view stands, and a scroll event merely prompts a new
 * look. Time is faked, so each look comes when `wait` lets it.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ContextType } from 'react';
import { ScrollView, Text } from 'react-native';

import { InView } from './InView';
import { InViewScroll } from './InViewScroll';
import { isInView } from './isInView';
import { LeaveUnseen } from './LeaveUnseen';
import { type Box, measure } from './measure';
import { WhenNear } from './WhenNear';

// Jest lifts this above the imports, so the components get the fake too.
jest.mock('./measure', () => ({ measure: jest.fn() }));
jest.useFakeTimers();

/**
 * The visible part ends at 60 + 500 = 560, the edge on which the numbers below turn.
 */
const visible: Box = { x: 0, y: 60, width: 360, height: 500 };
const banner = { x: 0, width: 360, height: 100 };

/** Where the banner stands from now on. The other view that is measured is the scroll view. */
const standAt = (y: number) =>
  jest.mocked(measure).mockImplementation(async (view) => (view ? { ...banner, y } : visible));
/**
 * 100 milliseconds is the longest pause between two looks. The async form also lets the awaited
 * measurements settle.
 */
const wait = () => act(() => jest.advanceTimersByTimeAsync(100));
/**
 * The place has to change before the event. The offset in the event stays 0, since the new place
 * comes from `standAt`.
 */
const scrollTo = async (y: number) => {
  standAt(y);
  const nativeEvent = { contentOffset: { x: 0, y: 0 } };
  fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), { nativeEvent });
  await wait();
};

// At 510 the banner shows 560 - 510 = 50 of its 100 points, which is half. At 520 it shows 40, too
// few even with the tolerance of 1. A box 4000 high needs to fill just the 500 there is room for.
test.each([
  ['half of it below', { ...banner, y: 510 }, true],
  ['less than half of it below', { ...banner, y: 520 }, false],
  ['half of it above', { ...banner, y: 10 }, true],
  ['under a bar', { ...banner, y: -40 }, false],
  ['beside', { ...banner, x: 360, y: 100 }, false],
  ['larger than the window, and filling it', { ...banner, y: 0, height: 4000 }, true],
  ['larger than the window, and only beginning', { ...banner, y: 400, height: 4000 }, false],
  ['without any height', { ...banner, y: 100, height: 0 }, false],
])('%s', (_, box, expected) => {
  expect(isInView(box, visible)).toBe(expected);
});

test('tells once, however often it comes and goes', async () => {
  const onView = jest.fn();
  standAt(900);
  render(
    <InViewScroll>
      <InView onView={onView} />
    </InViewScroll>,
  );
  await wait();
  expect(onView).not.toHaveBeenCalled();
  // The second return to 300 would tell again if the watcher hadn't left after the first.
  for (const y of [300, 900, 300]) await scrollTo(y);
  expect(onView).toHaveBeenCalledTimes(1);
});

test('a shelf is mounted shortly before it comes into view, and stays', async () => {
  standAt(1100);
  render(
    <InViewScroll>
      <WhenNear placeholder={<Text>gris</Text>}>
        <Text>arroz</Text>
      </WhenNear>
    </InViewScroll>,
  );
  await wait();
  expect(screen.getByText('gris')).toBeVisible();
  // Also when the phone's clock was turned back meanwhile.
  jest.setSystemTime(Date.now() - 20 * 60_000);
  // With `ahead` at 400 the visible part counts as reaching 960, so 1100 is too far and 900 is
  // near enough.
  await scrollTo(900);
  expect(screen.getByText('arroz')).toBeVisible();
  await scrollTo(3000);
  expect(screen.getByText('arroz')).toBeVisible();
});

test('an empty place goes when it lies below what can be seen', async () => {
  standAt(300);
  render(
    <InViewScroll>
      <LeaveUnseen>
        <Text>vacío</Text>
      </LeaveUnseen>
    </InViewScroll>,
  );
  await wait();
  // The place is `aria-hidden`, so the query has to include hidden elements.
  const place = () => screen.queryByText('vacío', { includeHiddenElements: true });
  // At 559 one point could still be seen, and at -900 it lies above, where removing it would shift
  // what follows.
  for (const y of [559, -900]) {
    await scrollTo(y);
    expect(place()).not.toBeNull();
  }
  await scrollTo(560);
  expect(place()).toBeNull();
});

test('waits while another screen covers its own', async () => {
  const onView = jest.fn();
  let uncover = () => {};
  const navigation = {
    isFocused: jest.fn(() => false),
    addListener: (_: 'focus', listener: () => void) => {
      uncover = listener;
      return () => {};
    },
  } as unknown as ContextType<typeof NavigationContext>;
  standAt(100);
  render(
    <NavigationContext value={navigation}>
      <InView onView={onView} />
    </NavigationContext>,
  );
  await wait();
  expect(onView).not.toHaveBeenCalled();

  jest.mocked(navigation!.isFocused).mockReturnValue(true);
  // Coming into focus is what prompts the new look here, as nothing scrolls.
  uncover();
  await wait();
  expect(onView).toHaveBeenCalledTimes(1);
});
