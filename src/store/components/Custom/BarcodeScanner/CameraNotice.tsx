import { StyleSheet, View } from 'react-native';

import { systemName } from '@/device/platform';
import { Loading } from '@/store/components/common/Loading/Loading';
import { Text } from '@/store/components/common/primitives';
import { colours, texts } from '@/theme/looks';

/** Stands in the place of a camera that may not be used yet, or that isn't there. */
export function CameraNotice({ kind }: { kind: 'asking' | 'missing' }) {
  if (kind === 'asking') {
    return (
      <View style={[styles.area, styles.asking]}>
        <Text style={styles.text}>Solicitando permisos de cámara...</Text>
      </View>
    );
  }
  if (systemName === 'ios') {
    return (
      <View style={styles.area}>
        <Text style={styles.phone} aria-hidden>
          📱
        </Text>
        <Text style={[styles.text, styles.onBlack]}>
          La cámara no está disponible en el Simulador de iOS. {'\n'}Por favor usa un dispositivo
          físico.
        </Text>
      </View>
    );
  }
  return (
    <View style={styles.area}>
      <Loading textLoading="Inicializando cámara..." style={{ textLoading: styles.onBlack }} />
    </View>
  );
}

const styles = StyleSheet.create({
  area: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    padding: 24,
    backgroundColor: '#000',
  },
  asking: { backgroundColor: colours.ground },
  text: { ...texts.body, textAlign: 'center' },
  onBlack: { ...texts.body, color: '#fff' },
  phone: { fontSize: 48 },
});
