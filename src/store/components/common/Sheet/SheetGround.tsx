import type { ReactNode } from 'react';
import { type ModalProps, Pressable, StyleSheet, View } from 'react-native';

import { Modal } from '@/device/modal';

interface SheetGroundProps extends Pick<ModalProps, 'animationType'> {
  isOpen: boolean;
  title?: string;
  onClose: () => void;
  children: ReactNode;
}

/** Darkens the screen behind a sheet at its lower edge. A press beside the sheet closes it. */
export function SheetGround(props: SheetGroundProps) {
  const { isOpen, title, animationType = 'fade', onClose, children } = props;
  return (
    <Modal
      accessibilityLabel={title}
      visible={isOpen}
      transparent
      animationType={animationType}
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={onClose}
    >
      <View style={styles.ground} accessibilityViewIsModal>
        <Pressable
          style={StyleSheet.absoluteFill}
          accessibilityRole="button"
          accessibilityLabel="Cerrar"
          onPress={onClose}
        />
        {children}
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, justifyContent: 'flex-end', backgroundColor: 'rgba(0,0,0,0.5)' },
});
