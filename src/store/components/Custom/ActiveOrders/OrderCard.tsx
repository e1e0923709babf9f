import { StyleSheet, View } from 'react-native';

import type { Sheet } from '@/framework/documents';
import { useStyles } from '@/framework/styles/useStyles';
import { orderPath } from '@/state/orders/orderPath';
import type { OrderStatusLabel } from '@/state/orders/statusLabels';
import { useIsExpress } from '@/state/store/useIsExpress';
import { openOrderChat } from '@/state/tracking/openOrderChat';
import type { OpenOrder } from '@/state/tracking/useOpenOrders';
import { icons } from '@/store/components/common/Icons/icons';
import { grey, GreyShapes } from '@/store/components/common/Loading/GreyShapes';
import { Button, Link, Text } from '@/store/components/common/primitives';
import { colours, touchSize } from '@/theme/looks';

interface OrderCardProps {
  item: OpenOrder;
  cardWidth: number;
  /** Whether it stands on the home of the express store, whose pickers don't write to customers. */
  isVrumo: boolean;
}

const chats = {
  picker: {
    button: 'Chatea con tu alistador',
    message: '¿Te faltó algo? Contacta a tu alistador',
  },
  driver: {
    button: 'Chatea con tu repartidor',
    message: 'Tu pedido va en camino, prepárate para recibirlo',
  },
};

/** A card that shows how far an order is, and opens the chat with its picker or driver. */
export function OrderCard({ item, cardWidth, isVrumo }: OrderCardProps) {
  const sheet = useStyles('active-order-styles');
  const isExpress = useIsExpress();
  const { id, chat, progress, isCancelling } = item;
  const worker = chat.driver ? chats.driver : chat.picker && !isVrumo ? chats.picker : undefined;
  const helper = chat.chatUrl === '' || progress?.isConfirmed ? undefined : worker;
  const size = { width: cardWidth, minHeight: helper ? 188 : 129 };
  if (!progress) {
    return (
      <GreyShapes>
        <View style={[grey, size]} />
      </GreyShapes>
    );
  }

  const { label, step, deliveryDay } = progress;
  const offered = chat.chatUrl ? helper : undefined;
  const openChat = () => openOrderChat({ orderId: id, chatUrl: chat.chatUrl });
  const state = isCancelling ? 'Cancelación solicitada' : label;
  const news = label ? '¡Tu pedido ha sido recibido!' : 'Aún no sabemos cómo va tu pedido.';
  const day = deliveryDay && `Entrega ${deliveryDay}`;

  return (
    <View style={[sheet.mainContainer, styles.card, size]}>
      {/* The link to the order lies under the card, so that the chat's buttons aren't inside it. */}
      <Link
        href={orderPath(id, isExpress)}
        accessibilityLabel={[state ? `Pedido ${id}, ${state}` : `Pedido ${id}`, day]
          .filter(Boolean)
          .join('. ')}
        style={{ container: styles.ground }}
      />
      <View style={[sheet.secondContainer, styles.passing]}>
        <View style={[sheet.firstRowContainer, styles.passing]}>
          <View style={[sheet.firstRowContainer, styles.title]} aria-hidden>
            {label && <IconStatus status={label} />}
            <View style={styles.texts}>
              <Text style={sheet.orderIdText}>Pedido #{id}</Text>
              <Text style={sheet.orderStatusText}>
                {state} {/* The day isn't broken between two lines. */}
                <Text style={sheet.orderDeliveryDateText}>{day.replaceAll(' ', '\u00a0')}</Text>
              </Text>
            </View>
          </View>
          {offered && label !== 'Confirmado' && (
            <Button accessibilityLabel="Abrir el chat" style={styles.chatIcon} onPress={openChat}>
              <icons.ChatActiveOrder />
            </Button>
          )}
        </View>
        {step !== undefined && <OrderProgressBar currentStep={step} sheet={sheet} />}
        {offered && (
          <Button style={sheet.buttonChatContainer} onPress={openChat}>
            <Text style={sheet.chatButtonText}>{offered.button}</Text>
          </Button>
        )}
        <View style={[styles.told, styles.message]}>
          <Text style={sheet.messageInfoCard}>{offered?.message ?? news}</Text>
        </View>
      </View>
    </View>
  );
}

const statusIcons: Partial<Record<OrderStatusLabel, typeof icons.ConfirmedOrderIcon>> = {
  Confirmado: icons.ConfirmedOrderIcon,
  'En alistamiento': icons.PreparationStatusIcon,
  'En camino': icons.OnTheWayStatusIcon,
};

function IconStatus({ status }: { status: OrderStatusLabel }) {
  const Icon = statusIcons[status];
  return Icon ? <Icon /> : null;
}

const steps = ['Confirmado', 'Empacado', 'Enviado', 'Entregado'];

const OrderProgressBar = ({ currentStep, sheet }: { currentStep: number; sheet: Sheet }) => (
  <View style={[sheet.stepsContainer, styles.told]} aria-hidden>
    {steps.map((name, index) => (
      <View
        key={name}
        style={[
          sheet.stepStyles,
          index <= currentStep ? sheet.activeStep : sheet.inactiveStep,
          index > 0 && index < steps.length - 1 && sheet.middleStep,
        ]}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  // As high as the highest card in the row.
  card: { flexGrow: 1 },
  ground: { ...StyleSheet.absoluteFill, backgroundColor: colours.ground },
  passing: { pointerEvents: 'box-none' },
  told: { pointerEvents: 'none' },
  title: { flex: 1, pointerEvents: 'none' },
  texts: { flex: 1 },
  message: { flexGrow: 1, justifyContent: 'center' },
  chatIcon: {
    minWidth: touchSize,
    minHeight: touchSize,
    alignItems: 'center',
    justifyContent: 'center',
    // The touch area is larger than the icon, but takes no room from the order's number.
    marginHorizontal: -7,
    marginVertical: -5,
  },
});
