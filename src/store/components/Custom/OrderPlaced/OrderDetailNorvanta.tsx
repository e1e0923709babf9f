import { StyleSheet, View } from 'react-native';

import { formattedNumber } from '@/state/orders/amounts';
import { paymentName } from '@/state/orders/payment';
import { dateFormat, formatDate } from '@/state/orders/times';
import { Text } from '@/store/components/common/primitives';

import type { OrderDetailProps } from './OrderDetail';
import { knowsCosts, shippingText } from './costs';
import { addressOf, isPickUp, parcelOf } from './delivery';

/** An order of the main store. */
export function OrderDetailNorvanta(props: OrderDetailProps) {
  const { index, itemsValue, discountsValue, shippingValue, valueAmount, paymentMethod } = props;
  const { styles: sheet = {} } = props;
  const { shippingEstimateDate, deliveryWindow } = parcelOf(props) ?? {};
  const from = formatDate(deliveryWindow?.startDateUtc);
  const to = formatDate(deliveryWindow?.endDateUtc);
  const purpose = isPickUp(props) ? 'recogida' : 'entrega';
  const { street, city } = addressOf(props);

  return (
    <View style={styles.order}>
      <Text style={sheet.textTotal} accessibilityRole="header">
        Entrega {index + 1}
      </Text>
      <View style={sheet.userInfoContainer}>
        <Text style={sheet.infoHeaderText}>Fecha de {purpose}</Text>
        <Text style={sheet.infoText}>{dateFormat(shippingEstimateDate) || 'Procesando ...'}</Text>
        {from && to ? (
          <Text style={sheet.infoText}>
            Entre {from} a {to}
          </Text>
        ) : null}
      </View>
      {paymentMethod ? (
        <View style={sheet.userInfoContainer}>
          <Text style={sheet.infoHeaderText}>Método de pago</Text>
          <Text style={sheet.infoText}>{paymentName(paymentMethod)}</Text>
        </View>
      ) : null}
      {street ? (
        <View style={sheet.userInfoContainer}>
          <Text style={sheet.infoHeaderText}>Dirección de {purpose}</Text>
          <Text style={sheet.infoText}>{[street, city].filter(Boolean).join(', ')}</Text>
        </View>
      ) : null}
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

// Further from the order above it than its own parts are from each other.
const styles = StyleSheet.create({ order: { gap: 16, marginTop: 8 } });
