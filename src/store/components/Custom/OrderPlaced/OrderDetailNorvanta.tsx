import { StyleSheet, View } from 'react-native';

import { formattedNumber } from '@/state/orders/amounts';
import { paymentName } from '@/state/orders/payment';
import { dateFormat, formatDate } from '@/state/orders/times';
import type { Parcel } from '@/state/orders/types';
import { Text } from '@/store/components/common/primitives';

import { Lines } from './Lines';
import type { OrderDetailProps } from './OrderDetail';
import { knowsCosts, shippingText } from './costs';
import { deliveriesOf, withoutRepeats } from './delivery';

/** An order of the main store. */
export function OrderDetailNorvanta(props: OrderDetailProps) {
  const { index, itemsValue, discountsValue, shippingValue, valueAmount, paymentMethod } = props;
  const { styles: sheet = {} } = props;
  const deliveries = deliveriesOf(props);
  const facts = withoutRepeats([
    ...deliveries.map(({ purpose, shippingEstimateDate, deliveryWindow }) => [
      `Fecha de ${purpose}`,
      dateFormat(shippingEstimateDate) || 'Procesando ...',
      hoursOf(deliveryWindow),
    ]),
    ['Método de pago', paymentName(paymentMethod)],
    ...deliveries.map(({ purpose, address }) => [
      `Dirección de ${purpose}`,
      [address.street, address.city].filter(Boolean).join(', '),
    ]),
  ]).filter(([, text]) => text);

  return (
    <View style={styles.order}>
      <Text style={sheet.textTotal} accessibilityRole="header">
        Entrega {index + 1}
      </Text>
      {facts.map(([title, ...texts], place) => (
        <View key={place} style={sheet.userInfoContainer}>
          <Text style={sheet.infoHeaderText}>{title}</Text>
          <Lines style={sheet.infoText} of={texts} />
        </View>
      ))}
      {knowsCosts(props) && (
        <View style={sheet.paymentSummaryContainer}>
          <Text style={sheet.infoHeaderText}>Resumen del pago</Text>
          <View style={sheet.priceContainer}>
            <Text style={sheet.infoTextTotal}>Precio de los productos</Text>
            <Text style={sheet.infoTextTotalValue}>
              $ {formattedNumber(itemsValue + discountsValue)}
            </Text>
          </View>
          <View style={sheet.priceContainer}>
            <Text style={sheet.infoTextTotal}>Costo del envío</Text>
            <Text style={sheet.infoTextTotalValue}>{shippingText(shippingValue)}</Text>
          </View>
        </View>
      )}
      <View style={sheet.separetorTwo} />
      <View style={sheet.totalContainer}>
        <Text style={sheet.textTotal}>Total</Text>
        <Text style={sheet.textTotalValue}>${formattedNumber(valueAmount)}</Text>
      </View>
    </View>
  );
}

function hoursOf(window: Parcel['deliveryWindow']): string {
  const from = formatDate(window?.startDateUtc);
  const to = formatDate(window?.endDateUtc);
  return from && to && `Entre ${from} a ${to}`;
}

// The space above an order is larger than the one between its parts.
const styles = StyleSheet.create({ order: { gap: 16, marginTop: 8 } });
