import type { ImageStyle, StyleProp } from 'react-native';
import { StyleSheet, View } from 'react-native';

import type { LoyaltyEvent } from '@/state/loyalty/LoyaltyEvent';
import { useFailedPicture } from '@/store/components/common/Failure/useFailedPicture';
import { Image, Text } from '@/store/components/common/primitives';
import { colours, texts } from '@/theme/looks';

interface EventPictureProps {
  event: LoyaltyEvent;
  style: StyleProp<ImageStyle>;
}

/** Events are known by their pictures: without one the name stands in its place. */
export function EventPicture({ event: { imagenPrin, nombre }, style }: EventPictureProps) {
  const [hasFailed, fail] = useFailedPicture(imagenPrin);
  return imagenPrin && !hasFailed ? (
    <Image src={imagenPrin} resizeMode="cover" style={style} onImageError={fail} />
  ) : (
    <View style={[styles.missing, style]}>
      <Text style={styles.name}>{nombre}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  missing: {
    alignItems: 'center',
    justifyContent: 'center',
    padding: 16,
    backgroundColor: colours.line,
  },
  name: { ...texts.sectionTitle, textAlign: 'center' },
});
