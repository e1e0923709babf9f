import type { ReactNode } from 'react';
import type { ColorValue } from 'react-native';

import type { IconProps } from '@/framework/documents';

import { Line, scaled } from '../drawing';

/** An icon that takes the colour its caller names as `color`, `stroke` or `fill`. */
export const inked = (
  shapes: (ink: ColorValue) => ReactNode,
  ownInk: string = '#1D1D1B',
  size?: IconProps,
) => scaled(({ color, stroke, fill }) => shapes(color ?? stroke ?? fill ?? ownInk), size);

/** An icon of one line. */
export const lined = (path: string, ownInk?: string, size?: IconProps) =>
  inked((ink) => <Line d={path} stroke={ink} />, ownInk, size);
