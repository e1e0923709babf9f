import { useEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';

import { prefersLessMotion } from '@/device/motion';
import { windowSize } from '@/device/window';

/** Moves a strip so that the current chip stands in its middle, as far as there are others on both sides. */
export function useChipInView(current: number) {
  const strip = useRef<ScrollView>(null);
  const middles = useRef<number[]>([]);
  const show = (index: number) => {
    const middle = middles.current[index];
    if (middle === undefined) return;
    const x = Math.max(0, middle - windowSize().width / 2);
    strip.current?.scrollTo({ x, animated: !prefersLessMotion() });
  };
  useEffect(() => show(current), [current]);
  return {
    strip,
    /** Tells where a chip stands: that may be known only after it has become the current one. */
    noteChip(index: number, middle: number) {
      middles.current[index] = middle;
      if (index === current) show(index);
    },
  };
}
