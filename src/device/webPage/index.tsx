import { WebView } from 'react-native-webview';

import type { WebPageProps } from './types';

/** A page of the web within a screen. */
export function WebPage({ uri, style, ...props }: WebPageProps) {
  const { earlyScript, script, onMessage, onLoaded, onFailed } = props;
  return (
    <WebView
      source={{ uri }}
      // A video plays where it stands, or on the whole screen, and only once somebody has started it.
      allowsInlineMediaPlayback
      allowsFullscreenVideo
      mediaPlaybackRequiresUserAction
      injectedJavaScriptBeforeContentLoaded={earlyScript}
      injectedJavaScript={script}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
      onLoad={onLoaded}
      onError={onFailed}
      onHttpError={onFailed}
      style={style}
    />
  );
}
