import { StyleSheet, View } from 'react-native';

import type { Sheet } from '@/framework/documents';
import { grey, GreyShapes } from '@/store/components/common/Loading/GreyShapes';

import { dotsHeight, picturesHeight } from '../MediaSlider/picturesHeight';

/** Is shown as long as nothing is known of the product. */
export const PageWaiting = ({ sheet }: { sheet: Sheet }) => (
  <GreyShapes style={styles.page}>
    <View style={[styles.picture, { height: picturesHeight() + dotsHeight - 2 * gap }]} />
    <View style={[sheet.containerDetailBackground, styles.details]}>
      <View style={sheet.infoContainer}>
        {lines.map((line, place) => (
          <View key={place} style={[styles.line, line]} />
        ))}
      </View>
    </View>
  </GreyShapes>
);

/** Grey lines for the name, the SKU, the price, the seller and the description. */
const lines = [
  { height: 21, width: '100%' },
  { height: 21, width: '60%' },
  { height: 12, width: '30%', marginTop: 8 },
  { height: 22, width: '40%' },
  { height: 12, width: '45%' },
  { height: 12, width: '100%', marginTop: 32 },
  { height: 12, width: '100%' },
  { height: 12, width: '70%' },
] as const;

const gap = 16;

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  picture: { ...grey, margin: gap, borderRadius: 8 },
  details: { flex: 1 },
  line: { ...grey, marginBottom: 8 },
});
