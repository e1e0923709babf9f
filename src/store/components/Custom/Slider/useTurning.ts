import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { isKeyboardIn } from '@/device/keyboardFocus';
import { prefersLessMotion } from '@/device/motion';
import { useIsInView } from '@/store/components/common/InView/useIsInView';

import { nextPosition } from './positions';
import { usePages } from './usePages';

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

/** A strip of pages that also turns by itself while it can be seen and is left alone. */
export function useTurning({ count, width, bannerWidth, autoplay, interval, step }: Turning) {
  const { isHeld, strip, position, turnTo, scrolling } = usePages({
    count,
    width,
    pageWidth: bannerWidth,
  });

  const isInView = useIsInView();
  useFocusEffect(
    useCallback(() => {
      if (!autoplay || count < 2) return;
      let hasLeft = false;
      let later: ReturnType<typeof setTimeout>;
      const turn = async () => {
        const view = strip.current?.getNativeScrollRef();
        if (prefersLessMotion() || !(await isInView(view))) return;
        if (isHeld.current || isKeyboardIn(view) || hasLeft) return;
        // Of two strips that move at once nobody can follow either: this one lets the other go first.
        if (Math.abs(Date.now() - lastTurn) < interval / 4) {
          later = setTimeout(turn, interval / 3);
          return;
        }
        lastTurn = Date.now();
        const next = nextPosition(position, count, step);
        turnTo(next, next !== 0);
      };
      const timer = setInterval(turn, interval);
      return () => {
        hasLeft = true;
        clearInterval(timer);
        clearTimeout(later);
      };
    }, [autoplay, count, interval, position, step, isInView, isHeld, strip, turnTo]),
  );

  return { position, scrolling };
}
