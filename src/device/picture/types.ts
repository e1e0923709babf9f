import type { ImageStyle, StyleProp } from 'react-native';

export interface PictureSize {
  width: number;
  height: number;
}

export interface PictureProps {
  source?: string;
  /** The address of a picture that is shown until this one is loaded. */
  placeholder?: string;
  contentFit: 'contain' | 'cover' | 'fill' | 'scale-down';
  style?: StyleProp<ImageStyle>;
  /** How much the picture is blurred, in points; sharp without. */
  blurRadius?: number;
  /** Whether it stays as it is on an iPhone that inverts colours. Not for what words lie on: these go on inverting. */
  keepsColours?: boolean;
  /** What a screen reader says; nothing, when the picture is decoration. */
  accessibilityLabel: string;
  accessible: boolean;
  /** Called with the size that the picture itself has. */
  onLoad: (size: PictureSize) => void;
  /** Called with whether a server has answered that it can't be had; else its answer may have got lost. */
  onError: (isRefused: boolean) => void;
}
