/*
 * Offers the gallery two web pages of the store, each drawn by the same small component in a
 * bordered window 400 high. A path is joined to the store's address, and the selector and style
 * are the same for both pieces.
 */
import { StyleSheet, View } from 'react-native';

import { settings } from '@/device/settings';
import { WebViewComponent } from '@/store/components/common/WebView/WebViewComponent';
import { colours } from '@/theme/looks';

import type { Section } from '../Section';

/** A page fills its screen: here it gets a window. */
const page = (path: string) =>
  function Page() {
    return (
      <View style={styles.window}>
        <WebViewComponent
          props={{
            uri: settings.NORVANTA_WEB_STORE + path,
            selector: ['body > :not(main)'],
            style: 'web-view',
          }}
        />
      </View>
    );
  };

export const webPages: Section = {
  title: 'Páginas web',
  pieces: {
    'Una página': page('/derecho-de-retracto'),
    'Una que no se abre': page('/_pictures/nada.svg'),
  },
};

const styles = StyleSheet.create({
  window: { height: 400, borderWidth: 1, borderColor: colours.line },
});
