import { ScrollView, StyleSheet, View } from 'react-native';

import type { BlockNode } from '@/framework/documents';
import { FailureBoundary } from '@/framework/screens/FailureBoundary';
import { useStyles } from '@/framework/styles/useStyles';
import { isDelivered } from '@/state/tracking/courier';
import { useExpressOrders } from '@/state/tracking/useExpressOrders';
import { useArrival } from '@/store/components/common/InView/useArrival';
import { DividerLine } from '@/store/components/common/Layout/DividerLine';
import { Link, Text } from '@/store/components/common/primitives';
import { touchSize } from '@/theme/looks';

import { CurrentStatusCard } from './CurrentStatusCard';

/** The customer's orders that are on their way, on the home of the express store. */
export const CurrentOrderStatus = ({ props }: BlockNode) => (props ? <Strip /> : null);

/** An order at any other step of the courier's has no card. */
const steps = ['ALISTAMIENTO', 'DESPACHO', 'LLEGADA A PUNTO', 'ENTREGA'];

function Strip() {
  const sheet = useStyles('current-order-status');
  const orders = useExpressOrders().filter(
    ({ status, isListed }) => isListed && !isDelivered(status) && steps.includes(status.name),
  );
  const hasArrived = useArrival(orders.length > 0);
  if (!hasArrived) return null;
  return (
    <View style={sheet.containerCurrentOrders}>
      <View style={sheet.containerTop}>
        <View style={styles.titles}>
          <Text style={sheet.orderTitle} accessibilityRole="header">
            Orden en curso
          </Text>
          <Text style={sheet.orderSubTitle}>Haz el seguimiento de tu pedido</Text>
        </View>
        <Link href="/orders" style={{ container: styles.link }}>
          <Text style={sheet.textLink}>Ver todos</Text>
        </Link>
      </View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.cards}
      >
        {orders.map((order) => (
          <FailureBoundary key={order.orderId} part="tarjeta de pedido">
            <CurrentStatusCard order={order} isAlone={orders.length === 1} sheet={sheet} />
          </FailureBoundary>
        ))}
      </ScrollView>
      <DividerLine style="divider-vrumo-store" />
    </View>
  );
}

const styles = StyleSheet.create({
  titles: { flex: 1 },
  link: { justifyContent: 'center', minHeight: touchSize },
  cards: { gap: 10, paddingHorizontal: 20 },
});
