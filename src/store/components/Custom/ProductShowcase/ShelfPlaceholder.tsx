import { StyleSheet, View } from 'react-native';

import { colours, corners } from '@/theme/looks';

import { heightBesideExpress, shelfCardHeight } from '../ProductCard/shelfCardHeight';

/** Stands where a card will. */
export const CardPlaceholder = () => <View style={styles.card} />;

interface ShelfPlaceholderProps {
  besideExpress?: boolean;
}

/** As high as the shelf that takes its place. */
export const ShelfPlaceholder = ({ besideExpress }: ShelfPlaceholderProps) => (
  <View
    style={[styles.shelf, besideExpress && styles.besideExpress]}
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
  besideExpress: { height: heightBesideExpress },
  card: {
    width: 140,
    minHeight: shelfCardHeight,
    marginHorizontal: 8,
    borderRadius: corners.card,
    backgroundColor: colours.grouped,
  },
});
