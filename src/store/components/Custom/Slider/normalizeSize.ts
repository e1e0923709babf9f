import { PixelRatio } from 'react-native';

import { windowSize } from '@/device/window';

const { width, height } = windowSize();
const factors = { width: width / 414, height: height / 896 };

/** What a size on the designers' screen of 414 × 896 points takes on this one. */
export const normalizeSize = (size: number, along: keyof typeof factors = 'width'): number =>
  Math.round(PixelRatio.roundToNearestPixel(size * factors[along]));
