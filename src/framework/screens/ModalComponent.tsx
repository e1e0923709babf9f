import { Pressable, StyleSheet } from 'react-native';

import { Modal } from '@/device/modal';

import { FailureBoundary } from './FailureBoundary';
import { useUI } from './UIProvider';

/** Shows what the screen's components open. A press that no control of the content takes closes it. */
export function ModalComponent() {
  const { displayModal, modalContent, modalName, closeModal } = useUI();
  if (!modalContent) return null;
  return (
    <FailureBoundary part="ventana modal">
      <Modal
        accessibilityLabel={modalName}
        visible={displayModal}
        transparent
        animationType="fade"
        statusBarTranslucent
        onRequestClose={closeModal}
      >
        <Pressable
          style={styles.ground}
          accessible={false}
          accessibilityViewIsModal
          tabIndex={-1}
          onPress={closeModal}
        >
          {/* Screen readers and keyboards need the dimmed area apart from the content that lies on it. */}
          <Pressable
            style={StyleSheet.absoluteFill}
            accessibilityRole="button"
            accessibilityLabel="Cerrar"
            onPress={closeModal}
          />
          {modalContent}
        </Pressable>
      </Modal>
    </FailureBoundary>
  );
}

const styles = StyleSheet.create({
  ground: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.3)',
  },
});
