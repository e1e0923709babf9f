/*
 * Shows a notice when the attempts at the code are used up, and names the service line to turn to.
 * The parent decides when it shows; closing it hands back a full count and clears the error, so
 * the code step starts afresh.
 */
import { View } from 'react-native';

import { settings } from '@/device/settings';
import { useStyles } from '@/framework/styles/useStyles';
import { icons } from '@/store/components/common/Icons/icons';
import { NoticeBox } from '@/store/components/common/Notice/NoticeBox';
import { NoticeModal } from '@/store/components/common/Notice/NoticeModal';
import { Button, Text } from '@/store/components/common/primitives';

interface FailedVerificationModalProps {
  showModal: boolean;
  setShowModal: (isShown: boolean) => void;
  /**
   * AccessCode spreads the whole result of useVerification into these props, so the setters must
   * keep the names they have there.
   */
  setAttempts: (attempts: number) => void;
  setOtpCodeError: (isWrong: boolean) => void;
}

const title = '¡Lo sentimos mucho!';
/**
 * Without a number in the settings only the words remain, with no blank left at their end.
 */
const serviceLine = ['nuestra línea de atención', settings.NORVANTA_SERVICE_LINE]
  .filter(Boolean)
  .join(' ');

/** Tells a customer after the last wrong code who can help. Then they may go on trying. */
export function FailedVerificationModal(props: FailedVerificationModalProps) {
  const { showModal, setShowModal, setAttempts, setOtpCodeError } = props;
  const sheet = useStyles('failedVerificationModal');

  // Each way out runs this, so none of them leaves the count used up.
  function close() {
    setShowModal(false);
    setAttempts(3);
    setOtpCodeError(false);
  }

  return (
    <NoticeModal isShown={showModal} title={title} sheet={sheet} onClose={close}>
      <NoticeBox style={sheet.content}>
        <View style={sheet.closeContainer}>
          <Button style={sheet.close} accessibilityLabel="Cerrar" onPress={close}>
            <icons.ExitIcon />
          </Button>
        </View>
        <Text style={sheet.title} accessibilityRole="header">
          {title}
        </Text>
        <Text style={sheet.description}>
          No fue posible validar tu identidad, por favor comunícate con{' '}
          <Text style={sheet.bold}>{serviceLine}</Text>
        </Text>
        <Button style={sheet.button} onPress={close}>
          <Text style={sheet.buttonText}>Contactanos</Text>
        </Button>
      </NoticeBox>
    </NoticeModal>
  );
}
