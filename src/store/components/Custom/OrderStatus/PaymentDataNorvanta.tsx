import { View } from 'react-native';

import { useStyles } from '@/framework/styles/useStyles';
import { installmentsText, type PaidOrder, paymentLabel } from '@/state/orders/payment';
import { Text } from '@/store/components/common/primitives';

/** How an order of the main store was paid. The logo is drawn by `PaymentDataIcon`. */
export function PaymentDataNorvanta(order: PaidOrder) {
  const sheet = useStyles('orderStatusNorvanta');
  const installments = order.paymentData?.installments;
  return (
    // Large texts shrink to leave room for the logo beside them.
    <View style={{ flexShrink: 1 }}>
      <Text style={sheet.paymentSystemText}>{paymentLabel(order)}</Text>
      <Text style={sheet.paymentSystemInstallments}>
        {Number(installments) === 1 ? '01 Cuota' : installmentsText(installments)}
      </Text>
    </View>
  );
}
