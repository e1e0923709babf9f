import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';

import { useCommons } from '@/framework/commerce/useCommons';
import type { BlockNode } from '@/framework/documents';
import { SafeAreaService } from '@/framework/toasts/SafeAreaService';
import { courierPage } from '@/state/tracking/courierPage';
import { EmptyChatIcon } from '@/store/components/common/Icons/pictures/emptyPlaces';
import { ScreenNote } from '@/store/components/common/Notice/ScreenNote';
import { Button, Text } from '@/store/components/common/primitives';
import { StorePage, type StorePageProps } from '@/store/components/common/WebView/StorePage';
import { colours, mainButton, mainButtonText } from '@/theme/looks';

import { HeaderCustom } from '../HeaderCustom/HeaderCustom';
import { useBack } from '../HeaderCustom/useBack';

interface ChatNode extends BlockNode {
  props: Pick<StorePageProps, 'selector' | 'style'>;
}

const header = { style: 'header-plp', iconNameLeft: 'BackIcon', iconLeftLogicGoBack: true };

/** The page where a customer writes to whoever works on their order. */
export function ChatWebFrame({ props }: ChatNode) {
  const { orderId, chatUrl } = useCommons().Navigation.route()?.params ?? {};
  const uri = courierPage(chatUrl);
  return (
    // Screens begin below the status bar.
    <KeyboardAvoidingView
      behavior="padding"
      keyboardVerticalOffset={SafeAreaService.getInsets().top}
      style={styles.screen}
    >
      <HeaderCustom
        props={{ ...header, headerTitle: 'Chat', subTitle: orderId && `Pedido #${orderId}` }}
      />
      <View style={styles.talk}>
        {uri ? (
          <StorePage {...props} key={uri} uri={uri} title="Chat" stopsLaterLinks keepsWidth />
        ) : (
          <NoChat />
        )}
      </View>
    </KeyboardAvoidingView>
  );
}

function NoChat() {
  const goBack = useBack({});
  return (
    <ScreenNote
      Drawing={EmptyChatIcon}
      title="El chat todavía no está disponible"
      text="Vuelve a tu pedido e inténtalo en un momento."
    >
      <Button style={mainButton} onPress={goBack}>
        <Text style={mainButtonText}>Volver</Text>
      </Button>
    </ScreenNote>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colours.ground },
  talk: { flex: 1 },
});
