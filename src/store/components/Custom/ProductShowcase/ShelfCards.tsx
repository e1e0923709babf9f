import { useRef, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';

import { LateTaps } from '@/device/modal/LateTaps';
import type { NormalizedProduct } from '@/state/catalog/types';
import { useProductFlags } from '@/state/catalog/useProductFlags';
import { RenewWhenNear } from '@/store/components/common/InView/RenewWhenNear';
import { List, type ListProps } from '@/store/components/common/List/List';

import { ProductCard } from '../ProductCard/ProductCard';
import { heightBesideExpress, shelfCardHeight } from '../ProductCard/shelfCardHeight';
import type { CardSettings, ProductCardProps } from '../AddToCart/types';

interface ShelfCardsProps
  extends
    CardSettings,
    Partial<Pick<ProductCardProps, 'imgProps' | 'setModalLastCraving'>>,
    Pick<
      ListProps<NormalizedProduct>,
      'onEndReached' | 'ListEmptyComponent' | 'ListFooterComponent'
    > {
  products: NormalizedProduct[];
  /**
   * Reads the products again, and gives a function that shows the answer. A customer who `isAhead` of the first
   * products by then keeps them.
   */
  renew?: (isAhead: () => boolean) => Promise<(() => void) | undefined>;
}

const common = { variant: 'default', maxCharts: 30, imgProps: { width: 130, height: 130 } };

/** Products side by side, equally high, so that their buttons stand in one line. */
export function ShelfCards(props: ShelfCardsProps) {
  const { products, renew, onEndReached, ListEmptyComponent, ListFooterComponent, ...settings } =
    props;
  const flagsFiltered = useProductFlags();
  const [more, setMore] = useState(0);
  const isAhead = useRef(false);
  const [exchanges, forgetExchanges] = useExchanges(products);
  const least = settings.besideExpress ? heightBesideExpress : shelfCardHeight;
  const height = least + more;
  const makeRoom = ({ nativeEvent }: LayoutChangeEvent) =>
    setMore((now) => Math.max(now, Math.ceil(nativeEvent.layout.height) - least));

  return (
    <View style={{ height }}>
      <List
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.cards}
        data={products}
        extraData={`${height} ${exchanges}`}
        keyExtractor={({ id }) => id}
        estimatedItemSize={156}
        onScroll={({ nativeEvent }) => void (isAhead.current = nativeEvent.contentOffset.x > 0)}
        onEndReached={onEndReached}
        // Counts from the end of the footer, where the products still to come have their places.
        onEndReachedThreshold={0.75}
        ListEmptyComponent={ListEmptyComponent}
        ListFooterComponent={ListFooterComponent}
        renderItem={({ item }) => (
          <View style={{ minHeight: height }} onLayout={makeRoom}>
            <ProductCard {...common} {...settings} product={item} flagsFiltered={flagsFiltered} />
            {/* On each card, so that the shelf can be scrolled all the same. */}
            {exchanges > 0 && <LateTaps key={exchanges} onOver={forgetExchanges} />}
          </View>
        )}
      />
      {renew && <RenewWhenNear read={() => renew(() => isAhead.current)} />}
    </View>
  );
}

/**
 * How often other products have just taken the places of those that stood there, and what forgets it: cards that come
 * into sight later were never exchanged.
 */
function useExchanges(products: NormalizedProduct[]): [exchanges: number, forget: () => void] {
  const [known, setKnown] = useState({ products, exchanges: 0 });
  const forget = () => setKnown((now) => (now.exchanges > 0 ? { ...now, exchanges: 0 } : now));
  if (products === known.products) return [known.exchanges, forget];
  const isExchange = known.products.some(({ id }, place) => products[place]?.id !== id);
  const exchanges = known.exchanges + Number(isExchange);
  setKnown({ products, exchanges });
  return [exchanges, forget];
}

/** The first card stands under the title. */
const styles = StyleSheet.create({ cards: { paddingLeft: 10, paddingRight: 10 } });
