import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';

import { prefersLessMotion } from '@/device/motion';
import { useIsInView } from '@/store/components/common/InView/useIsInView';

import { firstInView, nextPosition } from './positions';

interface Turning {
  count: number;
  width: number;
  bannerWidth: number;
  autoplay: boolean;
  interval: number;
  step?: number;
}

/** When any strip last turned, in milliseconds since 1970. */
let lastTurn = 0;

/** A strip that follows the finger, and that turns by itself while it can be seen and is left alone. */
export function useTurning({ count, width, bannerWidth, autoplay, interval, step }: Turning) {
  const strip = useRef<ScrollView>(null);
  const isHeld = useRef(false);
  const lastSeen = useRef(0);
  const [position, setPosition] = useState(0);

  const isInView = useIsInView();
  useFocusEffect(
    useCallback(() => {
      if (!autoplay || count < 2) return;
      let hasLeft = false;
      let later: ReturnType<typeof setTimeout>;
      const turn = async () => {
        if (prefersLessMotion() || !(await isInView(strip.current?.getNativeScrollRef()))) return;
        if (isHeld.current || hasLeft) return;
        // Of two strips that move at once nobody can follow either: this one lets the other go first.
        if (Math.abs(Date.now() - lastTurn) < interval / 4) {
          later = setTimeout(turn, interval / 3);
          return;
        }
        lastTurn = Date.now();
        const next = nextPosition(position, count, step);
        strip.current?.scrollTo({ x: next * bannerWidth, animated: next !== 0 });
        setPosition(next);
      };
      const timer = setInterval(turn, interval);
      return () => {
        hasLeft = true;
        clearInterval(timer);
        clearTimeout(later);
      };
    }, [autoplay, count, interval, position, step, bannerWidth, isInView]),
  );

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const offset = nativeEvent.contentOffset.x;
    const first = firstInView({ offset, width, bannerWidth, count });
    // On the way to its next place the strip still shows the banner that it leaves.
    if (first === undefined || first === lastSeen.current) return;
    lastSeen.current = first;
    setPosition(first);
  };
  const hold = () => void (isHeld.current = true);
  const release = () => void (isHeld.current = false);

  return {
    position,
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
