import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { type ReactNode, useCallback, useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, View } from 'react-native';

import { onPhoneBack } from '@/device/backButton';
import { RefreshControl } from '@/device/refreshControl';
import { useCommons } from '@/framework/commerce/useCommons';
import type { BlockNode, Sheet } from '@/framework/documents';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { useStyles } from '@/framework/styles/useStyles';
import { useOrderAddressBackupStore } from '@/state/address/useOrderAddressBackupStore';
import { generateNewCart } from '@/state/checkout/generateNewCart';
import { isPaying, returnToCheckout } from '@/state/checkout/returnFromBank';
import { usePlacedOrders } from '@/state/checkout/usePlacedOrders';
import type { AuthenticationUser } from '@/state/machines/authentication/definition';
import { firstOrderId } from '@/state/orders/firstOrderId';
import { orderNumber } from '@/state/orders/orderNumber';
import { orderPath } from '@/state/orders/orderPath';
import { findPurchase } from '@/state/orders/purchases';
import type { PlacedOrder } from '@/state/orders/types';
import { isSignedIn } from '@/state/session/isSignedIn';
import { activeHome, isExpressActive } from '@/state/store/activeSalesChannel';
import { useIsExpress } from '@/state/store/useIsExpress';
import { FootRoom } from '@/store/components/common/Layout/FootRoom';
import { useFootRoom } from '@/store/components/common/Layout/useFootRoom';
import { Button, Text } from '@/store/components/common/primitives';

import { ContentOrderPlaced } from './ContentOrderPlaced';
import { ContentOrderPlacedVrumo } from './ContentOrderPlacedVrumo';
import { ContentUnproven } from './ContentUnproven';
import { SignInInvitation } from './SignInInvitation';
import { Summary } from './Summary';
import { UnconfirmedOrder } from './UnconfirmedOrder';

interface OrderPlacedNode extends BlockNode {
  props?: { style?: string };
}

export interface ConfirmationProps {
  sheet: Sheet;
  /** The number by which the customer knows the purchase. */
  number: string;
  user?: AuthenticationUser | null;
  isGuest: boolean;
  /** The orders' details, or for guests the invitation to sign in. */
  children: ReactNode;
}

/** The screen after a payment, which tells the customer whether their order is placed. */
export function OrderPlaced({ props }: OrderPlacedNode) {
  const { orderId = '' } = useCommons().Navigation.route()?.params ?? {};
  return <Confirmation key={orderId} orderId={orderId} style={props?.style} />;
}

function Confirmation({ orderId, style }: { orderId: string; style?: string }) {
  const { StateMachine, Navigation } = useCommons();
  const navigation = useNavigation();
  const { hooks } = useExtension();
  const sheet = useStyles(style);
  const isExpress = useIsExpress();
  const guestContent = useFootRoom([
    sheet.containerOrderPlaced,
    sheet.containerOrderPlacedUnauthorized,
  ]);
  const isGuest = !isSignedIn(StateMachine);
  const [bought] = useState(() => findPurchase(orderId));
  // Copied at the start, because opening the next cart changes the address that the phone knows.
  const [customer] = useState(() => ({
    userOrderData: {
      ...StateMachine.getData('authentication')!.context,
      ...(bought?.isOthers && { user: { email: bought.email } }),
    },
    geoData: { ...StateMachine.getData('geoManager')!.context },
    backupAddress: useOrderAddressBackupStore.getState().backupAddress,
  }));
  const purchase = usePlacedOrders(orderId);
  const { orders, refreshing, refresh } = purchase;
  // A link can open this screen with any order's number, so the number alone proves no purchase.
  const isPlaced = !!bought || orders.length > 0;
  const isOthers = !!bought?.isOthers && orders.length === 0;
  const isMissing = isOthers || (!isPlaced && purchase.isMissing);

  const openNextCart = useEffectEvent(() => generateNewCart(orderId, hooks));
  useEffect(() => void openNextCart(), []);

  const goHome = useCallback(
    () => Navigation.linkTo(activeHome(StateMachine)),
    [Navigation, StateMachine],
  );
  // Going back would open a payment that is done, so it leads home; or to another checkout if a link has led here from
  // it.
  useFocusEffect(
    useCallback(() => {
      // An iPhone's swipe back can't be made to lead home, so it works only on the way to another checkout.
      navigation.setOptions({ gestureEnabled: isPaying() });
      return onPhoneBack(() => void (returnToCheckout() || goHome()));
    }, [goHome, navigation]),
  );

  const leaveFor = (path: string) => {
    useOrderAddressBackupStore.getState().clearBackupAddress();
    Navigation.linkTo(path);
  };
  const openOrder = () => {
    const { orderId: first } = orders[0] ?? { orderId: firstOrderId(orderId) };
    const leadsToOne = !isMissing && orders.length < 2;
    leaveFor(leadsToOne ? orderPath(first, isExpressActive(StateMachine)) : '/orders');
  };

  const Thanks = isExpress ? ContentOrderPlacedVrumo : ContentOrderPlaced;
  const Content = isPlaced ? Thanks : ContentUnproven;
  return (
    <View style={sheet.container}>
      {isPlaced || isGuest ? (
        <ScrollView
          style={sheet.container}
          contentContainerStyle={isGuest ? guestContent : sheet.containerOrderPlaced}
          showsVerticalScrollIndicator={false}
          refreshControl={
            <RefreshControl title="Cargando..." refreshing={refreshing} onRefresh={refresh} />
          }
        >
          <Content
            sheet={sheet}
            number={orderNumber(shownNumber(orderId, orders, isGuest))}
            user={customer.userOrderData.user}
            isGuest={isGuest}
          >
            {isGuest ? (
              <SignInInvitation sheet={sheet} goHome={goHome} />
            ) : (
              <Summary
                purchase={purchase}
                isOthers={isOthers}
                isExpress={isExpress}
                sheet={sheet}
                {...customer}
              />
            )}
          </Content>
        </ScrollView>
      ) : (
        <UnconfirmedOrder {...purchase} />
      )}
      {!isGuest && (
        <FootRoom style={[sheet.bottomBar, { paddingBottom: 12 }]}>
          <Button style={[sheet.buttonContainerSecondary, sheet.barButton]} onPress={openOrder}>
            <Text style={sheet.buttonTextSecondary}>
              {isMissing ? 'Ver mis pedidos' : 'Ver mi pedido'}
            </Text>
          </Button>
          <Button
            style={[sheet.buttonContainerPrimary, sheet.barButton]}
            onPress={() => leaveFor(activeHome(StateMachine))}
          >
            <Text style={sheet.buttonText}>Volver al inicio</Text>
          </Button>
        </FootRoom>
      )}
    </View>
  );
}

/** The order's number, or for several orders that of their group. */
function shownNumber(orderId: string, orders: PlacedOrder[], isGuest: boolean): string {
  if (isGuest) return firstOrderId(orderId);
  const [first] = orders;
  if (!first) return orderId;
  return orders.length > 1 ? first.orderId.split('-')[0]! : first.orderId;
}
