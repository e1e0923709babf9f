import { useRef } from 'react';
import { WebView } from 'react-native-webview';

import type { WebPageProps } from './types';

/** Frames that a page writes itself, as banks' pages do. */
const written = ['about:*', 'blob:*', 'data:*'];

/** A page of the web within a screen. Links for other apps, such as a bank's, open these. */
export function WebPage({ uri, style, ...props }: WebPageProps) {
  const { earlyScript, script, isFresh = false, keepsProtocol, bounces } = props;
  const { isStill = false, isEmbedded = false } = props;
  const { onMessage, onNavigate, onLoading, onLoaded, onFailed } = props;
  const protocols = keepsProtocol ? [new URL(uri).protocol] : ['http:', 'https:'];
  const fail = () => onFailed?.();

  const shown = useRef('');
  function load(url: string) {
    const [address, place] = url.split('#');
    // iOS calls it a load too when a page only turns to another place in itself, and never says that it has ended.
    if (address !== shown.current || place === undefined) onLoading?.();
    shown.current = address!;
  }
  return (
    <WebView
      source={{ uri }}
      originWhitelist={[...protocols.map((protocol) => `${protocol}//*`), ...written]}
      // A video plays where it stands, or on the whole screen, and only once somebody has started it.
      allowsInlineMediaPlayback
      allowsFullscreenVideo
      mediaPlaybackRequiresUserAction
      domStorageEnabled
      thirdPartyCookiesEnabled
      cacheEnabled={!isFresh}
      cacheMode={isFresh ? 'LOAD_NO_CACHE' : 'LOAD_DEFAULT'}
      webviewDebuggingEnabled={__DEV__}
      showsHorizontalScrollIndicator={false}
      bounces={bounces}
      scrollEnabled={!isStill}
      androidLayerType={isEmbedded ? 'software' : 'none'}
      injectedJavaScriptBeforeContentLoaded={earlyScript}
      injectedJavaScript={script}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data, nativeEvent.url)}
      onNavigationStateChange={({ url }) => onNavigate?.(url)}
      onLoadStart={({ nativeEvent }) => load(nativeEvent.url)}
      onLoad={onLoaded}
      onError={fail}
      onHttpError={({ nativeEvent }) => onFailed?.(nativeEvent.url)}
      // A phone short of memory ends the page and leaves a white place.
      onContentProcessDidTerminate={fail}
      onRenderProcessGone={fail}
      style={style}
    />
  );
}
