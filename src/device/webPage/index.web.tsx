import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { countFrameEntries, leaveFrame } from '../backButton/browserHistory';
import type { WebPageProps } from './types';

type PageWindow = Window & {
  ReactNativeWebView?: { postMessage: (text: string) => void };
  navigation?: EventTarget;
};
type NavigateEvent = Event & { destination: { url: string; sameDocument: boolean } };

/** Whether the app can read the page as long as it is there. Firefox lets nobody into a PDF. */
function isReadable(url: string): boolean {
  const { origin, pathname } = new URL(url, location.href);
  return origin === location.origin && !pathname.endsWith('.pdf');
}

/** A page of the web within a screen. */
export function WebPage({ uri, title, style, ...props }: WebPageProps) {
  const { earlyScript, script, onMessage, onNavigate, onLoading, onLoaded, onFailed } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  /** Where the last page that could be read leads, as far as its browser tells. */
  const next = useRef<string | undefined>(uri);
  /** Whether nothing lies ahead in the browser's history, as far as that is known. */
  const isAtEnd = useRef(false);

  useEffect(() => {
    const before = countFrameEntries();
    return () => {
      if (isAtEnd.current) leaveFrame(countFrameEntries() - before);
    };
  }, []);

  async function meet({ contentWindow, contentDocument }: HTMLIFrameElement) {
    const load = contentDocument && loadOf(contentWindow!);
    isAtEnd.current = load?.type === 'navigate';
    const expected = next.current;
    // Nothing is known yet of the page behind this one.
    next.current = undefined;
    if (!contentDocument) {
      const isLost = expected ? isReadable(expected) : !(await isOriginThere());
      // The customer may have gone back to a page that can be read.
      if (frame.current?.contentDocument) return;
      return isLost ? onFailed?.() : onLoaded?.();
    }
    const page: PageWindow = contentWindow!;
    const { href } = page.location;
    page.navigation?.addEventListener('navigate', (event) => {
      const { url, sameDocument } = (event as NavigateEvent).destination;
      next.current = url;
      if (!sameDocument) onLoading?.();
    });
    onNavigate?.(href);
    // Browsers that don't tell the status of a page count as content with it.
    if (load && load.responseStatus >= 400) return onFailed?.(href);
    page.ReactNativeWebView = { postMessage: (text) => onMessage?.(text, href) };
    for (const text of [earlyScript, script]) {
      if (text === undefined) continue;
      const element = contentDocument.createElement('script');
      element.textContent = text;
      contentDocument.head.append(element);
    }
    onLoaded?.();
  }

  return (
    <View style={[styles.box, style]}>
      <iframe
        ref={frame}
        src={uri}
        title={title}
        allow="fullscreen"
        style={{ flex: 1, border: 0 }}
        onLoad={({ currentTarget }) => meet(currentTarget)}
      />
    </View>
  );
}

const loadOf = ({ performance }: Window) =>
  performance.getEntriesByType('navigation')[0] as PerformanceNavigationTiming | undefined;

/**
 * A browser shows neither the page of another site nor its own that stands in the place of a lost one. Where nothing
 * else is known, a server that still answers speaks for the former. It is asked twice: a weak signal loses single
 * requests, and a bank's page may be gone for good.
 */
function isOriginThere(): Promise<boolean> {
  const request = () => fetch('/favicon.png', { cache: 'no-store' });
  return request()
    .catch(request)
    .then(
      () => true,
      () => false,
    );
}

const styles = StyleSheet.create({ box: { flex: 1 } });
