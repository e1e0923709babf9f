import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Image } from '@/store/components/common/primitives';

interface HeaderPictureProps {
  /** The picture's address. Without one, two large circles stand on the store's colour. */
  src?: string;
  style?: StyleProp<ViewStyle & ImageStyle>;
}

/** What lies behind a header. */
export const HeaderPicture = ({ src, style }: HeaderPictureProps) => (
  <View style={[styles.frame, style]}>
    {src ? (
      // Without the grey ground of other pictures, so that the white words before it can be read while it loads.
      <Image src={src} resizeMode="stretch" style={styles.picture} />
    ) : (
      <>
        <View style={[styles.circle, styles.left]} />
        <View style={[styles.circle, styles.right]} />
      </>
    )}
  </View>
);

const styles = StyleSheet.create({
  frame: { position: 'absolute', inset: 0, overflow: 'hidden' },
  picture: { backgroundColor: 'transparent' },
  circle: { position: 'absolute', backgroundColor: 'rgba(255, 255, 255, 0.08)' },
  left: { width: 120, height: 120, borderRadius: 60, left: -40, top: 16 },
  right: { width: 180, height: 180, borderRadius: 90, right: -50, bottom: -12 },
});
