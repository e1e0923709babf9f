import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { windowSize } from '@/device/window';
import { useCommons } from '@/framework/commerce/useCommons';
import type { BlockNode, Sheet } from '@/framework/documents';
import { FailureBoundary } from '@/framework/screens/FailureBoundary';
import { useStyles } from '@/framework/styles/useStyles';
import { isSignedIn } from '@/state/session/isSignedIn';
import type { Home } from '@/state/tracking/findOpenOrders';
import { useOpenOrders } from '@/state/tracking/useOpenOrders';
import { useArrival } from '@/store/components/common/InView/useArrival';

import { OrderCard } from './OrderCard';

interface ActiveOrdersNode extends BlockNode {
  props?: { isActive?: boolean };
}

/** The customer's open orders on the home of the main store. */
export const ActiveOrderStatus = ({ props }: ActiveOrdersNode) => (
  <ActiveOrders home="main" isActive={props?.isActive} />
);

/** The customer's open orders on the home of the express store. */
export const ActiveOrderStatusVrumo = ({ props }: ActiveOrdersNode) => (
  <ActiveOrders home="express" isActive={props?.isActive} />
);

function ActiveOrders({ home, isActive }: { home: Home; isActive?: boolean }) {
  const isCustomer = isSignedIn(useCommons().StateMachine);
  return isActive === true && isCustomer ? <Carousel home={home} /> : null;
}

const gap = 12;

function Carousel({ home }: { home: Home }) {
  const orders = useOpenOrders(home);
  const sheet = useStyles('active-order-styles');
  const [offset] = useState(() => new Animated.Value(0));
  const hasArrived = useArrival(orders.length > 0);
  if (!hasArrived) return null;

  const cardWidth = 0.85 * windowSize().width;
  const isAlone = orders.length === 1;
  return (
    <View style={[styles.strip, isAlone && sheet.oneActiveOrderStyle]}>
      <Animated.ScrollView
        horizontal
        // For browsers, which have no `snapToInterval`: there the strip stops at each card.
        pagingEnabled
        snapToInterval={cardWidth + gap}
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], {
          useNativeDriver: false,
        })}
        contentContainerStyle={!isAlone && styles.row}
      >
        {orders.map((order) => (
          <FailureBoundary key={order.id} part="tarjeta de pedido">
            <View style={!isAlone && styles.inset}>
              <OrderCard item={order} cardWidth={cardWidth} isVrumo={home === 'express'} />
            </View>
          </FailureBoundary>
        ))}
      </Animated.ScrollView>
      {!isAlone && (
        <Dots count={orders.length} step={cardWidth + gap} offset={offset} sheet={sheet} />
      )}
    </View>
  );
}

interface DotsProps {
  count: number;
  /** The distance from one card to the next. */
  step: number;
  offset: Animated.Value;
  sheet: Sheet;
}

/** Dots below the cards, which show the one that is in view. */
const Dots = ({ count, step, offset, sheet }: DotsProps) => (
  <View style={sheet.cardsIndicator} aria-hidden>
    {Array.from({ length: count }, (_, index) => (
      <Animated.View
        key={index}
        style={[
          sheet.containerAnimation,
          {
            backgroundColor: offset.interpolate({
              inputRange: [(index - 1) * step, index * step, (index + 1) * step],
              outputRange: ['#D5D5D5', '#005CA9', '#D5D5D5'],
              extrapolate: 'clamp',
            }),
          },
        ]}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  strip: { marginVertical: 8 },
  // The gap is on the card's left, because the strip stops where it begins. Browsers put each card into one more view,
  // which is as high as the row: `flexGrow` fills it.
  inset: { flexGrow: 1, paddingLeft: gap },
  row: { paddingRight: gap },
});
