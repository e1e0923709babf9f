import { StyleSheet, View } from 'react-native';

import { formattedNumber } from '@/state/orders/amounts';
import { paymentName } from '@/state/orders/payment';
import { dateFormat, formatDate } from '@/state/orders/times';
import { Text } from '@/store/components/common/primitives';

import type { OrderDetailProps } from './OrderDetail';
import { knowsCosts, shippingText } from './costs';

/** An order of the main store. */
export function OrderDetailNorvanta(props: OrderDetailProps) {
  const { index, itemsValue, discountsValue, shippingValue, valueAmount, paymentMethod } = props;
  const { styles: sheet = {} } = props;
  const [from, to] = hoursOf(props);
  const purpose = isPickUp(props) ? 'recogida' : 'entrega';
  const address = addressOf(props);

  return (
    <View style={styles.order}>
      <Text style={sheet.textTotal} accessibilityRole="header">
        Entrega {index + 1}
      </Text>
      <View style={sheet.userInfoContainer}>
        <Text style={sheet.infoHeaderText}>Fecha de {purpose}</Text>
        <Text style={sheet.infoText}>{dayOf(props) || 'Procesando ...'}</Text>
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
      {address ? (
        <View style={sheet.userInfoContainer}>
          <Text style={sheet.infoHeaderText}>Dirección de {purpose}</Text>
          <Text style={sheet.infoText}>{address}</Text>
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

/** The first order's day stands for the whole purchase. */
function dayOf({ data, deliveryParcels, pickUpParcels }: OrderDetailProps): string {
  const [first] = data;
  if (deliveryParcels?.length) return dateFormat(first?.deliveryParcels?.[0]?.shippingEstimateDate);
  if (pickUpParcels?.length) return dateFormat(first?.pickUpParcels?.[0]?.shippingEstimateDate);
  return '';
}

function hoursOf({ deliveryParcels, pickUpParcels }: OrderDetailProps): [string, string] {
  const { deliveryWindow } = deliveryParcels?.[0] ?? pickUpParcels?.[0] ?? {};
  return [formatDate(deliveryWindow?.startDateUtc), formatDate(deliveryWindow?.endDateUtc)];
}

/** The kind of the chosen address tells; where it is unknown, the order itself does. */
function isPickUp({ geoData, deliveryParcels, pickUpParcels }: OrderDetailProps): boolean {
  const kind = geoData?.addAddressForm.addressType;
  return kind ? kind !== 'residential' : !deliveryParcels?.length && !!pickUpParcels?.length;
}

function addressOf({ backupAddress, deliveryParcels, geoData }: OrderDetailProps): string {
  const sources = [backupAddress, deliveryParcels?.[0]?.address, geoData?.addAddressForm];
  const first = (part: 'street' | 'city') => sources.find((source) => source?.[part])?.[part];
  return [first('street'), first('city')].filter(Boolean).join(', ');
}

// Further from the order above it than its own parts are from each other.
const styles = StyleSheet.create({ order: { gap: 16, marginTop: 8 } });
