import { NavigationContext } from '@react-navigation/native';
import { use } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { LiveText } from '@/device/speech/LiveText';

import { linkTo } from '../navigation/linkTo';
import type { FailureProps } from './FailureBoundary';
import { FailureBox } from './FailureBox';
import { useFailedScreen } from './useCurrentBlock';

/** Fills a screen that can't be drawn. */
export function ScreenFailure({ error, retry }: FailureProps) {
  const navigation = use(NavigationContext);
  useFailedScreen();
  const goBack = navigation?.canGoBack() ? () => navigation.goBack() : undefined;
  const goHome = () => {
    linkTo('/home', { replace: true });
    // The home may be the very screen that has failed: then it is drawn again.
    retry();
  };
  return (
    <View style={styles.screen}>
      <LiveText style={styles.text}>No pudimos mostrar esta pantalla.</LiveText>
      <Pressable
        style={({ pressed }) => [styles.button, pressed && styles.buttonPressed]}
        accessibilityRole="button"
        onPress={retry}
      >
        <Text style={styles.buttonText}>Volver a intentar</Text>
      </Pressable>
      <Pressable
        style={({ pressed }) => [styles.way, pressed && styles.wayPressed]}
        accessibilityRole="button"
        onPress={goBack ?? goHome}
      >
        <Text style={styles.wayText}>{goBack ? 'Volver' : 'Ir a la tienda'}</Text>
      </Pressable>
      <FailureBox error={error} />
    </View>
  );
}

// Its own looks: the sheets may be what failed.
const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    padding: 32,
    backgroundColor: '#fff',
  },
  text: { fontFamily: 'Montserrat-Bold', fontSize: 16, textAlign: 'center', color: '#1D1D1B' },
  button: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 24,
    borderRadius: 24,
    backgroundColor: '#E30613',
  },
  buttonPressed: { backgroundColor: '#D60B17' },
  buttonText: { fontFamily: 'Montserrat-Bold', fontSize: 14, color: '#fff' },
  way: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 24 },
  wayPressed: { opacity: 0.6 },
  wayText: { fontFamily: 'Montserrat-Bold', fontSize: 14, color: '#005CA9' },
});
