import type { StyleProp, ViewStyle } from 'react-native';

export interface WebPageProps {
  uri: string;
  /** What a browser's screen reader calls the page; a phone's says the page's own title. */
  title: string;
  /**
   * Runs before the content of every page that is shown. A browser has it wait until the page has loaded, and lets
   * it into pages of the app's own origin alone.
   */
  earlyScript?: string;
  /** Runs in every page once it has loaded. It answers with `window.ReactNativeWebView.postMessage`. */
  script?: string;
  /** `from` is the address, or the origin, of the page that speaks: any page can. */
  onMessage?: (text: string, from: string) => void;
  /**
   * Another page, or another place in it, is shown or on its way, or the page leads to another app. A browser tells of the
   * app's own origin alone.
   */
  onNavigate?: (url: string) => void;
  /** A page is on its way, the first or another one. A browser tells of those that the app's own origin leads to. */
  onLoading?: () => void;
  onLoaded?: () => void;
  /** The page is opened again where it was, at this address, as the phone has taken it away. No browser does. */
  onReopening?: (url: string) => void;
  /** The page couldn't be reached, or a server refused it: then with its address. */
  onFailed?: (refusedUrl?: string) => void;
  /** Has every page come from its server. A browser leaves that to the server. */
  isFresh?: boolean;
  /** Has pages open elsewhere that come over another protocol than the first: without TLS, for one. */
  keepsProtocol?: boolean;
  /** Whether the page can be pulled beyond its ends, where the system does so. */
  bounces?: boolean;
  /** Whether the page stays as it lies, for one that is as high as its place. A browser leaves that to the page. */
  isStill?: boolean;
  /**
   * Has Android draw the page without its graphics chip. A page that lies among other things of a screen can end the
   * app otherwise, when the screen is left.
   */
  isEmbedded?: boolean;
  style?: StyleProp<ViewStyle>;
}
