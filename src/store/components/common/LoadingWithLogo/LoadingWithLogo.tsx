/*
 * Draws a logo, a text and the platform's own spinner in the middle of a white ground, with fixed
 * looks and no state.
 */
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';

import { Logo } from '../Icons/Logo';

/** Covers a page that is on its way. */
export function LoadingWithLogo() {
  return (
    <View style={styles.container} accessibilityRole="progressbar">
      <Logo width={72} height={72} color="#E30613" />
      <Text style={styles.text}>CARGANDO...</Text>
      <ActivityIndicator color="#E30613" />
    </View>
  );
}

/**
 * The container takes the room that its parent gives it and isn't laid over its siblings, so it is
 * to be drawn in place of the page.
 */
const styles = StyleSheet.create({
  container: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    backgroundColor: '#fff',
  },
  text: { fontFamily: 'Montserrat-Bold', fontSize: 14, color: '#E30613' },
});
