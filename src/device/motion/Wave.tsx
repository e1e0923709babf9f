import { useEffect, useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';

import { prefersLessMotion } from '.';

/** A shape that grows and fades away every four seconds. In between nothing is drawn. */
export function Wave({ style }: { style: StyleProp<ViewStyle> }) {
  const [wave] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (prefersLessMotion()) return undefined;
    const waves = Animated.loop(
      Animated.sequence([
        Animated.delay(3000),
        Animated.timing(wave, { toValue: 1, duration: 1000, useNativeDriver: true }),
      ]),
    );
    waves.start();
    return () => waves.stop();
  }, [wave]);
  const scale = wave.interpolate({ inputRange: [0, 1], outputRange: [1, 2.5] });
  const opacity = wave.interpolate({ inputRange: [0, 1], outputRange: [0.5, 0] });
  return <Animated.View style={[style, { opacity, transform: [{ scale }] }]} />;
}
