import { WebView } from 'react-native-webview';

import type { WebPageProps } from './types';

/** A page of the web within a screen. */
export function WebPage({ uri, script, onMessage, onLoaded, onFailed, style }: WebPageProps) {
  return (
    <WebView
      source={{ uri }}
      injectedJavaScript={script}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
      onLoad={onLoaded}
      onError={onFailed}
      onHttpError={onFailed}
      style={style}
    />
  );
}
