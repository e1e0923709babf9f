import { View } from 'react-native';

import { useCommons } from '@/framework/commerce/useCommons';
import type { BlockNode, Sheet } from '@/framework/documents';
import { useIsSignedIn } from '@/framework/navigation/useIsSignedIn';
import { useStyles } from '@/framework/styles/useStyles';
import { useOrder } from '@/state/orders/useOrder';
import { GreyShapes } from '@/store/components/common/Loading/GreyShapes';
import { SignInNote } from '@/store/components/common/Notice/SignInNote';

import { CancelOrder } from './CancelOrder';
import { OrderContent } from './OrderContent';
import { OrderFailure } from './OrderFailure';

interface OrderDetailNode extends BlockNode {
  props: {
    /** The hooks that read the order and cancel it. */
    context: string;
    contextCancel: string;
    /** Whether customers may cancel. */
    cancelOrder?: boolean;
    style: string;
  };
}

/** The order that the route names. */
export function OrderDetail({ props }: OrderDetailNode) {
  const isSignedIn = useIsSignedIn();
  const orderId = String(useCommons().Navigation.route()?.params?.orderId);
  return isSignedIn ? (
    <OwnOrder key={orderId} orderId={orderId} {...props} />
  ) : (
    <SignInNote text="Inicia sesión para ver tu pedido" />
  );
}

function OwnOrder(props: OrderDetailNode['props'] & { orderId: string }) {
  const { orderId, context, contextCancel, cancelOrder, style } = props;
  const sheet = useStyles(style);
  const { order, came, readAgain } = useOrder(orderId, context);
  if (order) {
    return (
      <OrderContent {...{ order, came, readAgain, sheet }}>
        {cancelOrder && (
          <CancelOrder {...{ order, contextCancel, sheet }} seconds={600} onCancelled={readAgain} />
        )}
      </OrderContent>
    );
  }
  return (
    <View style={sheet.mainContainerOrderDetail}>
      {came && came !== 'answer' ? (
        <OrderFailure {...{ orderId, came }} retry={readAgain} />
      ) : (
        <AwaitedOrder sheet={sheet} />
      )}
    </View>
  );
}

const AwaitedOrder = ({ sheet }: { sheet: Sheet }) => (
  <GreyShapes style={sheet.contentOrderDetail}>
    {[1, 2, 3, 4, 5].map((part) => (
      <View key={part} style={sheet.awaitedPart} />
    ))}
  </GreyShapes>
);
