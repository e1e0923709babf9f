import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Modal } from '@/device/modal';
import { useIsOnTop } from '@/device/modal/useIsOnTop';
import { settings } from '@/device/settings';
import { hasStories, StoriesStrip } from '@/device/stories';
import { windowSize } from '@/device/window';
import { useCommons } from '@/framework/commerce/useCommons';
import type { BlockNode } from '@/framework/documents';
import { isAddress, openAddress } from '@/framework/links/openAddress';
import { webStorePath } from '@/framework/links/webStorePath';
import { SignsOn } from '@/framework/screens/statusStrip';
import { reportError } from '@/framework/telemetry/reportError';
import { useCartStore } from '@/state/cart/useCartStore';
import { isStorePage } from '@/state/checkout/page/webStore';
import { isExpressActive } from '@/state/store/activeSalesChannel';
import { LoadingWithLogo } from '@/store/components/common/Loading/LoadingWithLogo';
import { Text } from '@/store/components/common/primitives';
import theme from '@/theme';

interface StoriesNode extends BlockNode {
  props?: {
    /** Names the stories to the service. With null there are none. */
    storylyId?: string | null;
    title?: string;
    subtitle?: string;
    height?: number;
    isActive?: boolean;
  };
}

/** A strip of marketing stories. Their buttons open lists and products of the app. */
export function StorylyView({ props = {} }: StoriesNode) {
  const {
    storylyId = settings.NORVANTA_STORIES_TOKEN,
    title = 'Historias',
    subtitle = 'Descubre las mejores ofertas',
    height = 340,
    isActive = true,
  } = props;
  const { isOpening, handleStorylyNavigation } = useStoryLinks();
  if (!isActive || !storylyId || !hasStories) return null;

  return (
    <View style={styles.container}>
      <Modal visible={isOpening} animationType="none">
        <SignsOn ground={styles.loading.backgroundColor} />
        <View style={styles.loading}>
          <LoadingWithLogo />
        </View>
      </Modal>
      {title ? (
        <Text style={styles.title} accessibilityRole="header">
          {title}
        </Text>
      ) : null}
      {subtitle ? <Text style={styles.subtitle}>{subtitle}</Text> : null}
      <View style={[styles.strip, { height }]}>
        <StoriesStrip
          token={storylyId}
          width={windowSize().width}
          height={height}
          onPress={(actionUrl, closeStory) => {
            if (actionUrl) handleStorylyNavigation(actionUrl, closeStory);
          }}
        />
      </View>
    </View>
  );
}

/** Long enough for the next screen to stand. */
const openingTime = 4000;

function useStoryLinks() {
  const { Navigation, StateMachine } = useCommons();
  const [isOpening, setIsOpening] = useState(false);
  // Ends the loader once the next screen is open: it would lie over the stories when the customer comes back.
  const hasOpened = !useIsOnTop();
  if (isOpening && hasOpened) setIsOpening(false);

  async function handleStorylyNavigation(actionUrl: string, closeStory: () => void) {
    try {
      if (isAddress(actionUrl) && !isStorePage(actionUrl)) {
        closeStory();
        await openAddress(actionUrl);
        return;
      }
      setIsOpening(true);
      closeStory();
      const isExpress = isExpressActive(StateMachine);
      Navigation.linkTo(webStorePath(actionUrl, isExpress));
      setTimeout(() => setIsOpening(false), openingTime);
    } catch (error) {
      setIsOpening(false);
      const user = StateMachine.getData('authentication')?.context.user;
      const { message } = error as Error;
      await reportError({
        segment: 'Storyly_Navigation',
        tipo: 'NAVIGATION_ERROR',
        mensaje: message || 'Error desconocido en navegación de historias',
        attributes: {
          url_original: actionUrl,
          error_detail: String(error),
          component: 'StoriesContainer',
          email: user?.email,
          user_id: user?.id,
          order_form_id: useCartStore.getState().orderFormId,
          error_message: message,
        },
      });
    }
  }
  return { isOpening, handleStorylyNavigation };
}

const { fonts, fontSize, palette } = theme;
/** The room beside the titles. The strip runs from edge to edge. */
const side = 18;

const styles = StyleSheet.create({
  container: { width: '100%', marginBottom: 12 },
  loading: { flex: 1, backgroundColor: '#fff' },
  title: {
    marginHorizontal: side,
    fontFamily: fonts.primary.extraBold,
    fontSize: fontSize[3],
    color: palette.textPrimary.blue,
  },
  subtitle: {
    marginHorizontal: side,
    fontFamily: fonts.primary.semiBold,
    fontSize: fontSize[2],
    color: palette.gray.C300,
  },
  strip: { overflow: 'hidden' },
});
