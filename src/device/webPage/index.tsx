import { useRef } from 'react';
import { WebView } from 'react-native-webview';

import { systemName } from '../platform';
import { openApp } from './openApp';
import type { WebPageProps } from './types';
import { useReopening } from './useReopening';

/** Frames that a page writes itself, as banks' pages do. */
const written = ['about:', 'blob:', 'data:'];

/** A page of the web within a screen. Links for other apps, such as a bank's, open these. */
export function WebPage({ uri, style, ...props }: WebPageProps) {
  const { earlyScript, script, isFresh = false, keepsProtocol, bounces } = props;
  const { isStill = false, isEmbedded = false } = props;
  const { onMessage, onNavigate, onLoading, onLoaded, onReopening, onFailed } = props;
  const protocols = keepsProtocol ? [new URL(uri).protocol] : ['http:', 'https:'];
  const isPage = (url: string) =>
    [...protocols.map((protocol) => `${protocol}//`), ...written].some((start) =>
      url.toLowerCase().startsWith(start),
    );
  const fail = () => onFailed?.();
  const { key, source, ...page } = useReopening({ uri, onReopening, onFailed: fail });

  const view = useRef<WebView<object>>(null);
  async function leaveTo(url: string, isTopFrame: boolean) {
    onNavigate?.(url);
    const instead = await openApp(url);
    const turn = `location.assign(${JSON.stringify(instead)});true;`;
    // A frame may open apps, but not turn the page around it.
    if (instead && isTopFrame) view.current?.injectJavaScript(turn);
  }

  const shown = useRef('');
  function load(url: string) {
    const [address, place] = url.split('#');
    // iOS calls it a load too when a page only turns to another place in itself, and never says that it has ended.
    if (address !== shown.current || place === undefined) onLoading?.();
    shown.current = address!;
  }

  return (
    <WebView
      key={key}
      ref={view}
      source={source}
      // Else the web view itself asks the phone for an app, and the phone denies all that this one doesn't name.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
        if (isPage(url)) return true;
        if (!page.isSettling()) void leaveTo(url, isTopFrame);
        return false;
      }}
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
      onNavigationStateChange={({ url }) => {
        // An iPhone tells of a link before it looks for an app that has it, and then the page stays.
        if (systemName === 'android' || page.isWithin(url)) page.noteAddress(url);
        onNavigate?.(url);
      }}
      onLoadStart={({ nativeEvent: { url, loading } }) => {
        // Android calls it a load too when a script gives the page another address, and never says that it has ended.
        if (systemName === 'ios' || loading) load(url);
      }}
      onLoadProgress={({ nativeEvent }) => page.noteAddress(nativeEvent.url)}
      onLoad={({ nativeEvent }) => {
        // Android calls it a load too when the page has led on to another app.
        if (!isPage(nativeEvent.url)) return;
        page.noteAddress(nativeEvent.url);
        page.noteLoad();
        onLoaded?.();
      }}
      onError={fail}
      onHttpError={({ nativeEvent: { url } }) => {
        // Android tells of the error before the address, which may be that of a placed order.
        onNavigate?.(url);
        onFailed?.(url);
      }}
      onContentProcessDidTerminate={page.handleLoss}
      onRenderProcessGone={page.handleLoss}
      style={style}
    />
  );
}
