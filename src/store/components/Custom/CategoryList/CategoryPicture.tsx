import { useState } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';

import { icons } from '@/store/components/common/Icons/icons';
import { Image } from '@/store/components/common/primitives';
import { colours } from '@/theme/looks';

interface CategoryPictureProps {
  src?: string;
  width: number;
  height: number;
  style?: StyleProp<ImageStyle>;
}

/** A drawing stands where a category has no picture, or none that can be had. */
export function CategoryPicture({ src, width, height, style }: CategoryPictureProps) {
  const [failed, setFailed] = useState<string>();
  return src && src !== failed ? (
    <Image
      src={src}
      width={width}
      height={height}
      style={style}
      onImageError={() => setFailed(src)}
    />
  ) : (
    <View style={[styles.missing, { width, height }, style]}>
      <icons.CategoriesIcon width={32} height={32} color={colours.quiet} />
    </View>
  );
}

const styles = StyleSheet.create({
  missing: { alignItems: 'center', justifyContent: 'center', backgroundColor: colours.grouped },
});
