import { ImageBackground } from 'expo-image';
import type { ImageBackgroundProps } from 'react-native';

import { fitOf } from './fitOf';

type GroundProps = Pick<
  ImageBackgroundProps,
  'source' | 'resizeMode' | 'style' | 'imageStyle' | 'children'
>;

/** A picture with content on top. On phones React Native's own draws no SVG. */
export const PictureGround = ({ resizeMode = 'cover', ...props }: GroundProps) => (
  <ImageBackground {...props} contentFit={fitOf(resizeMode)} />
);
