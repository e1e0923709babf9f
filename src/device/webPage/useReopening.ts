import { useRef, useState } from 'react';

import { whenInFront } from '../appState';

/** A page that the phone ends once more within so many milliseconds is too much for it. */
const shortest = 60_000;

interface Options {
  uri: string;
  onReopening?: () => void;
  onFailed?: () => void;
}

/**
 * Phones end a page to make room for other apps, such as the bank's that it has opened. It is opened again where it was,
 * since the way back to the order may begin there.
 */
export function useReopening({ uri, onReopening, onFailed }: Options) {
  const [reopened, setReopened] = useState<{ first: string; uri: string; at: number }>();
  const last = useRef(uri);

  function reopen() {
    if (reopened && Date.now() - reopened.at < shortest) return onFailed?.();
    // Behind another app the phone would only end it again.
    whenInFront(() => {
      onReopening?.();
      setReopened({ first: uri, uri: last.current, at: Date.now() });
    });
  }
  return {
    /** A view that has lost its page can't show another one. */
    key: reopened?.at,
    source: { uri: reopened?.first === uri ? reopened.uri : uri },
    noteAddress(url: string) {
      if (/^https?:/i.test(url)) last.current = url;
    },
    reopen,
  };
}
