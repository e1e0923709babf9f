import { StyleSheet, View } from 'react-native';

import {
  expressPaymentLabel,
  installmentsText,
  isPse,
  type PaidOrder,
} from '@/state/orders/payment';
import { Text } from '@/store/components/common/primitives';
import { texts } from '@/theme/looks';

import { CardLogo } from '../OrderPlaced/CardLogo';

/** How an order of the express store was paid; nothing where that isn't known. */
export function PaymentData({ paymentMethod, paymentData = {} }: PaidOrder) {
  const label = expressPaymentLabel({ paymentMethod, paymentData });
  if (!label) return null;
  const isCard = paymentMethod !== 'No Payment' && !isPse(paymentData);
  const installments = isCard && installmentsText(paymentData.installments);
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text style={styles.label}>{label}</Text>
        {installments ? <Text style={styles.installments}>{installments}</Text> : null}
      </View>
      {isCard && <CardLogo paymentSystemName={paymentData.paymentSystemName} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
  },
  texts: { flexShrink: 1, gap: 4 },
  label: texts.strong,
  installments: texts.body,
});
