import { View } from 'react-native';

import { MissingOrderIcon } from '@/store/components/common/Icons/pictures/emptyPlaces';
import { Text } from '@/store/components/common/primitives';

import type { ConfirmationProps } from './OrderPlaced';

/**
 * What a guest reads of an order that only the screen's address names. Nobody tells guests of theirs, and they may have
 * paid it before the app was closed.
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
