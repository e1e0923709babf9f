import type { ReactNode } from 'react';
import { Modal, View } from 'react-native';

import type { Sheet } from '@/framework/documents';

interface NoticeModalProps {
  isShown: boolean;
  title: string;
  sheet: Sheet;
  onClose: () => void;
  children: ReactNode;
}

/** Says or asks something before anything else can be done. */
export const NoticeModal = ({ isShown, title, sheet, onClose, children }: NoticeModalProps) => (
  <Modal
    accessibilityLabel={title}
    visible={isShown}
    transparent
    animationType="fade"
    statusBarTranslucent
    navigationBarTranslucent
    onRequestClose={onClose}
  >
    <View style={sheet.overlay} accessibilityViewIsModal>
      {children}
    </View>
  </Modal>
);
