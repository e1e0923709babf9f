import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useCommons } from '@/framework/commerce/useCommons';
import type { BlockNode } from '@/framework/documents';
import { SafeAreaService } from '@/framework/toasts/SafeAreaService';
import { courierPage } from '@/state/tracking/courierPage';
import { EmptyChatIcon } from '@/store/components/common/Icons/pictures/emptyPlaces';
import { Button, Text } from '@/store/components/common/primitives';
import { StorePage, type StorePageProps } from '@/store/components/common/WebView/StorePage';
import { colours, mainButton, mainButtonText, texts } from '@/theme/looks';

import { HeaderCustom } from '../HeaderCustom/HeaderCustom';
import { useBack } from '../HeaderCustom/useBack';

interface ChatNode extends BlockNode {
  props: Pick<StorePageProps, 'selector' | 'style'>;
}

const header = { style: 'header-plp', iconNameLeft: 'BackIcon', iconLeftLogicGoBack: true };

/** Where a customer writes to whoever works on their order. */
export function ChatWebFrame({ props }: ChatNode) {
  const { orderId, chatUrl } = useCommons().Navigation.route()?.params ?? {};
  const { bottom } = useSafeAreaInsets();
  const uri = courierPage(chatUrl);
  return (
    // Screens begin below the status bar.
    <KeyboardAvoidingView
      behavior="padding"
      keyboardVerticalOffset={SafeAreaService.getInsets().top}
      style={styles.screen}
    >
      <HeaderCustom props={{ ...header, headerTitle: 'Chat', subTitle: `Pedido #${orderId}` }} />
      <View style={[styles.talk, { paddingBottom: bottom }]}>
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
    <View style={styles.note}>
      <EmptyChatIcon />
      <Text style={styles.title}>El chat todavía no está disponible</Text>
      <Text style={styles.text}>Vuelve a tu pedido e inténtalo en un momento.</Text>
      <Button style={mainButton} onPress={goBack}>
        <Text style={mainButtonText}>Volver</Text>
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colours.ground },
  talk: { flex: 1 },
  note: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 32 },
  title: { ...texts.sectionTitle, textAlign: 'center' },
  text: { ...texts.body, color: colours.quiet, textAlign: 'center' },
});
