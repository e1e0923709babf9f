import type { ImageStyle, StyleProp } from 'react-native';

export interface PictureProps {
  source?: string;
  contentFit: 'contain' | 'cover' | 'fill' | 'scale-down';
  style?: StyleProp<ImageStyle>;
  /** What a screen reader says; nothing, when the picture is decoration. */
  accessibilityLabel: string;
  accessible: boolean;
  onLoad: () => void;
  onError: () => void;
}
