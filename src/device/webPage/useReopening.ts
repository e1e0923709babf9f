import { useEffect, useRef, useState } from 'react';

import { whenActive } from '../appState';
import { since } from '../clock';

/** A page that the phone ends once more within so many milliseconds is too much for it. */
const shortest = 60_000;
/** So many milliseconds after it has loaded, a page has done what it does by itself. */
const settling = 2000;

interface Options {
  uri: string;
  onReopening?: (url: string) => void;
  onFailed: () => void;
}

/** Opens a page again where it was, since the way back to an order may begin there. */
export function useReopening({ uri, onReopening, onFailed }: Options) {
  const [opened, setOpened] = useState({ first: uri, uri, times: 1 });
  const last = useRef(uri);
  const replacedAt = useRef(-Infinity);
  const stopWaiting = useRef(() => {});
  const isSettling = useRef(false);
  useEffect(() => () => stopWaiting.current(), []);

  function reopen() {
    replacedAt.current = Date.now();
    isSettling.current = true;
    onReopening?.(last.current);
    setOpened({ first: uri, uri: last.current, times: opened.times + 1 });
  }

  return {
    /** A view that has lost its page can't show another one. */
    key: opened.times,
    source: { uri: opened.first === uri ? opened.uri : uri },
    noteAddress(url: string) {
      if (/^https?:/i.test(url)) last.current = url;
    },
    /** Whether the address is another place in the page that is there. */
    isWithin: (url: string) => url.split('#')[0] === last.current.split('#')[0],
    /**
     * Whether the customer has only just come back to the page. Some pages open an app by themselves while they load, and
     * would send them there again.
     */
    isSettling: () => isSettling.current,
    noteLoad() {
      if (isSettling.current) setTimeout(() => (isSettling.current = false), settling);
    },
    /** The phone has ended the page, as it does to make room for another app, such as the bank's that the page opened. */
    handleLoss() {
      if (since(replacedAt.current) < shortest) return onFailed();
      stopWaiting.current();
      // Behind that app, or while it still comes up, the phone would only end it again.
      stopWaiting.current = whenActive(reopen);
    },
  };
}
