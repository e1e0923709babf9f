import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

import { prefersLessMotion, useNativeDriver } from '@/device/motion';

/**
 * Runs from 0 to 1 in so many milliseconds, over and over, also while the data that is waited for keeps the app busy.
 * Stands at 0 for who wants less motion.
 */
export function useTurns(duration: number): Animated.Value {
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (prefersLessMotion()) return;
    const turns = Animated.loop(
      Animated.timing(turn, { toValue: 1, duration, easing: Easing.linear, useNativeDriver }),
    );
    turns.start();
    return () => turns.stop();
  }, [turn, duration]);
  return turn;
}
