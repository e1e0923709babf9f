import { ImageBackground, type ImageBackgroundProps } from 'react-native';

/** A picture with content on top. */
export function ImageBackgroundComponent({ children, ...props }: ImageBackgroundProps) {
  return <ImageBackground {...props}>{children}</ImageBackground>;
}
