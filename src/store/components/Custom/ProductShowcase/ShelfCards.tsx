import { StyleSheet, View } from 'react-native';

import type { NormalizedProduct } from '@/state/catalog/types';
import { useProductFlags } from '@/state/catalog/useProductFlags';
import { List, type ListProps } from '@/store/components/common/List/List';

import { ProductCard } from '../ProductCard/ProductCard';
import { shelfCardHeight } from '../ProductCard/shelfCardHeight';
import type { CardSettings } from '../ProductCard/types';

interface ShelfCardsProps
  extends CardSettings, Pick<ListProps<NormalizedProduct>, 'onEndReached' | 'ListFooterComponent'> {
  products: NormalizedProduct[];
}

const common = { variant: 'default', maxCharts: 30, imgProps: { width: 130, height: 130 } };

/** Products side by side. */
export function ShelfCards(props: ShelfCardsProps) {
  const { products, onEndReached, ListFooterComponent, ...settings } = props;
  const flagsFiltered = useProductFlags();

  return (
    <View style={styles.shelf}>
      <List
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.cards}
        data={products}
        keyExtractor={({ id }) => id}
        estimatedItemSize={154}
        onEndReached={onEndReached}
        // What is still to come has a place behind the last card, which counts here.
        onEndReachedThreshold={0.75}
        ListFooterComponent={ListFooterComponent}
        renderItem={({ item }) => (
          <ProductCard {...common} {...settings} product={item} flagsFiltered={flagsFiltered} />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  shelf: { height: shelfCardHeight },
  /** The first card stands under the title. */
  cards: { paddingLeft: 6, paddingRight: 6 },
});
