import type { ComponentType } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useCommons } from '@/framework/commerce/useCommons';
import type { BlockNode } from '@/framework/documents';
import { useIsSignedIn } from '@/framework/navigation/useIsSignedIn';
import type { OrderStatusView } from '@/state/orders/normalizeOrderStatus';
import { orderNumber } from '@/state/orders/orderNumber';
import { expressSeller, hasPicker } from '@/state/orders/sellers';
import { windowText } from '@/state/orders/storeOrderTexts';
import { shownParts } from '@/state/tracking/trackedStep';
import { type OrderTracking, useOrderTracking } from '@/state/tracking/useOrderTracking';
import { useFootRoom } from '@/store/components/common/Layout/useFootRoom';
import { grey, GreyShapes } from '@/store/components/common/Loading/GreyShapes';
import { SignInNote } from '@/store/components/common/Notice/SignInNote';
import { Button, Text } from '@/store/components/common/primitives';

import { HeaderCustom } from '../HeaderCustom/HeaderCustom';
import { ChatPickerCard } from '../OrderChat/ChatPickerCard';
import { CancelOrder } from '../OrderDetail/CancelOrder';
import { ListFromOrder } from '../OrderDetail/ListFromOrder';
import { OrderFailure } from '../OrderDetail/OrderFailure';
import { missingProducts, usePurchaseAgain } from '../OrderDetail/usePurchaseAgain';
import { useSheet } from './Card';
import { ExpressOrder } from './ExpressOrder';
import { MainStoreOrder } from './MainStoreOrder';
import { OrderMap } from './OrderMap';
import { TimelineStatus } from './TimelineStatus';

interface OrderStatusNode extends BlockNode {
  props?: {
    cancelOrder?: boolean;
    /** The hook that cancels an order. */
    contextCancel?: string;
    showOrderDetailChatText?: boolean;
    /** What customers read until somebody works on the order. */
    orderDetailChatText?: string;
  };
}

export interface OrderDetailsProps {
  order: OrderStatusView;
  tracking: OrderTracking;
}

/** What differs between the screens of the two stores. The store that the customer is in decides, not the order's. */
interface Variant {
  /** Whether the chain's own record of the order is read. */
  hasRecord: boolean;
  /** Whether the customer can chat with who works on the order, once somebody does. */
  hasChat: (tracking: OrderTracking) => boolean;
  Details: ComponentType<OrderDetailsProps>;
}

const expressStore: Variant = { hasRecord: false, hasChat: () => true, Details: ExpressOrder };

const mainStore: Variant = {
  hasRecord: true,
  hasChat: ({ record }) => hasPicker(record?.seller),
  Details: MainStoreOrder,
};

/** The express store's screen on which a customer follows an order. */
export const OrderStatus = (node: OrderStatusNode) => <Screen {...node} variant={expressStore} />;

/** The main store's screen on which a customer follows an order. */
export const OrderStatusNorvanta = (node: OrderStatusNode) => (
  <Screen {...node} variant={mainStore} />
);

type ScreenProps = Pick<OrderStatusNode, 'props'> & { variant: Variant };

function Screen(screen: ScreenProps) {
  const sheet = useSheet();
  const { orderId = '' } = useCommons().Navigation.route()?.params ?? {};
  const number = orderNumber(orderId);
  const isSignedIn = useIsSignedIn();
  return (
    <View style={sheet.mainContainerStatus}>
      <HeaderCustom
        componentName="header-custom"
        props={{
          style: 'header-plp',
          headerTitle: 'Pedido',
          subTitle: number && `#${number}`,
          iconLeftLogicGoBack: true,
          iconNameLeft: 'BackIcon',
        }}
      />
      {isSignedIn ? (
        <Order key={orderId} orderId={orderId} {...screen} />
      ) : (
        <SignInNote text="Inicia sesión para ver tu pedido" />
      )}
    </View>
  );
}

function Order({ orderId, variant, props = {} }: ScreenProps & { orderId: string }) {
  const tracking = useOrderTracking(orderId, variant);
  const sheet = useSheet();
  const column = useFootRoom(styles.column);
  const { order, failure, record, stage, step, steps } = tracking;
  const shown = shownParts(tracking);
  const isAwaited = !order || (shown.timeline && tracking.awaitsSteps);

  const failed = failure && (
    <OrderFailure orderId={orderId} came={failure} retry={tracking.readAgain} />
  );
  if (!order && failure === 'refusal') return failed;
  const saysChat =
    props.showOrderDetailChatText &&
    stage.orderStatus === 'Confirmado' &&
    // The chain's record may know of the order before the courier does.
    (stage.colorStatus || record?.statusId === 1) &&
    variant.hasChat(tracking);
  return (
    <>
      {shown.map && (
        <OrderMap
          urlMap={tracking.mapUrl}
          dateAuthorized={order?.isExpress ? order.dateAuthorized : undefined}
          deliveryTimeOrder={windowText(record)}
        />
      )}
      {isAwaited && (failed ?? <Awaited />)}
      {!isAwaited && (
        <ScrollView contentContainerStyle={column} keyboardShouldPersistTaps="handled">
          {saysChat && (
            <View style={sheet.containerTextInfoChat}>
              <Text style={sheet.textInfoChat}>{props.orderDetailChatText}</Text>
            </View>
          )}
          {shown.people && (
            <ChatPickerCard
              orderId={orderId}
              statusOrder={tracking.courier?.status?.name ?? step}
              // The order tells its store before the chain's record does.
              seller={order.isExpress ? expressSeller : record?.seller}
            />
          )}
          {shown.timeline && <TimelineStatus orderId={orderId} orderStates={steps} />}
          <BuyAgain order={order} />
          {props.cancelOrder && props.contextCancel && (
            <CancelOrder
              order={order}
              contextCancel={props.contextCancel}
              seconds={420}
              sheet={sheet}
              onCancelled={tracking.readAgain}
            />
          )}
          <variant.Details order={order} tracking={tracking} />
        </ScrollView>
      )}
    </>
  );
}

/** The buttons to buy the order again, and to save it as a list. */
function BuyAgain({ order }: { order: OrderStatusView }) {
  const sheet = useSheet();
  const { items = [] } = order;
  const purchaseAgain = usePurchaseAgain(items, missingProducts);
  if (items.length === 0) return null;
  return (
    <>
      <Button style={sheet.purchageAgainButton} {...purchaseAgain}>
        <Text style={sheet.purchageAgainButtonText}>Volver a hacer pedido</Text>
      </Button>
      <ListFromOrder items={items} sheet={sheet} />
    </>
  );
}

const Awaited = () => (
  <GreyShapes style={styles.column}>
    {[120, 44, 44, 160, 120].map((height, index) => (
      <View key={index} style={[grey, { height }]} />
    ))}
  </GreyShapes>
);

const styles = StyleSheet.create({
  column: { gap: 12, padding: 16, paddingBottom: 24 },
});
