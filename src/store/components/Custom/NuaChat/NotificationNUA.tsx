import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { prefersLessMotion, useNativeDriver } from '@/device/motion';
import { colours } from '@/theme/looks';

/** A dot that says that the assistant has written. */
export const NotificationNUA = ({ hasNewMessage }: { hasNewMessage: boolean }) =>
  hasNewMessage && <Badge />;

/** A wave goes out from it now and then; between them nothing is drawn. */
function Badge() {
  const [wave] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (prefersLessMotion()) return undefined;
    const waves = Animated.loop(
      Animated.sequence([
        Animated.delay(3000),
        Animated.timing(wave, { toValue: 1, duration: 1000, useNativeDriver }),
      ]),
    );
    waves.start();
    return () => waves.stop();
  }, [wave]);
  const scale = wave.interpolate({ inputRange: [0, 1], outputRange: [1, 2.5] });
  const opacity = wave.interpolate({ inputRange: [0, 1], outputRange: [0.5, 0] });
  return (
    <View style={styles.room}>
      <Animated.View style={[styles.dot, styles.wave, { opacity, transform: [{ scale }] }]} />
      <View style={[styles.dot, styles.core]} />
    </View>
  );
}

const styles = StyleSheet.create({
  room: { width: 35, height: 35, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 14, height: 14, borderRadius: 7, backgroundColor: colours.action },
  wave: { position: 'absolute' },
  core: { borderWidth: 2, borderColor: colours.ground },
});
