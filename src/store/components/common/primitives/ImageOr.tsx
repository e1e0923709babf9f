import type { ReactNode } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';

import { colours, corners } from '@/theme/looks';

import { useFailedPicture } from '../Failure/useFailedPicture';
import { Image, type ImageProps } from './Image';

export interface PictureProps extends Pick<ImageProps, 'blurRadius' | 'resizeMode'> {
  src?: string;
  width: number;
  height: number;
  style?: StyleProp<ImageStyle>;
}

/** A picture; its children where there is none, or none that can be had. */
export function ImageOr({ children, ...picture }: PictureProps & { children: ReactNode }) {
  const { src, width, height, style } = picture;
  const [hasFailed, fail] = useFailedPicture(src);
  return src && !hasFailed ? (
    <Image {...picture} onImageError={fail} />
  ) : (
    <View style={[styles.missing, { width, height }, style]}>{children}</View>
  );
}

const styles = StyleSheet.create({
  missing: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: corners.card,
    backgroundColor: colours.grouped,
  },
});
