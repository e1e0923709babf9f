import { StyleSheet, useWindowDimensions, View } from 'react-native';

import type { Sheet } from '@/framework/documents';
import { formatCents } from '@/state/catalog/prices';
import { useWishes } from '@/state/orders/cancellations';
import { statusOption } from '@/state/orders/filterOptions';
import { orderPath } from '@/state/orders/orderPath';
import type { OrderListEntry } from '@/state/orders/readOrderList';
import { hasPicker } from '@/state/orders/sellers';
import { cancellingLabel, isOver } from '@/state/orders/statusLabels';
import { useIsExpress } from '@/state/store/useIsExpress';
import { openOrderChat } from '@/state/tracking/openOrderChat';
import { useOrderChat } from '@/state/tracking/useOrderChat';
import { icons } from '@/store/components/common/Icons/icons';
import { Button, Link, Text } from '@/store/components/common/primitives';
import { useIsLow } from '@/store/components/common/useIsLow';

interface ItemProps {
  order: OrderListEntry;
  sheet: Sheet;
}

/** An order in the list: how far it is, where it was placed, and what it came to. */
export function Item({ order, sheet }: ItemProps) {
  const { orderId, orderMedia, orderTotal, statusId } = order;
  const isExpress = useIsExpress();
  const { width, fontScale } = useWindowDimensions();
  const isLow = useIsLow();
  const value = isLow ? sheet.valueCardSmall : sheet.valueCard;
  // The longest date has room beside the number.
  const headValue = width < 400 ? sheet.valueCardSmall : value;
  // Large letters leave no room for two columns.
  const isStacked = fontScale > 1.5;
  const head = [sheet.headCard, isStacked && styles.stacked];
  const end = [sheet.endCard, isStacked && styles.below];
  const status = statusOption(statusId);
  const isCancelling = useWishes().includes(orderId);
  const label = isCancelling
    ? cancellingLabel
    : status && { text: status.option, colour: status.color };
  const action = isOver(status?.option) ? 'Ver detalles' : 'Seguir pedido';
  const hasChat = !isExpress && isPickedByChain(order);

  return (
    // A list measures its rows without their margins.
    <View style={sheet.rowCard}>
      <View style={hasChat ? sheet.cardWithChat : sheet.card}>
        <View style={head}>
          <View style={sheet.startCard}>
            <Text style={sheet.labelCard}>Fecha del pedido</Text>
            <Text style={headValue}>{shortDate(order.orderDate)}</Text>
          </View>
          <View style={end}>
            <Text style={[headValue, styles.end]}>{orderId}</Text>
            {label && (
              <View style={[sheet.badgeCard, { backgroundColor: label.colour }]}>
                <Text style={sheet.textBadgeCard}>{label.text}</Text>
              </View>
            )}
          </View>
        </View>
        <View style={sheet.divider} />
        <View style={head}>
          <View style={sheet.startCard}>
            <Text style={sheet.labelCard}>Comprado en</Text>
            <Text style={value}>{orderMedia}</Text>
          </View>
          {orderTotal !== undefined && (
            <View style={end}>
              <Text style={sheet.labelCard}>Valor total</Text>
              <Text style={isLow ? sheet.totalCardSmall : sheet.totalCard}>
                {formatCents(orderTotal * 100)}
              </Text>
            </View>
          )}
        </View>
        <View style={sheet.buttonsCard}>
          <Link
            href={orderPath(orderId, isExpress)}
            accessibilityLabel={`${action} ${orderId}`}
            style={{ container: sheet.buttonCard }}
          >
            <Text style={sheet.textButtonCard}>{action}</Text>
          </Link>
          {hasChat && <ChatButton orderId={orderId} sheet={sheet} />}
        </View>
      </View>
    </View>
  );
}

/** Whether people are putting the order together who can be written to. */
const isPickedByChain = ({ statusId, seller }: OrderListEntry): boolean =>
  statusOption(statusId)?.option === 'En alistamiento' && hasPicker(seller);

/** "15 de marzo, 2024" of "15 de marzo de 2024". */
function shortDate(date = ''): string {
  const [day, month, year] = date.split(/ de /i);
  return year ? `${day} de ${month}, ${year}` : date;
}

function ChatButton({ orderId, sheet }: { orderId: string; sheet: Sheet }) {
  const { chatUrl, driver } = useOrderChat(orderId);
  return (
    <Button style={sheet.buttonChat} onPress={() => openOrderChat({ orderId, chatUrl })}>
      <Text style={sheet.textButtonChat}>Chatea con tu {driver ? 'repartidor' : 'alistador'}</Text>
      <icons.ChatActiveOrder width={28} height={28} viewBox="0 0 42 42" />
    </Button>
  );
}

const styles = StyleSheet.create({
  stacked: { flexDirection: 'column' },
  below: { maxWidth: '100%', alignItems: 'flex-start' },
  end: { textAlign: 'right' },
});
