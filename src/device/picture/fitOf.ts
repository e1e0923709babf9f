import type { ImageResizeMode } from 'react-native';

import type { PictureProps } from './types';

const fits: Partial<Record<ImageResizeMode, PictureProps['contentFit']>> = {
  cover: 'cover',
  stretch: 'fill',
  center: 'scale-down',
};

/** How a picture lies in its place, by React Native's word for that. */
export const fitOf = (mode: ImageResizeMode): PictureProps['contentFit'] => fits[mode] ?? 'contain';
