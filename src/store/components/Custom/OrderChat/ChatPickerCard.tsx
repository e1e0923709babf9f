import { StyleSheet, View } from 'react-native';

import { settings } from '@/device/settings';
import { useStyles } from '@/framework/styles/useStyles';
import { pictureLink } from '@/state/machines/cmsManager/content/pictureLink';
import { expressSeller } from '@/state/orders/sellers';
import { useIsExpress } from '@/state/store/useIsExpress';
import { openOrderChat } from '@/state/tracking/openOrderChat';
import { useOrderChat } from '@/state/tracking/useOrderChat';
import { icons } from '@/store/components/common/Icons/icons';
import { Button, Image, Text } from '@/store/components/common/primitives';
import { touchSize } from '@/theme/looks';

interface ChatPickerCardProps {
  orderId: string;
  /** The step that the courier says the order is at, by their name for it. */
  statusOrder?: string;
  /** Who sells the order, as the chain's own record says. */
  seller?: string;
}

/** Steps of an express order at which customers write to who brings it. */
const withChat = ['alistamiento', 'enviado', 'llegada a punto', 'entrega'];
const avatar = pictureLink('avatar-pedidos', settings.NORVANTA_ASSET_HOST);

/** Who picks or brings the order, and the way to write to them. */
export function ChatPickerCard({ orderId, statusOrder = '', seller }: ChatPickerCardProps) {
  const sheet = useStyles('chat-picker');
  const isExpress = useIsExpress();
  const isWanted = !isExpress || withChat.includes(statusOrder.toLowerCase());
  const { chatUrl, picker, driver } = useOrderChat(orderId, { every: 3500, isWanted });

  const hasPicker = !isExpress && seller !== expressSeller;
  const name = driver ?? (hasPicker ? picker : undefined);
  if (!isWanted || !name) return null;
  return (
    <View style={[sheet.mainContainer, !chatUrl && { marginTop: 50 }]}>
      <View style={sheet.containerCard}>
        <View style={sheet.containerImage}>
          <Image src={avatar} style={sheet.imageStyles} />
        </View>
        <View style={styles.texts}>
          <Text style={sheet.pickerNameText} numberOfLines={1}>
            {name}
          </Text>
          <Text style={sheet.textDescription}>
            {driver ? 'Tu repartidor asignado' : 'Tu alistador asignado'}
          </Text>
        </View>
        <Button
          accessibilityLabel={`Escribirle a ${name}`}
          style={styles.button}
          onPress={() => openOrderChat({ orderId, chatUrl })}
        >
          <icons.ChatActiveOrder />
        </Button>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  texts: { flex: 1, gap: 2 },
  button: {
    minWidth: touchSize,
    minHeight: touchSize,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
