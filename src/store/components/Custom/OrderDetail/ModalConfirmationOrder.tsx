import { View } from 'react-native';

import { useStyles } from '@/framework/styles/useStyles';
import { NoticeBox } from '@/store/components/common/Notice/NoticeBox';
import { NoticeModal } from '@/store/components/common/Notice/NoticeModal';
import { Button, Text } from '@/store/components/common/primitives';

interface ModalConfirmationOrderProps {
  /** Is shown with the question, because a purchase can have several orders. */
  orderId: string;
  handleCancel: () => void;
  modalConfirmation: boolean;
  setModalConfirmation: (isShown: boolean) => void;
  /** The order is being cancelled. */
  loadingButtonCancel: boolean;
  /** It was cancelled already. */
  disableButton: boolean;
}

const question = '¿Estás seguro/a que deseas cancelar el pedido?';

/** Asks whether an order is really to be cancelled. */
export function ModalConfirmationOrder(props: ModalConfirmationOrderProps) {
  const sheet = useStyles('modalConfirmationOrder');
  const close = () => props.setModalConfirmation(false);
  return (
    <NoticeModal
      isShown={props.modalConfirmation}
      title={question}
      sheet={{ overlay: sheet.containerModal }}
      onClose={close}
    >
      <NoticeBox style={sheet.contentModal}>
        <Text style={sheet.title} accessibilityRole="header">
          {question}
        </Text>
        <Text style={sheet.description}>Pedido #{props.orderId}</Text>
        <Text style={sheet.description}>Esta decisión no se podrá revertir</Text>
        <View style={sheet.containerButtons}>
          <Button style={sheet.buttonEliminar} onPress={close}>
            <Text style={sheet.textEliminar}>Cancelar</Text>
          </Button>
          <Button
            style={sheet.buttonAceptar}
            isLoading={props.loadingButtonCancel}
            disabled={props.disableButton}
            onPress={props.handleCancel}
          >
            <Text style={sheet.textAceptar}>Aceptar</Text>
          </Button>
        </View>
      </NoticeBox>
    </NoticeModal>
  );
}
