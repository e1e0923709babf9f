import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { colours, corners } from '@/theme/looks';

import { useFailedPicture } from '../Failure/useFailedPicture';
import { Image, type ImageProps } from './Image';

export type PictureProps = Pick<
  ImageProps,
  'src' | 'width' | 'height' | 'style' | 'blurRadius' | 'resizeMode' | 'label'
>;

/** A picture, or the children where there is none, or none that can be had. */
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
