import { use, useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { Modal } from '@/device/modal';
import { CoverProvider } from '@/device/modal/Coverable';
import { useCommons } from '@/framework/commerce/useCommons';
import { useStyles } from '@/framework/styles/useStyles';
import { logMarketingEvent } from '@/framework/telemetry/logMarketingEvent';
import { saidOnly } from '@/state/session/normalizeUser';

import { Invitation } from './Invitation';
import { MemberCard } from './MemberCard';

interface ModalQRProps {
  showModalQR: boolean;
  setShowModalQR: (isShown: boolean) => void;
  isAmbrelClient: boolean;
}

/** What a member shows at the tills, or what invites everybody else to become one. Mounted while it is open. */
export function ModalQR({ showModalQR, setShowModalQR, isAmbrelClient }: ModalQRProps) {
  const sheet = useStyles('modal-QR');
  const user = useCommons().StateMachine.getData('authentication')?.context.user;
  const close = () => setShowModalQR(false);

  const reportOpening = useEffectEvent(() => {
    const name = isAmbrelClient ? 'af_is_ambrelClient_v3' : 'af_no_ambrelClient_v3';
    const values = {
      af_content_id: saidOnly(user?.document),
      af_content: user?.firstName,
      af_email: user?.email,
      af_date_b: user?.birthDate,
    };
    void logMarketingEvent(name, values, {
      sent: 'Evento de view popUp registrado:',
      failed: 'Error view popUp registrado:',
      isPersonal: true,
    });
  });
  useEffect(() => reportOpening(), []);

  const Content = isAmbrelClient ? MemberCard : Invitation;
  const cover = use(CoverProvider);
  return (
    // Shops have little signal, and tills need none of the phone's: who is offline keeps their card.
    <CoverProvider value={isAmbrelClient ? null : cover}>
      <Modal
        accessibilityLabel={isAmbrelClient ? 'Tu tarjeta de Puntos Norvanta' : 'Puntos Norvanta'}
        visible={showModalQR}
        transparent
        animationType="fade"
        statusBarTranslucent
        navigationBarTranslucent
        onRequestClose={close}
      >
        {/* With large letters the card is higher than a small phone. */}
        <ScrollView style={sheet.overlayQR} contentContainerStyle={styles.middle}>
          <Content sheet={sheet} user={user} onClose={close} />
        </ScrollView>
      </Modal>
    </CoverProvider>
  );
}

const styles = StyleSheet.create({
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: 16 },
});
