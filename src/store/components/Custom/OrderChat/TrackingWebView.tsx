/*
 * Draws the chat's page in a box sized by the window, with a cross above it, or `NoChat` in the
 * page's place when `courierPage` gives no address. The cross and the button of `NoChat` share
 * `close`, which only tells the caller to hide the sheet. A script goes along with the page: it
 * sets the width, then looks every 100 milliseconds for the conversation until it can take off its
 * border.
 */
import { StyleSheet, View } from 'react-native';

import { windowSize } from '@/device/window';
import { courierPage } from '@/state/tracking/courierPage';
import { icons } from '@/store/components/common/Icons/icons';
import { Button } from '@/store/components/common/primitives';
import { StorePage } from '@/store/components/common/WebView/StorePage';
import { colours, cornerButton } from '@/theme/looks';

import { NoChat } from './NoChat';

interface TrackingWebViewProps {
  chatUrl?: string;
  setIsVisible: (isShown: false) => void;
}

/** The chat's page within a sheet. */
export function TrackingWebView({ chatUrl, setIsVisible }: TrackingWebViewProps) {
  // The box takes a share of the window: one of 400 by 800 points gives 320 by 520.
  const { width, height } = windowSize();
  // Nothing is loaded from the raw `chatUrl`; without a result here, `NoChat` is shown.
  const uri = courierPage(chatUrl);
  const close = () => setIsVisible(false);
  return (
    <>
      <Button style={styles.exit} accessibilityLabel="Cerrar" onPress={close}>
        <icons.ExitIcon color={colours.quiet} />
      </Button>
      <View style={[styles.page, { width: 0.8 * width, height: 0.65 * height }]}>
        {uri ? (
          <StorePage
            key={uri}
            uri={uri}
            title="Chat"
            style="web-view"
            script={fitIntoSheet}
            isInSheet
          />
        ) : (
          <NoChat goBack={close} />
        )}
      </View>
    </>
  );
}

/** Keeps the page as wide as the sheet, and takes the frame off the conversation once that has loaded. */
const fitIntoSheet = `(() => {
  const viewport = document.createElement('meta');
  viewport.name = 'viewport';
  viewport.content = 'width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no';
  document.head.append(viewport);
  const timer = setInterval(() => {
    const talk = document.querySelector('.chat-container');
    if (!talk) return;
    talk.style.border = 'none';
    clearInterval(timer);
  }, 100);
})();true;`;

const styles = StyleSheet.create({
  exit: { ...cornerButton, margin: 10 },
  // Gives way to the keyboard.
  page: { flexShrink: 1 },
});
