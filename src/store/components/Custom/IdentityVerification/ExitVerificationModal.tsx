/*
 * Asks for a confirmation before the identity check is given up. The parent owns whether it is
 * shown, and this component only ever reports false. The cross, the first button and the modal's
 * own closing all go back to the check, and only the second button leads away.
 */
import { View } from 'react-native';

import { useCommons } from '@/framework/commerce/useCommons';
import { useStyles } from '@/framework/styles/useStyles';
import { isExpressActive } from '@/state/store/activeSalesChannel';
import { icons } from '@/store/components/common/Icons/icons';
import { NoticeBox } from '@/store/components/common/Notice/NoticeBox';
import { NoticeModal } from '@/store/components/common/Notice/NoticeModal';
import { Button, Text } from '@/store/components/common/primitives';
import { colours } from '@/theme/looks';

interface ExitVerificationModalProps {
  /**
   * Must follow what setShowModal was last given, since nothing here remembers it.
   */
  showModal: boolean;
  setShowModal: (isShown: boolean) => void;
}

const title = '¿Deseas cancelar la verificación?';

/** Asks whoever leaves the verification, for it leads them home. */
export function ExitVerificationModal({ showModal, setShowModal }: ExitVerificationModalProps) {
  const sheet = useStyles('exitVerificationModal');
  const { Navigation } = useCommons();
  const close = () => setShowModal(false);

  function leave() {
    // Closes first, because the check can stay mounted behind the home screen. Otherwise the
    // question would still be open when the customer comes back to it.
    close();
    // The store is asked at the press and not while drawing, so the home is that of the store
    // active at that moment.
    Navigation.linkTo(isExpressActive() ? '/vrumo/home_vrumo' : '/home');
  }

  return (
    <NoticeModal isShown={showModal} title={title} sheet={sheet} onClose={close}>
      <NoticeBox style={sheet.content}>
        <View style={sheet.closeContainer}>
          <Button style={sheet.close} accessibilityLabel="Cerrar" onPress={close}>
            <icons.ExitIcon />
          </Button>
        </View>
        <View style={sheet.iconContainer}>
          <icons.ToolTipCheckoutIcon
            width={48}
            height={48}
            viewBox="0 0 16 16"
            stroke={colours.choice}
          />
        </View>
        <Text style={sheet.title} accessibilityRole="header">
          {title}
        </Text>
        <Text style={sheet.description}>
          Si cancelas el proceso de verificación de identidad no podrás acceder a tus datos
          personales, te retornaremos a la página de inicio
        </Text>
        <Button style={sheet.firstButton} onPress={close}>
          <Text style={sheet.firstButtonText}>Continuar con la verificación</Text>
        </Button>
        <Button style={sheet.secondButton} onPress={leave}>
          <Text style={sheet.secondButtonText}>Si, llévame al Inicio</Text>
        </Button>
      </NoticeBox>
    </NoticeModal>
  );
}
