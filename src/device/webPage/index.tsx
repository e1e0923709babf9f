import { useRef } from 'react';
import { WebView, type WebViewProps } from 'react-native-webview';

import { systemName } from '../platform';
import { openApp } from './openApp';
import type { WebPageProps } from './types';
import { useReopening } from './useReopening';

/** Frames that a page writes itself, as banks' pages do. */
const written = ['about:', 'blob:', 'data:'];

/** Android's code for an address that no page can have. */
const unknownScheme = -10;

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
  const { key, source, ...lastPage } = useReopening({ uri, onReopening, onFailed: fail });

  const view = useRef<WebView<object>>(null);
  async function leaveTo(url: string) {
    const instead = await openApp(url);
    const turn = `location.assign(${JSON.stringify(instead)});true;`;
    if (instead) view.current?.injectJavaScript(turn);
  }

  const shown = useRef('');
  function load(url: string) {
    const [address, place] = url.split('#');
    // iOS calls it a load too when a page only turns to another place in itself, and never says that it has ended.
    if (address !== shown.current || place === undefined) onLoading?.();
    shown.current = address!;
  }

  const isComingBack = useRef(false);
  const onLoadStart: WebViewProps['onLoadStart'] = ({ nativeEvent }) => {
    const { url, loading, canGoBack } = nativeEvent;
    // Android waits a quarter of a second for the app's word on a link, and then puts it in the place of the page.
    if (!isPage(url)) {
      isComingBack.current = canGoBack;
      return canGoBack ? view.current?.goBack() : lastPage.reopen();
    }
    // One step back leads past a page that followed the link before it had loaded.
    if (isComingBack.current && !lastPage.isLast(url)) lastPage.reopen();
    isComingBack.current = false;
    // Android calls it a load too when a script gives the page another address, and never says that it has ended.
    if (systemName === 'ios' || loading) load(url);
  };

  return (
    <WebView
      key={key}
      ref={view}
      source={source}
      // Else the web view itself asks the phone for an app, and the phone denies all that this one doesn't name.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => {
        if (isPage(url)) return true;
        if (!lastPage.isSettling()) void leaveTo(url);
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
        lastPage.noteAddress(url);
        onNavigate?.(url);
      }}
      onLoadStart={onLoadStart}
      onLoad={() => {
        lastPage.noteLoad();
        onLoaded?.();
      }}
      onError={(event) => {
        if (event.nativeEvent.code !== unknownScheme) return fail();
        // Keeps the web view from covering the page with a notice of its own.
        event.preventDefault();
      }}
      onHttpError={({ nativeEvent: { url } }) => {
        // Android tells of the error before the address, which may be that of a placed order.
        onNavigate?.(url);
        onFailed?.(url);
      }}
      onContentProcessDidTerminate={lastPage.handleLoss}
      onRenderProcessGone={lastPage.handleLoss}
      style={style}
    />
  );
}
