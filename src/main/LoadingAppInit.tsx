import { Image, StyleSheet, View } from 'react-native';

import { windowSize } from '@/device/window';

const { width, height } = windowSize();

export function LoadingAppInit() {
  return (
    <View
      style={styles.full}
      accessibilityRole="progressbar"
      accessibilityLabel="Cargando la tienda"
    >
      <Image
        source={require('../../assets/splash.png')}
        style={{ width, height }}
        resizeMode="cover"
      />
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
