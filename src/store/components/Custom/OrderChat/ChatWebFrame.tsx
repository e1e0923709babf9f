/*
 * Draws the chat's page under a header that names the order, or `NoChat` when the link gives no
 * address of the courier's. Both parameters of the route pass through a check first, `orderNumber`
 * or `courierPage`, and only the results are drawn. The address is also the page's key, so another
 * chat mounts a new page instead of changing the one that is open.
 */
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';

import { systemName } from '@/device/platform';
import { useCommons } from '@/framework/commerce/useCommons';
import type { BlockNode } from '@/framework/documents';
import { SafeAreaService } from '@/framework/toasts/SafeAreaService';
import { orderNumber } from '@/state/orders/orderNumber';
import { courierPage } from '@/state/tracking/courierPage';
import { StorePage, type StorePageProps } from '@/store/components/common/WebView/StorePage';
import { colours } from '@/theme/looks';

import { HeaderCustom } from '../HeaderCustom/HeaderCustom';
import { useBack } from '../HeaderCustom/useBack';
import { NoChat } from './NoChat';

interface ChatNode extends BlockNode {
  props: Pick<StorePageProps, 'selector' | 'style'>;
}

const header = { style: 'header-plp', iconNameLeft: 'BackIcon', iconLeftLogicGoBack: true };

/** The page where a customer writes to whoever works on their order. */
export function ChatWebFrame({ props }: ChatNode) {
  // A link can lack these, or give null or a list for one, so neither is used as it comes.
  const { orderId, chatUrl } = useCommons().Navigation.route()?.params ?? {};
  // Empty for what isn't an order number; the `&&` below then passes that on, and "Pedido #"
  // doesn't stand alone.
  const number = orderNumber(orderId);
  const uri = courierPage(chatUrl);
  const goBack = useBack({});
  return (
    <KeyboardAvoidingView
      // On Android the page makes room for it.
      enabled={systemName === 'ios'}
      behavior="padding"
      // The height of the status bar, below which screens begin.
      keyboardVerticalOffset={SafeAreaService.getInsets().top}
      style={styles.screen}
    >
      <HeaderCustom
        props={{ ...header, headerTitle: 'Chat', subTitle: number && `Pedido #${number}` }}
      />
      <View style={styles.talk}>
        {uri ? (
          <StorePage {...props} key={uri} uri={uri} title="Chat" stopsLaterLinks keepsWidth />
        ) : (
          <NoChat goBack={goBack} />
        )}
      </View>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colours.ground },
  talk: { flex: 1 },
});
