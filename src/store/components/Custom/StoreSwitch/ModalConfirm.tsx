import { View } from 'react-native';

import { Modal } from '@/device/modal';
import { useStyles } from '@/framework/styles/useStyles';
import { Button, Text } from '@/store/components/common/primitives';

interface ModalConfirmProps {
  showModalConfirm: boolean;
  setShowModalConfirm: (isShown: boolean) => void;
  onPressNorvanta?: () => void;
  onPressVrumo?: () => void;
  /** The customer would leave the express store, and not the main one. */
  validateActiveVrumo: boolean;
}

/** Asks whether the customer gives up their cart for the other store. */
export function ModalConfirm({
  showModalConfirm,
  setShowModalConfirm,
  ...props
}: ModalConfirmProps) {
  const sheet = useStyles('modal-confirm-vrumo');
  const { onPressNorvanta, onPressVrumo, validateActiveVrumo } = props;
  const stores = ['Norvanta', 'Vrumo'];
  const [store, current] = validateActiveVrumo ? stores : stores.reverse();
  const close = () => setShowModalConfirm(false);
  const onHandleChange = (validateActiveVrumo && onPressNorvanta) || onPressVrumo;
  const title = `¿Deseas cambiar a la tienda ${store}?`;

  return (
    <Modal
      visible={showModalConfirm}
      transparent
      statusBarTranslucent
      accessibilityLabel={title}
      onRequestClose={close}
    >
      <View style={sheet.mainContainerModal}>
        <View style={sheet.containerModal}>
          <Text style={sheet.textTitleModal}>{title}</Text>
          <Text style={sheet.textDescription}>
            Al cambiar a la tienda {store}, los productos que tienes{' '}
            <Text style={sheet.textBoldDescription}>agregados en tu carrito serán eliminados.</Text>
          </Text>
          <Button style={sheet.buttonStayStore} onPress={close}>
            <Text style={sheet.textStayStore}>Permanecer en {current}</Text>
          </Button>
          <Button
            style={sheet.buttonChangeStore}
            onPress={() => {
              if (!onHandleChange) return;
              onHandleChange();
              close();
            }}
          >
            <Text style={sheet.textChangeStore}>Ir a la tienda {store}</Text>
          </Button>
        </View>
      </View>
    </Modal>
  );
}
