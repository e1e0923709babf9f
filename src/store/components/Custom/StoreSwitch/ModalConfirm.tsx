import { ScrollView, StyleSheet, View } from 'react-native';

import { Modal } from '@/device/modal';
import { useStyles } from '@/framework/styles/useStyles';
import { SafeAreaService } from '@/framework/toasts/SafeAreaService';
import { icons } from '@/store/components/common/Icons/icons';
import { Button, Text } from '@/store/components/common/primitives';
import { colours } from '@/theme/looks';

interface ModalConfirmProps {
  showModalConfirm: boolean;
  setShowModalConfirm: (isShown: boolean) => void;
  onPressNorvanta?: () => void;
  onPressVrumo?: () => void;
  /** The customer would leave the express store, and not the main one. */
  validateActiveVrumo: boolean;
  /** Nothing is in the cart, but the customer could take back goods that may be paid. */
  isPaymentInDoubt?: boolean;
}

/** Asks whether the customer gives up their cart for the other store. */
export function ModalConfirm({
  showModalConfirm,
  setShowModalConfirm,
  ...props
}: ModalConfirmProps) {
  const { onPressNorvanta, onPressVrumo, validateActiveVrumo, isPaymentInDoubt } = props;
  const sheet = useStyles('modal-confirm-vrumo');
  const { top, bottom } = SafeAreaService.getInsets();
  const [current, other] = validateActiveVrumo ? ['Vrumo', 'Norvanta'] : ['Norvanta', 'Vrumo'];
  const title = `¿Deseas cambiar a la tienda ${other}?`;
  const [loss, lost] = isPaymentInDoubt
    ? ['ya no podrás devolver al carrito', 'los productos que quizás ya pagaste.']
    : ['los productos que tienes', 'agregados en tu carrito serán eliminados.'];
  const close = () => setShowModalConfirm(false);

  function onHandleChange() {
    const change = (validateActiveVrumo && onPressNorvanta) || onPressVrumo;
    if (!change) return;
    change();
    close();
  }

  return (
    // Closes without a fade: an iPhone opens what covers the change of stores only once this is gone.
    <Modal
      visible={showModalConfirm}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      accessibilityLabel={title}
      onRequestClose={close}
    >
      <View style={sheet.mainContainerModal} accessibilityViewIsModal>
        <ScrollView
          style={[styles.scroll, { marginTop: top }]}
          contentContainerStyle={[sheet.containerModal, { paddingBottom: 16 + bottom }]}
          alwaysBounceVertical={false}
        >
          <Button style={sheet.buttonExit} accessibilityLabel="Cerrar" onPress={close}>
            <icons.ExitIcon />
          </Button>
          <View style={sheet.containerInfoIcon}>
            <icons.ToolTipCheckoutIcon
              width={48}
              height={48}
              viewBox="0 0 16 16"
              stroke={colours.choice}
            />
          </View>
          <View style={sheet.containerText}>
            <Text style={sheet.textTitleModal} accessibilityRole="header">
              {title}
            </Text>
            <View style={sheet.containerTextDescription}>
              <Text style={sheet.textDescription}>
                Al cambiar a la tienda {other}, {loss}{' '}
                <Text style={sheet.textBoldDescription}>{lost}</Text>
              </Text>
            </View>
          </View>
          <Button style={sheet.buttonStayStore} onPress={close}>
            <Text style={sheet.textStayStore}>Permanecer en {current}</Text>
          </Button>
          <Button style={sheet.buttonChangeStore} onPress={onHandleChange}>
            <Text style={sheet.textChangeStore}>Ir a la tienda {other}</Text>
          </Button>
        </ScrollView>
      </View>
    </Modal>
  );
}

// Large letters need more than the screen has.
const styles = StyleSheet.create({ scroll: { flexGrow: 0 } });
