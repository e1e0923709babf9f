import { StyleSheet, View } from 'react-native';

import type { WebPageProps } from './types';

type PageWindow = Window & { ReactNativeWebView?: { postMessage: (text: string) => void } };

/** A page of the web within a screen. A browser lets the script into pages of the app's own origin alone. */
export function WebPage({ uri, title, style, ...props }: WebPageProps) {
  const { earlyScript, script, onMessage, onLoaded, onFailed } = props;

  function meet({ contentWindow, contentDocument }: HTMLIFrameElement) {
    const isOwn = new URL(uri, location.href).origin === location.origin;
    // In the place of a page that can't be reached stands the browser's own, which it shows to nobody.
    if (isOwn && !(contentDocument && isFine(contentWindow!))) return onFailed?.();
    const scripts = [earlyScript, script].filter((text) => text !== undefined);
    if (scripts.length > 0 && contentDocument) {
      const page: PageWindow = contentWindow!;
      page.ReactNativeWebView = { postMessage: (text) => onMessage?.(text) };
      for (const text of scripts) {
        const element = contentDocument.createElement('script');
        element.textContent = text;
        contentDocument.head.append(element);
      }
    }
    onLoaded?.();
  }

  return (
    <View style={[styles.box, style]}>
      <iframe
        src={uri}
        title={title}
        allow="fullscreen"
        style={{ flex: 1, border: 0 }}
        onLoad={({ currentTarget }) => meet(currentTarget)}
      />
    </View>
  );
}

/** Browsers that don't tell the status of a page count as content with it. */
function isFine({ performance }: Window): boolean {
  const [navigation] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
  return !(navigation && navigation.responseStatus >= 400);
}

const styles = StyleSheet.create({ box: { flex: 1 } });
