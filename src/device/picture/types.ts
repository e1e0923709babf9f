import type { ImageStyle, StyleProp } from 'react-native';

export interface PictureSize {
  width: number;
  height: number;
}

export interface PictureProps {
  source?: string;
  contentFit: 'contain' | 'cover' | 'fill' | 'scale-down';
  style?: StyleProp<ImageStyle>;
  /** In points; sharp without. */
  blurRadius?: number;
  /** What a screen reader says; nothing, when the picture is decoration. */
  accessibilityLabel: string;
  accessible: boolean;
  /** With the size that the picture itself has. */
  onLoad: (size: PictureSize) => void;
  onError: () => void;
}
