/*
 * Draws the start picture in the middle of a full, coloured screen. Screen readers meet it as a
 * progress bar, by a label that tests look up too.
 */
import { StyleSheet, View } from 'react-native';

import { StartPicture } from '@/device/startPicture';

export function LoadingAppInit() {
  return (
    <View
      style={styles.full}
      accessibilityRole="progressbar"
      accessibilityLabel="Cargando la tienda"
    >
      <StartPicture />
    </View>
  );
}

const styles = StyleSheet.create({
  full: {
    width: '100%',
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#E30613',
  },
});
