import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';

import { windowSize } from '@/device/window';
import type { Sheet } from '@/framework/documents';
import { orderPath } from '@/state/orders/orderPath';
import { calculateTimeRemaining } from '@/state/tracking/promise';
import type { ExpressOrder } from '@/state/tracking/useExpressOrders';
import { icons } from '@/store/components/common/Icons/icons';
import { Link, Text } from '@/store/components/common/primitives';

import { MotorbikeIcon } from './MotorbikeIcon';

interface CurrentStatusCardProps {
  order: ExpressOrder;
  /** Whether it is the only card. Else it is narrower, so that the next one shows at the edge. */
  isAlone: boolean;
  sheet: Sheet;
}

/** The amber of the icon beside it, but dark enough for text on white. */
const darkAmber = '#8F5B00';

/** How far an order is, and in how many minutes it comes. */
export function CurrentStatusCard({ order, isAlone, sheet }: CurrentStatusCardProps) {
  const { orderId, status, startDate, isCancelling } = order;
  const width = windowSize().width - (isAlone ? 40 : 70);
  const minutes = useMinutesLeft(startDate ?? status.start_date);
  const isOnTheWay = status.name !== 'ALISTAMIENTO';
  const Icon = isOnTheWay ? MotorbikeIcon : icons.PreparationStatusIcon;
  const arrival = minutes > 0 ? `Llega en ${minutes} min` : 'En camino';
  const progress = isOnTheWay ? arrival : 'En Alistamiento';

  return (
    <View style={[sheet.containerCurrentOrderCard, { width }]}>
      <Text style={sheet.textOrderId} numberOfLines={1}>
        Pedido #{orderId}
      </Text>
      <View style={styles.row}>
        <Icon />
        <Text
          style={[
            sheet.textOrderStatus,
            styles.status,
            { color: isOnTheWay ? '#005CA9' : darkAmber },
          ]}
        >
          {isCancelling ? 'Cancelación solicitada' : progress}
        </Text>
        <Link
          href={orderPath(orderId, true)}
          accessibilityLabel={`Seguir el pedido ${orderId}`}
          style={{ container: sheet.followButton }}
        >
          <Text style={sheet.followTextButton}>Seguir</Text>
        </Link>
      </View>
    </View>
  );
}

/** The minutes left of the promised 15, by the phone's clock, for an order that was begun at this time. */
const useMinutesLeft = (start: string): number =>
  useSyncExternalStore(eachMinute, () => calculateTimeRemaining(start));

function eachMinute(redraw: () => void): () => void {
  const timer = setInterval(redraw, 60_000);
  return () => clearInterval(timer);
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  status: { flex: 1 },
});
