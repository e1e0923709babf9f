import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { prefersLessMotion, useNativeDriver } from '@/device/motion';
import { windowSize } from '@/device/window';

/** Brings a sheet up from below the screen when it is opened. */
export function Rising({ children }: { children: ReactNode }) {
  const [depth] = useState(() => new Animated.Value(prefersLessMotion() ? 0 : windowSize().height));
  useEffect(() => {
    const rise = Animated.timing(depth, { toValue: 0, duration: 250, useNativeDriver });
    rise.start();
    return () => rise.stop();
  }, [depth]);
  return (
    <Animated.View style={[styles.room, { transform: [{ translateY: depth }] }]}>
      {children}
    </Animated.View>
  );
}

// `box-none`: a press beside the sheet reaches the ground around it.
const styles = StyleSheet.create({
  room: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
});
