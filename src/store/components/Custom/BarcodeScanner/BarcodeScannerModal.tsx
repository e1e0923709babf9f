import { StyleSheet, View } from 'react-native';

import { Modal } from '@/device/modal';
import { SignsOn } from '@/framework/screens/statusStrip';
import { SafeAreaService } from '@/framework/toasts/SafeAreaService';
import { icons } from '@/store/components/common/Icons/icons';
import { Button, Text } from '@/store/components/common/primitives';
import { colours, texts, touchSize } from '@/theme/looks';

import { Scanner, type ScannerProps } from './Scanner';

interface BarcodeScannerModalProps extends ScannerProps {
  visible: boolean;
}

/** Finds a product by the barcode on its package. Whoever opens it hides it once it has the code. */
export function BarcodeScannerModal({ visible, ...props }: BarcodeScannerModalProps) {
  // The scanner covers the whole screen, whereas the screens around it begin below the status bar.
  const { top } = SafeAreaService.getInsets();
  return (
    <Modal
      accessibilityLabel="Escanear Producto"
      visible={visible}
      statusBarTranslucent
      navigationBarTranslucent
      animationType="slide"
      onRequestClose={() => props.onClose()}
    >
      <SignsOn ground={colours.ground} />
      <View style={[styles.screen, { paddingTop: top }]} accessibilityViewIsModal>
        <View style={styles.header}>
          <Button style={styles.close} accessibilityLabel="Cerrar" onPress={() => props.onClose()}>
            <icons.CloseIcon fill="#000" width={16} height={16} viewBox="0 0 11 11" />
          </Button>
          <Text style={styles.title} accessibilityRole="header">
            Escanear Producto
          </Text>
          <View style={styles.balance} />
        </View>
        {/* Mounted anew each time that it is shown, so that it doesn't know the last code. */}
        <View style={styles.camera}>{visible && <Scanner {...props} />}</View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colours.ground },
  header: { flexDirection: 'row', alignItems: 'center', paddingVertical: 4 },
  close: {
    width: touchSize,
    height: touchSize,
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: { ...texts.screenTitle, flex: 1, textAlign: 'center' },
  /** Keeps the title in the middle. */
  balance: { width: touchSize },
  camera: { flex: 1, backgroundColor: '#000' },
});
