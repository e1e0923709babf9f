import { type ImageStyle, type StyleProp, StyleSheet } from 'react-native';

import type { LoyaltyEvent } from '@/state/loyalty/LoyaltyEvent';
import { Text } from '@/store/components/common/primitives';
import { ImageOr } from '@/store/components/common/primitives/ImageOr';
import { texts } from '@/theme/looks';

interface EventPictureProps {
  event: LoyaltyEvent;
  style: StyleProp<ImageStyle>;
}

/** The picture of an event, or its name where there is none: nothing else tells which one it is. */
export const EventPicture = ({ event: { imagenPrin, nombre }, style }: EventPictureProps) => (
  <ImageOr src={imagenPrin} resizeMode="cover" style={style} label={nombre}>
    <Text style={styles.name}>{nombre}</Text>
  </ImageOr>
);

const styles = StyleSheet.create({
  name: { ...texts.sectionTitle, padding: 16, textAlign: 'center' },
});
