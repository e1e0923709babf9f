import { useState } from 'react';
import { Pressable, View } from 'react-native';

import { Modal } from '@/device/modal';
import { useStyles } from '@/framework/styles/useStyles';
import { icons } from '@/store/components/common/Icons/icons';
import { Button, Text } from '@/store/components/common/primitives';

/** Reminds customers of the unit prices, as the consumer regulator asks shops to. */
export function StopAndCompare() {
  const styles = useStyles('stop-and-compare');
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <View style={styles.mainContainer}>
      <Button
        style={[styles.button, styles.buttonOpen]}
        hitSlop={{ top: 6, bottom: 6 }}
        onPress={() => setIsOpen(true)}
      >
        <Text style={styles.textOpen}>Para y Compara</Text>
      </Button>
      <Modal
        accessibilityLabel="Para y Compara"
        visible={isOpen}
        transparent
        animationType="fade"
        statusBarTranslucent
        navigationBarTranslucent
        onRequestClose={close}
      >
        <Pressable
          style={[styles.modalOverlay, styles.centeredView]}
          accessible={false}
          accessibilityViewIsModal
          tabIndex={-1}
          onPress={close}
        >
          {/* A tap on the card itself stays with it. */}
          <Pressable style={styles.modalView} accessible={false} tabIndex={-1}>
            <Button style={styles.closeButtonContainer} accessibilityLabel="Cerrar" onPress={close}>
              <icons.ExitIcon width={16} height={16} style={styles.closeButtonIcon} />
            </Button>
            <Text style={styles.modalTitle} accessibilityRole="header">
              Para y Compara
            </Text>
            <Text style={styles.modalText}>
              Revisa los datos ubicados bajo el nombre de cada producto y compara el valor en pesos
              ($) para cada unidad de medida.
            </Text>
            <Text style={styles.modalText}>
              Más información: Super Intendencia de Industria y Comercio de Colombia, @sicsuper
            </Text>
            <Button style={[styles.button, styles.buttonClose]} onPress={close}>
              <Text style={styles.textStyle}>Aceptar</Text>
            </Button>
          </Pressable>
        </Pressable>
      </Modal>
    </View>
  );
}
