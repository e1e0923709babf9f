import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';

import { useCommons } from '@/framework/commerce/useCommons';
import { useStyles } from '@/framework/styles/useStyles';
import { GeoManagerMachineConfig } from '@/state/machines/geoManager/GeoManagerMachineConfig';
import { expressHome, isExpressActive } from '@/state/store/activeSalesChannel';
import { icons } from '@/store/components/common/Icons/icons';
import { NoticeBox } from '@/store/components/common/Notice/NoticeBox';
import { NoticeModal } from '@/store/components/common/Notice/NoticeModal';
import { Button, Text } from '@/store/components/common/primitives';
import { TOAST_TYPE_CONFIG } from '@/store/components/common/Toast/host/TOAST_TYPE_CONFIG';
import { ToastHost } from '@/store/components/common/Toast/ToastHost';

import type { DirectionChanged } from './types';

interface ModalDirectionChangedProps {
  visible: DirectionChanged;
  setShowModal: (notice: DirectionChanged) => void;
}

const title = 'Método de entrega confirmado';

/** Confirms the new address, and leaves the screen as soon as it is gone: by itself after 5 seconds. */
export function ModalDirectionChanged({ visible, setShowModal }: ModalDirectionChangedProps) {
  const sheet = useStyles('modal-selectedAddress');
  const { show, value } = visible;
  const hide = useEffectEvent(() => setShowModal({ show: false }));
  const leave = useEffectEvent(useLeaveAddresses());
  const wasShown = useRef(false);

  useEffect(() => {
    if (wasShown.current && !show) leave();
    wasShown.current = show;
    if (!show) return;
    const timer = setTimeout(hide, 5000);
    return () => clearTimeout(timer);
  }, [show]);

  const close = () => setShowModal({ show: false });
  return (
    <NoticeModal isShown={show} title={title} sheet={sheet} onClose={close}>
      <NoticeBox style={sheet.modalContainer}>
        <icons.IconCheckAddress />
        <View style={sheet.containerText}>
          <Text style={sheet.title} accessibilityRole="header">
            {title}
          </Text>
          <Text style={sheet.contentText}>
            {
              'Si deseas cambiar tu domicilio de \n entrega puedes hacerlo desde el \n ícono de ubicación, que se encuentra bajo el buscador de productos.'
            }
          </Text>
        </View>
        {value === 'ElectroHogar' && (
          <View style={sheet.containerTextElectrohogar}>
            <Text style={sheet.textElectrohogar}>
              Para la dirección seleccionada solo tenemos productos de electrohogar
            </Text>
          </View>
        )}
        <Text style={sheet.textMessage}>
          Este modal se cerrará automáticamente en unos segundos...
        </Text>
        <Button style={sheet.buttonAcept} onPress={close}>
          <Text style={sheet.textAceptButton}>¡Entendido!</Text>
        </Button>
      </NoticeBox>
      <ToastHost config={TOAST_TYPE_CONFIG} />
    </NoticeModal>
  );
}

/** Leads from the address screen to where an address was needed: in the express store to its home. */
function useLeaveAddresses() {
  const navigation = useNavigation();
  const { Navigation, StateMachine } = useCommons();

  function goOn() {
    if (isExpressActive(StateMachine)) {
      Navigation.linkTo(expressHome, { replace: true });
    } else if (navigation.canGoBack()) navigation.goBack();
    else Navigation.linkTo('/home');
  }

  return function leave() {
    // A push message may have led the customer elsewhere already.
    if (navigation.isFocused()) goOn();
    StateMachine.send(GeoManagerMachineConfig.machineName, 'REGISTERED-ADDRESS');
  };
}
