import { createContext, type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';

import { Modal } from '@/device/modal';
import type { ModalProps } from '@/device/modal/types';
import { useOwnFocus } from '@/device/modal/useOwnFocus';
import type { Sheet } from '@/framework/documents';
import { frameless } from '@/theme/looks';

interface NoticeModalProps extends Pick<ModalProps, 'makesWay'> {
  isShown: boolean;
  title: string;
  sheet: Sheet;
  onClose: () => void;
  children: ReactNode;
}

/** Whether notices are drawn within the open sheet around them, and not in a modal of their own. */
export const InSheet = createContext(false);

/** Says or asks something before anything else can be done. */
export function NoticeModal(props: NoticeModalProps) {
  const { isShown, title, sheet, makesWay, onClose, children } = props;
  const isInSheet = useContext(InSheet);
  const notice = (
    <View style={sheet.overlay} accessibilityViewIsModal>
      {children}
    </View>
  );
  // An iPhone that has to close a modal together with the one around it can be left with a dead screen.
  if (isInSheet) return isShown && <NoticeInSheet title={title}>{notice}</NoticeInSheet>;
  return (
    <Modal
      makesWay={makesWay}
      accessibilityLabel={title}
      visible={isShown}
      transparent
      animationType="fade"
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={onClose}
    >
      {notice}
    </Modal>
  );
}

const NoticeInSheet = ({ title, children }: { title: string; children: ReactNode }) => (
  <View ref={useOwnFocus()} tabIndex={-1} style={styles.inSheet} role="dialog" aria-label={title}>
    {children}
  </View>
);

const styles = StyleSheet.create({
  inSheet: { ...StyleSheet.absoluteFill, ...frameless },
});
