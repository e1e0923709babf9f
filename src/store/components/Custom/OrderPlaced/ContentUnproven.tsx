import { View } from 'react-native';

import { MissingOrderIcon } from '@/store/components/common/Icons/pictures/emptyPlaces';
import { Text } from '@/store/components/common/primitives';

import type { ConfirmationProps } from './OrderPlaced';

/**
 * What a guest reads when the app doesn't know of the purchase: a link may have opened this screen, or the app was
 * closed after the payment. The platform shows guests no orders.
 */
export const ContentUnproven = ({ sheet, number, children }: ConfirmationProps) => (
  <>
    <View style={sheet.gratitudeSection}>
      <MissingOrderIcon />
      <Text style={sheet.orderTitleTextInfo} accessibilityRole="header">
        Pedido {number}
      </Text>
      <Text style={sheet.gratitudeInfoText}>
        Si tu pago quedó hecho, te llega un correo con los detalles.
      </Text>
    </View>
    {children}
  </>
);
