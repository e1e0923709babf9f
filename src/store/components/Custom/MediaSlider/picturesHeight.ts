import { windowSize } from '@/device/window';

/**
 * How high the pictures of a product are: whole ones as wide as the page, unless that would push name and price off the
 * first screen.
 */
export const picturesHeight = (width = windowSize().width) =>
  Math.round(Math.min(width, windowSize().height * 0.45));

/** How high the dots below the pictures are. */
export const dotsHeight = 20;
