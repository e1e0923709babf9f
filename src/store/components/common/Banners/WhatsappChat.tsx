import { useEffect } from 'react';
import { TouchableOpacity } from 'react-native';

import { showAlert } from '@/device/alert';
import { systemName } from '@/device/platform';
import { settings } from '@/device/settings';
import type { BlockNode } from '@/framework/documents';
import { openAddress } from '@/framework/links/openAddress';
import { useHasBeenSeen } from '@/framework/screens/FirstSight';
import { useStyles } from '@/framework/styles/useStyles';
import { logMarketingEvent } from '@/framework/telemetry/logMarketingEvent';

import { useFootInset } from '../Layout/useFootRoom';
import { Image } from '../primitives';

interface WhatsappChatNode extends BlockNode {
  /** The number of customer service: country code first, digits alone. */
  props?: { phone?: string; active?: boolean; style?: string };
}

const chatAddress = 'https://api.whatsapp.com/send';
const picture = `${settings.NORVANTA_IMAGE_HOST}/arquivos/whatsappImage.png`;

/** A floating button that opens a chat with customer service. */
export function WhatsappChat({ props = {} }: WhatsappChatNode) {
  const { phone, active, style } = props;
  const { container } = useStyles(style);
  const raised = { marginBottom: useFootInset() };
  const hasBeenSeen = useHasBeenSeen();
  useEffect(() => {
    if (hasBeenSeen) logEvent('whatsapp_chat_button_rendered');
  }, [hasBeenSeen]);
  if (active === false) return null;

  return (
    <TouchableOpacity
      style={[container, raised]}
      accessibilityRole="button"
      accessibilityLabel="Escríbenos por WhatsApp"
      onPress={() => {
        logEvent('whatsapp_chat_button_clicked', { button_name: 'whatsapp_chat_button' });
        openChat(phone);
      }}
    >
      <Image src={picture} width={40} height={40} />
    </TouchableOpacity>
  );
}

const logEvent = (name: string, values = {}) =>
  void logMarketingEvent(name, values, { sent: 'Evento enviado:' });

async function openChat(phone?: string): Promise<void> {
  if (!phone) return showAlert('Please insert mobile no');
  const number = systemName === 'ios' ? phone : `+${phone}`;
  await openAddress(`${chatAddress}?&phone=${number}`).catch(() =>
    showAlert('Make sure WhatsApp installed on your device'),
  );
}
