import { useEffect, useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';

/** Brings the focus into what opens within a window, and back when that goes. */
export function useOwnFocus() {
  const place = useRef<View>(null);
  const before = useRef<Element>(null);
  useLayoutEffect(() => {
    // Read at once: the element that has the focus may be covered by now, and loses it with the next frame.
    before.current = document.activeElement;
    place.current?.focus();
  }, []);
  useEffect(
    () => () => {
      if (before.current instanceof HTMLElement) before.current.focus();
    },
    [],
  );
  return place;
}
