import { useState } from 'react';
import { View } from 'react-native';

import { useStyles } from '@/framework/styles/useStyles';
import { icons } from '@/store/components/common/Icons/icons';
import { NoticeBox } from '@/store/components/common/Notice/NoticeBox';
import { Button, Text } from '@/store/components/common/primitives';
import { SheetGround } from '@/store/components/common/Sheet/SheetGround';

const title = 'Para y Compara';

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
        <Text style={styles.textOpen}>{title}</Text>
      </Button>
      <SheetGround
        isOpen={isOpen}
        title={title}
        style={[styles.modalOverlay, styles.centeredView]}
        onClose={close}
      >
        <NoticeBox style={styles.modalView}>
          <Button style={styles.closeButtonContainer} accessibilityLabel="Cerrar" onPress={close}>
            <icons.ExitIcon width={16} height={16} style={styles.closeButtonIcon} />
          </Button>
          <Text style={styles.modalTitle} accessibilityRole="header">
            {title}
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
        </NoticeBox>
      </SheetGround>
    </View>
  );
}
