import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { colours, corners } from '@/theme/looks';

import { useFailedPicture } from '../Failure/useFailedPicture';
import { Image, type ImageProps } from './Image';

export type PictureProps = Pick<
  ImageProps,
  'src' | 'placeholder' | 'width' | 'height' | 'style' | 'blurRadius' | 'resizeMode' | 'label'
>;

interface ImageOrProps extends PictureProps {
  /** Another address of the picture, for when it can't be had by the first. */
  spare?: string;
  /** The spare one costs much more: it is loaded only where the first was refused, not where it got lost. */
  isSpareLarge?: boolean;
  children: ReactNode;
}

/** A picture, or the children where there is none, or none that can be had. */
export function ImageOr({ children, spare, isSpareLarge, ...picture }: ImageOrProps) {
  const { width, height, style } = picture;
  const [hasFailed, fail, src] = useFailedPicture(picture.src, spare, isSpareLarge);
  return src && !hasFailed ? (
    <Image {...picture} src={src} keepsColours onImageError={fail} />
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
