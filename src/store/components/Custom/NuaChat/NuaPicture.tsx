/*
 * Draws a picture with round corners and gives ImageOr a letter on a coloured ground to show in
 * its stead. The round style comes last, so its radius and clipping win over the caller's; at 45
 * by 45 a radius of 24 exceeds half the side and makes a circle.
 */
import { StyleSheet, View } from 'react-native';

import { ImageOr, type PictureProps } from '@/store/components/common/primitives/ImageOr';
import { Text } from '@/store/components/common/primitives';
import { colours, texts } from '@/theme/looks';

/** The assistant's face, or her first letter where her picture is missing. */
export const NuaPicture = (props: PictureProps) => (
  <ImageOr {...props} style={[props.style, styles.round]}>
    <View style={styles.ground}>
      <Text style={styles.letter} aria-hidden maxFontSizeMultiplier={1}>
        N
      </Text>
    </View>
  </ImageOr>
);

const styles = StyleSheet.create({
  round: { overflow: 'hidden', borderRadius: 24 },
  ground: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colours.choice,
  },
  letter: { ...texts.sectionTitle, color: colours.ground },
});
