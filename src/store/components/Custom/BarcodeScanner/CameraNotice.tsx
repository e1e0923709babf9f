import { StyleSheet, View } from 'react-native';

import { systemName } from '@/device/platform';
import { Button, LiveText, Text } from '@/store/components/common/primitives';
import { colours, mainButton, mainButtonText, texts } from '@/theme/looks';

interface CameraNoticeProps {
  kind: 'asking' | 'missing' | 'failed';
  onClose: () => void;
  onRetry: () => void;
}

/** Stands in the place of a camera that may not be used yet, or that shows nothing. */
export function CameraNotice({ kind, onClose, onRetry }: CameraNoticeProps) {
  if (kind === 'asking') {
    return (
      <View style={[styles.area, styles.asking]}>
        <Text style={styles.text}>Solicitando permisos de cámara...</Text>
      </View>
    );
  }
  if (kind === 'missing' && systemName === 'ios') {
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
  const { title, advice, action } = failures[kind];
  return (
    <View style={styles.area}>
      <LiveText style={styles.title}>{title}</LiveText>
      <LiveText style={[styles.text, styles.onBlack]}>{advice}</LiveText>
      <Button style={mainButton} onPress={kind === 'missing' ? onClose : onRetry}>
        <Text style={mainButtonText}>{action}</Text>
      </Button>
    </View>
  );
}

const failures = {
  missing: {
    title: 'No encontramos una cámara',
    advice: 'También puedes buscar el producto por su nombre.',
    action: 'Buscar por nombre',
  },
  failed: {
    title: 'No pudimos abrir la cámara',
    advice: 'Si otra aplicación la está usando, ciérrala.',
    action: 'Volver a intentar',
  },
};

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
  title: { ...texts.sectionTitle, textAlign: 'center', color: colours.ground },
  text: { ...texts.body, textAlign: 'center' },
  onBlack: { ...texts.body, color: colours.ground },
  phone: { fontSize: 48 },
});
