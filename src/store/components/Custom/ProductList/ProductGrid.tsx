import { type ReactElement, useMemo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { windowSize } from '@/device/window';
import { FailureBoundary } from '@/framework/screens/FailureBoundary';
import type { NormalizedProduct } from '@/state/catalog/types';
import { useProductFlags } from '@/state/catalog/useProductFlags';
import { isExpressSelling } from '@/state/store/admitToExpress';
import { List, type ListProps } from '@/store/components/common/List/List';

import { ProductCard } from '../ProductCard/ProductCard';
import type { ProductCardProps } from '../AddToCart/types';
import { ShelfCards } from '../ProductShowcase/ShelfCards';
import type { ProductListNode } from './types';

/** How many cards stand side by side. On the narrowest phones two have no room. */
export const columnsFor = (wished = 2) => (windowSize().width < 360 ? 1 : wished);

interface ProductGridProps {
  products: NormalizedProduct[];
  settings: ProductListNode['props'];
  /** Whether the express store sells one of these, or may still say so. */
  mayBeExpress?: (products: NormalizedProduct[]) => boolean;
  auction?: Pick<ProductCardProps, 'resolvedBidId' | 'parsedPathState'>;
  columns: number;
  header?: ReactElement;
  footer?: ReactElement;
  /** What stands in the place of products. */
  empty?: ReactElement;
  onEnd?: () => void;
  onScroll?: ListProps<unknown>['onScroll'];
  contentContainerStyle?: StyleProp<ViewStyle>;
}

export function ProductGrid(props: ProductGridProps) {
  const { products, settings, mayBeExpress, auction, columns, ...around } = props;
  const flagsFiltered = useProductFlags();
  const { variant = 'simple', horizontal, setModalLastCraving } = settings;
  const { style, maxCharts, buttonLists, analyticsTagAdd, collection } = settings;
  const { width = 180, height = 180 } = settings.imgProps ?? {};
  const card = {
    ...{ variant, style, maxCharts, buttonLists, analyticsTagAdd, collection },
    ...{ imgProps: { width, height }, setModalLastCraving, ...auction },
  };
  const rows = useMemo(() => {
    const isSelling = isExpressSelling();
    return inRows(products, columns).map((row) => ({
      row,
      besideExpress: isSelling && mayBeExpress?.(row),
    }));
  }, [products, columns, mayBeExpress]);
  const list = {
    ListEmptyComponent: around.empty,
    ListFooterComponent: around.footer,
    onEndReached: around.onEnd,
  };

  if (horizontal) {
    const besideExpress = rows.some((row) => row.besideExpress);
    return <ShelfCards {...card} {...list} products={products} besideExpress={besideExpress} />;
  }
  return (
    <List
      {...list}
      onScroll={around.onScroll}
      contentContainerStyle={around.contentContainerStyle}
      data={rows}
      renderItem={({ item: { row, besideExpress } }) => (
        <GridRow columns={columns}>
          {row.map((product) => (
            <ProductCard
              key={product.id}
              {...card}
              product={product}
              besideExpress={besideExpress}
              flagsFiltered={flagsFiltered}
            />
          ))}
        </GridRow>
      )}
      keyExtractor={({ row: [first] }, index) => `${first?.id} + ${index}`}
      ListHeaderComponent={around.header}
      onEndReachedThreshold={0.5}
      // A search shows products while one types.
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
    />
  );
}

/** The products in rows. Cards beside each other are drawn as a whole, and so are equally high. */
export const inRows = <Item,>(items: Item[], columns: number): Item[][] =>
  Array.from({ length: Math.ceil(items.length / columns) }, (_, row) =>
    items.slice(row * columns, (row + 1) * columns),
  );

export const GridRow = (props: { columns: number; children: ReactElement[] }) => (
  <View style={styles.row}>
    {props.children.map((card) => (
      <View key={card.key} style={{ width: `${100 / props.columns}%` }}>
        <FailureBoundary part="tarjeta de producto">{card}</FailureBoundary>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', paddingVertical: 4 } });
