import { useCallback, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';

import { firstInView } from './positions';

interface Pages {
  count: number;
  /** The width of the strip. */
  width: number;
  pageWidth?: number;
}

/** A strip that follows the finger, and turns to the page that it is sent to. */
export function usePages({ count, width, pageWidth = width }: Pages) {
  const strip = useRef<ScrollView>(null);
  const isHeld = useRef(false);
  const offset = useRef(0);
  /** Where the strip was sent, until it is there or somebody pulls it elsewhere. */
  const target = useRef<number>(undefined);
  const [position, setPosition] = useState(0);

  const turnTo = useCallback(
    (next: number, animated: boolean) => {
      target.current = next * pageWidth;
      strip.current?.scrollTo({ x: target.current, animated });
      // The first page to be seen whole: a strip that is at its end can't move on, and tells nothing.
      setPosition(Math.ceil(next));
    },
    [pageWidth],
  );

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const before = offset.current;
    const now = nativeEvent.contentOffset.x;
    offset.current = now;
    if (target.current !== undefined) {
      const left = Math.abs(target.current - now);
      // Pages that pass by on the way to the target don't count. Phones round places to their own pixels.
      if (left > 1 && left <= Math.abs(target.current - before)) return;
      target.current = undefined;
    }
    const first = firstInView({ offset: now, width, bannerWidth: pageWidth, count });
    if (first !== undefined) setPosition(first);
  };
  const hold = () => {
    isHeld.current = true;
    target.current = undefined;
  };
  const release = () => void (isHeld.current = false);

  return {
    isHeld,
    strip,
    position,
    turnTo,
    scrolling: {
      ref: strip,
      onScroll: follow,
      onMomentumScrollEnd: follow,
      onTouchStart: hold,
      onTouchEnd: release,
      onTouchCancel: release,
      onScrollBeginDrag: hold,
      onScrollEndDrag: release,
    },
  };
}
