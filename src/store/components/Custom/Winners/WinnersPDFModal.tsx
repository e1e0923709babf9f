import { StyleSheet, View } from 'react-native';

import { Modal } from '@/device/modal';
import { systemName } from '@/device/platform';
import { windowSize } from '@/device/window';
import { useStyles } from '@/framework/styles/useStyles';
import { SafeAreaService } from '@/framework/toasts/SafeAreaService';
import { icons } from '@/store/components/common/Icons/icons';
import { Button } from '@/store/components/common/primitives';
import { StorePage } from '@/store/components/common/WebView/StorePage';
import { colours } from '@/theme/looks';

export interface WinnersPDFModalProps {
  showModal: boolean;
  setShowModal: (isShown: boolean) => void;
  /** The page on which the PDF is seen. */
  urlPDF: string;
  /** Where the way out lies on an iPhone: so much of the screen's height from its top. */
  iosTop: number;
}

const title = 'Lista de ganadores';

export function WinnersPDFModal({ showModal, setShowModal, urlPDF, iosTop }: WinnersPDFModalProps) {
  const sheet = useStyles('winners-landing');
  const { top } = SafeAreaService.getInsets();
  const close = () => setShowModal(false);
  const share = systemName === 'ios' ? iosTop : 0.02;
  return (
    <Modal
      accessibilityLabel={title}
      visible={showModal}
      transparent
      animationType="fade"
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={close}
    >
      <View style={[styles.ground, { paddingTop: Math.max(windowSize().height * share, top) }]}>
        <Button
          style={[styles.exit, sheet.exitIconContainer]}
          accessibilityLabel="Cerrar"
          onPress={close}
        >
          <icons.ExitIcon color={colours.ground} />
        </Button>
        <View style={sheet.webviewContainer}>
          <StorePage uri={urlPDF} title={title} style="web-view" />
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.7)' },
  exit: { padding: 20 },
});
