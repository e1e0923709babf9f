import type { StyleProp, ViewStyle } from 'react-native';

export interface WebPageProps {
  uri: string;
  /** What a browser's screen reader calls the page; a phone's says the page's own title. */
  title: string;
  /** Runs before the page's own content. A browser has it wait until the page has loaded. */
  earlyScript?: string;
  /** Runs in the page once it has loaded. It answers with `window.ReactNativeWebView.postMessage`. */
  script?: string;
  onMessage?: (text: string) => void;
  onLoaded?: () => void;
  /** The page couldn't be reached, or its server refused it. */
  onFailed?: () => void;
  style?: StyleProp<ViewStyle>;
}
