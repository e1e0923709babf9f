import { useState } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';
import Svg from 'react-native-svg';

import { Line } from '@/store/components/common/Icons/drawing';
import { Image } from '@/store/components/common/primitives';
import { colours, corners } from '@/theme/looks';

interface ProductPictureProps {
  src?: string;
  width: number;
  height: number;
  style?: StyleProp<ImageStyle>;
}

/** The whole product on white; a bag where it has no picture, or none that can be had. */
export function ProductPicture({ src, width, height, style }: ProductPictureProps) {
  const [failed, setFailed] = useState<string>();
  if (src && src !== failed) {
    return (
      <Image
        src={src}
        width={width}
        height={height}
        style={style}
        onImageError={() => setFailed(src)}
      />
    );
  }
  return (
    <View style={[styles.missing, { width, height }]}>
      <Svg width={40} height={40} viewBox="0 0 24 24" aria-hidden>
        <Line d="M5.5 8h13l1 12.25h-15ZM8.75 10.5V7a3.25 3.25 0 0 1 6.5 0v3.5" stroke="#A0A0A0" />
      </Svg>
    </View>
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
