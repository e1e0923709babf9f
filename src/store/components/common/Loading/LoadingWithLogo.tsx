/*
 * Fades the logo and its text together, driven by `useTurns`, inside a container that tells screen
 * readers that something is loading.
 */
import { Animated, View } from 'react-native';

import { useStyles } from '@/framework/styles/useStyles';

import { icons } from '../Icons/icons';
import { Text } from '../primitives';

import { useTurns } from './useTurns';

/** Stands in for a whole page that is on its way. */
export function LoadingWithLogo() {
  const styles = useStyles('loaderWithLogo');
  // Goes from full to nothing in 800 milliseconds and starts again at full. The range has to begin
  // at 1: with less motion the value rests at 0, and the logo would otherwise never be seen.
  const opacity = useTurns(800).interpolate({ inputRange: [0, 1], outputRange: [1, 0] });
  return (
    <View
      style={styles.container}
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel="Cargando"
    >
      <Animated.View style={[styles.containerIconAnimated, { opacity }]}>
        <View style={styles.containerIcon}>
          <icons.IconNorvantaUncovered />
        </View>
        <Text style={styles.text}>CARGANDO...</Text>
      </Animated.View>
    </View>
  );
}
