import { StyleSheet, View } from 'react-native';

import { colours, corners } from '@/theme/looks';

import { heightBesideExpress, shelfCardHeight } from '../ProductCard/shelfCardHeight';

/** Stands where a card will. */
export const CardPlaceholder = ({ colour = colours.grouped }) => (
  <View style={[styles.card, { backgroundColor: colour }]} />
);

interface ShelfPlaceholderProps {
  besideExpress?: boolean;
  /** The colour of the cards, where the ground isn't white. */
  colour?: string;
}

/** Keeps the place of a shelf, and is as high. */
export const ShelfPlaceholder = ({ besideExpress, colour }: ShelfPlaceholderProps) => (
  <View
    style={[styles.shelf, besideExpress && styles.besideExpress]}
    accessible
    accessibilityRole="progressbar"
    accessibilityLabel="Cargando"
  >
    <CardPlaceholder colour={colour} />
    <CardPlaceholder colour={colour} />
    <CardPlaceholder colour={colour} />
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
  },
});
