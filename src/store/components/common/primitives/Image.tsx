import { useMemo, useState } from 'react';
import type { DimensionValue, ImageResizeMode, ImageStyle, StyleProp } from 'react-native';

import { Picture } from '@/device/picture';
import { fitOf } from '@/device/picture/fitOf';
import type { PictureProps, PictureSize } from '@/device/picture/types';
import { colours } from '@/theme/looks';

export interface ImageProps extends Pick<PictureProps, 'blurRadius' | 'keepsColours'> {
  src?: string;
  /** The address of a picture that stands there until this one has come, if the phone has it. */
  placeholder?: string;
  width?: DimensionValue;
  height?: DimensionValue;
  resizeMode?: ImageResizeMode;
  style?: StyleProp<ImageStyle>;
  onImageLoad?: (size: PictureSize) => void;
  onImageError?: PictureProps['onError'];
  /** What a screen reader says; without it the picture is decoration. */
  label?: string;
}

/** Pictures that the phone has by now: a card's stands on the product's page without a flash of grey. */
const known = new Set<string>();

/** A picture from the network. Its place is grey until it is there. */
export function Image(props: ImageProps) {
  const { src, width = '100%', height = '100%', resizeMode = 'contain', style, label = '' } = props;
  const [settled, setSettled] = useState<string>();
  // A phone begins to load anew when this changes.
  const standIn = useMemo(
    () => (props.placeholder && known.has(props.placeholder) ? props.placeholder : undefined),
    [props.placeholder],
  );
  const isAwaited = src && settled !== src && !known.has(src) && !standIn;
  return (
    <Picture
      source={src}
      placeholder={standIn}
      contentFit={fitOf(resizeMode)}
      blurRadius={props.blurRadius}
      keepsColours={props.keepsColours}
      style={[{ width, height }, isAwaited && styles.loading, style]}
      onLoad={(size) => {
        if (src) known.add(src);
        setSettled(src);
        props.onImageLoad?.(size);
      }}
      onError={(isRefused) => {
        setSettled(src);
        props.onImageError?.(isRefused);
      }}
      accessibilityLabel={label}
      accessible={label !== ''}
    />
  );
}

const styles = { loading: { backgroundColor: colours.grouped } };
