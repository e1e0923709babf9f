import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { windowSize } from '@/device/window';
import type { NormalizedProduct } from '@/state/catalog/types';
import { useProductFlags } from '@/state/catalog/useProductFlags';
import { List } from '@/store/components/common/List/List';

import { ProductCard } from '../ProductCard/ProductCard';
import { shelfCardHeight } from '../ProductCard/shelfCardHeight';
import type { ProductCardProps } from '../ProductCard/types';
import type { ProductListNode } from './types';

/** On the narrowest phones two cards have no room beside each other. */
export const columnsFor = (wished = 2) => (windowSize().width < 360 ? 1 : wished);

interface ProductGridProps {
  products: NormalizedProduct[];
  settings: ProductListNode['props'];
  auction?: Pick<ProductCardProps, 'resolvedBidId' | 'parsedPathState'>;
  columns: number;
  header?: ReactElement;
  footer?: ReactElement;
  /** In the place of products. */
  empty?: ReactElement;
  onEnd?: () => void;
}

export function ProductGrid({ products, settings, auction, columns, ...around }: ProductGridProps) {
  const flagsFiltered = useProductFlags();
  const { variant = 'simple', horizontal, setModalLastCraving } = settings;
  const { style, maxCharts, buttonLists, analyticsTagAdd, collection } = settings;
  const { width = 180, height = 180 } = settings.imgProps ?? {};
  const card = {
    ...{ variant, style, maxCharts, buttonLists, analyticsTagAdd, collection },
    ...{ imgProps: { width, height }, setModalLastCraving, flagsFiltered, ...auction },
  };

  return (
    <List
      data={products}
      renderItem={({ item }) => (
        <View style={styles.cell}>
          <ProductCard {...card} product={item} />
        </View>
      )}
      keyExtractor={({ id }, index) => `${id} + ${index}`}
      style={horizontal && styles.shelf}
      horizontal={horizontal}
      numColumns={horizontal ? 1 : columns}
      ListHeaderComponent={around.header}
      ListEmptyComponent={around.empty}
      ListFooterComponent={around.footer}
      onEndReached={around.onEnd}
      onEndReachedThreshold={0.5}
      showsHorizontalScrollIndicator={false}
    />
  );
}

const styles = StyleSheet.create({
  cell: { alignItems: 'center', paddingVertical: 8 },
  shelf: { flex: 0, height: shelfCardHeight + 16 },
});
