import { StyleSheet, View } from 'react-native';

import { colours, corners } from '@/theme/looks';

import { shelfCardHeight } from '../ProductCard/shelfCardHeight';

/** Stands where a card will. */
export const CardPlaceholder = () => <View style={styles.card} />;

/** As high as the shelf that takes its place. */
export const ShelfPlaceholder = () => (
  <View
    style={styles.shelf}
    accessible
    accessibilityRole="progressbar"
    accessibilityLabel="Cargando"
  >
    <CardPlaceholder />
    <CardPlaceholder />
    <CardPlaceholder />
  </View>
);

const styles = StyleSheet.create({
  shelf: {
    flexDirection: 'row',
    height: shelfCardHeight,
    paddingHorizontal: 10,
    overflow: 'hidden',
  },
  card: {
    width: 140,
    height: shelfCardHeight,
    marginHorizontal: 8,
    borderRadius: corners.card,
    backgroundColor: colours.grouped,
  },
});
