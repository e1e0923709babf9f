import {
  Image as PlainImage,
  type DimensionValue,
  type ImageResizeMode,
  type ImageStyle,
  type StyleProp,
} from 'react-native';

export interface ImageProps {
  src?: string;
  width?: DimensionValue;
  height?: DimensionValue;
  resizeMode?: ImageResizeMode;
  style?: StyleProp<ImageStyle>;
  onImageError?: () => void;
  /** What a screen reader says; without it the picture is decoration. */
  label?: string;
}

/** A picture from the network. */
export function Image(props: ImageProps) {
  const { src, width = '100%', height = '100%', resizeMode = 'contain', style, label } = props;
  return (
    <PlainImage
      source={{ uri: src }}
      resizeMode={resizeMode}
      style={[{ width, height }, style]}
      onError={props.onImageError}
      accessible={Boolean(label)}
      accessibilityLabel={label}
    />
  );
}
