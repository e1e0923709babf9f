import { useIsFocused } from '@react-navigation/native';
import { memo, type ReactNode, type RefObject, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { listWithField } from '@/device/nestedList';
import { RefreshControl } from '@/device/refreshControl';
import { FailureBoundary } from '@/framework/screens/FailureBoundary';
import { steady } from '@/framework/utilities/steady';
import type { CartStoreState } from '@/state/cart/CartStoreState';
import { isUnavailable } from '@/state/cart/productLine';
import { useLineNames } from '@/state/cart/screen/useLineNames';
import { useCartStore } from '@/state/cart/useCartStore';
import { List, type ListHandle } from '@/store/components/common/List/List';
import { Button, Text } from '@/store/components/common/primitives';
import { colours, texts, touchSize } from '@/theme/looks';

import { useRemoveLine } from '../AddToCart/useRemoveLine';
import { ProductCard } from '../ProductCard/ProductCard';
import type { CartListProps } from './CartList';

/** The first line that is seen, and how much of it isn't. */
export interface Place {
  key: string;
  offset: number;
}

interface CartLinesProps {
  settings: CartListProps;
  /** Where the customer was when they last left. */
  place?: Place;
  onLeave: (place?: Place) => void;
  /** Notes that scroll with the lines. Beside them there would be no room for the lines where letters are large. */
  above: ReactNode;
  below: ReactNode;
  list: RefObject<ListHandle | null>;
}

/** The list of what is in the cart. */
export function CartLines({ settings, place, onLeave, above, below, list }: CartLinesProps) {
  const names = useLineNames();
  const heightAbove = useRef(0);
  const isFocused = useIsFocused();
  useLayoutEffect(() => {
    if (!isFocused) onLeave(placeOf(list.current, heightAbove.current));
  }, [isFocused, onLeave, list]);
  const [start] = useState(() => {
    const index = place ? names.indexOf(place.key) : -1;
    return index < 0 ? undefined : { index, viewOffset: -place!.offset };
  });

  return (
    <List
      ref={list}
      data={names}
      keyExtractor={nameOf}
      renderItem={({ item }) => <CartLine name={item} settings={settings} />}
      initialScrollIndex={start}
      estimatedItemSize={130}
      showsVerticalScrollIndicator={false}
      refreshControl={useRefresh()}
      ListHeaderComponent={
        <View
          onLayout={({ nativeEvent }) => void (heightAbove.current = nativeEvent.layout.height)}
        >
          {above}
        </View>
      }
      ListFooterComponent={<>{below}</>}
      {...listWithField}
    />
  );
}

/** Taken from the list's own state: a browser has hidden the screen by now, and says that it stands at its top. */
function placeOf(list: ListHandle | null, heightAbove: number): Place | undefined {
  const state = list?.getState?.();
  const key = state?.data[state.start];
  return key && { key, offset: state.scroll - heightAbove - state.positionAtIndex(state.start) };
}

const nameOf = (name: string) => name;

/** Drawn again for nothing but a change of its own line. */
const CartLine = memo(function CartLine({
  name,
  settings,
}: {
  name: string;
  settings: CartListProps;
}) {
  const [select] = useState(() => steady((cart: CartStoreState) => cart.getLineById(name)));
  const line = useCartStore(select);
  if (!line) return null;
  const { variant = 'cart', style, imgProps = usualSize, maxCharts } = settings;
  return (
    <FailureBoundary
      part="línea del carrito"
      fallback={() => <UnshownLine uniqueId={line.uniqueId} />}
    >
      <ProductCard
        {...{ variant, style, imgProps, maxCharts }}
        product={line}
        unavailable={isUnavailable(line)}
      />
    </FailureBoundary>
  );
});

/** Stands in the place of a line that can't be drawn: it would be paid for unseen. */
const UnshownLine = ({ uniqueId }: { uniqueId: string }) => (
  <View style={styles.unshown}>
    <Text style={styles.note}>No pudimos mostrar este producto.</Text>
    <Button
      style={styles.remove}
      accessibilityLabel="Quitar del carrito el producto que no pudimos mostrar"
      onPress={useRemoveLine(uniqueId)}
    >
      <Text style={styles.removeText}>Quitar</Text>
    </Button>
  </View>
);

const usualSize = { width: 180, height: 180 };

/** Lets the customer pull at the list to have the cart read anew. */
function useRefresh() {
  const [isRefreshing, setIsRefreshing] = useState(false);
  async function refresh() {
    setIsRefreshing(true);
    await useCartStore.getState().syncingOrderForm();
    // As long as it takes to see that something was done.
    setTimeout(() => setIsRefreshing(false), 1000);
  }
  return <RefreshControl refreshing={isRefreshing} onRefresh={refresh} title="Cargando..." />;
}

const styles = StyleSheet.create({
  unshown: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  note: { ...texts.body, flex: 1 },
  remove: { minHeight: touchSize, justifyContent: 'center' },
  removeText: { ...texts.strong, color: colours.choice },
});
