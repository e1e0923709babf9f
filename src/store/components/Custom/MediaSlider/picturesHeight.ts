import { windowSize } from '@/device/window';

/** Whole pictures as wide as the page, unless that would push name and price off the first screen. */
export const picturesHeight = (width = windowSize().width) =>
  Math.round(Math.min(width, windowSize().height * 0.45));

/** What the dots below the pictures take. */
export const dotsHeight = 20;
