import { PixelRatio } from 'react-native';

import { windowSize } from '@/device/window';

const designed = { width: 414, height: 896 };

/** What a size on the designers' screen of 414 × 896 points takes on this one. */
export const normalizeSize = (size: number, along: keyof typeof designed = 'width'): number =>
  Math.round(PixelRatio.roundToNearestPixel((size * windowSize()[along]) / designed[along]));
