import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useIsOnTop } from './useIsOnTop';

/** For so long a finger may still come down that was meant for what was there before. */
const lateness = 300;

/**
 * Lies over what has just come under a finger, and takes the second of two quick taps on what has opened it: that would
 * close a window again, or choose something that nobody has seen yet. `onOver` hears when presses count again. When its
 * screen comes back to the front it does so anew. No finger can scroll there meanwhile, so not every screen has one.
 */
export function LateTaps({ onOver }: { onOver?: () => void }) {
  const isOnTop = useIsOnTop();
  const [isOver, setOver] = useState(false);
  const end = useEffectEvent(() => {
    setOver(true);
    onOver?.();
  });
  useEffect(() => {
    if (!isOnTop) return undefined;
    const timer = setTimeout(() => end(), lateness);
    return () => {
      clearTimeout(timer);
      setOver(false);
    };
  }, [isOnTop]);
  // Android drops views that draw nothing.
  return !isOver && <View style={StyleSheet.absoluteFill} collapsable={false} />;
}
