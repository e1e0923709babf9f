import { View } from 'react-native';

import { openAddress } from '@/framework/links/openAddress';
import { refuse } from '@/framework/toasts/topToasts';
import { capitalizeWords } from '@/framework/utilities/capitalizeWords';
import { statusOption } from '@/state/orders/filterOptions';
import { isOfChain } from '@/state/orders/sellers';
import type { PaidOrder } from '@/state/orders/payment';
import { meansCancelling } from '@/state/orders/statusLabels';
import {
  carrierOf,
  cityText,
  deliveryText,
  documentText,
  lastWindow,
  windowText,
} from '@/state/orders/storeOrderTexts';
import { icons } from '@/store/components/common/Icons/icons';
import { Button, Text } from '@/store/components/common/primitives';

import { DelayedOrderModalNRV } from '../OrderNotices/DelayedOrderModalNRV';
import { DeliveredOrderModalNRV } from '../OrderNotices/DeliveredOrderModalNRV';
import { Card, Divider, Pair, useSheet } from './Card';
import { Costs, OrderTime, Products, TextCard } from './OrderCards';
import type { OrderDetailsProps } from './OrderStatus';
import { PaymentDataIcon } from './PaymentDataIcon';
import { PaymentDataNorvanta } from './PaymentDataNorvanta';

/** An order's details, as customers in the main store see them. Much of it comes from the chain's own record. */
export function MainStoreOrder({ order, tracking }: OrderDetailsProps) {
  const sheet = useSheet();
  const { record } = tracking;
  const status = statusOption(tracking.statusId);
  const carrier = carrierOf(record);
  const hours = windowText(record);
  const payment: PaidOrder = record ?? order;
  const { name, email, document, phone } = order.dataUser;
  const { street, city, complement } = order.address;
  return (
    <>
      <Card>
        <Pair
          style={sheet.textOrderTitleInfo}
          of={['Hora del pedido', `Pedido #${order.orderId}`]}
        />
        <OrderTime order={order} status={status && { text: status.option, colour: status.color }} />
        <Divider />
        <View>
          <Pair
            style={sheet.textOrderTitleInfo}
            of={['Comprado en', carrier && 'Número de Guía']}
          />
          <Pair style={sheet.textOrderInfo} of={[record?.originType, carrier && record?.guia]} />
        </View>
        {carrier && <Carrier {...carrier} />}
      </Card>
      <TextCard
        title="Datos de contacto"
        lines={[capitalizeWords(name), email, documentText(record, document), phone]}
      />
      <TextCard title="Datos de entrega" lines={[street, cityText(record, city), complement]} />
      <Card title="Método de pago">
        <View style={sheet.containerOrderItems}>
          <PaymentDataNorvanta {...payment} />
          <PaymentDataIcon {...payment} />
        </View>
      </Card>
      <Costs order={order} isOwn={!record?.seller || isOfChain(record.seller)} />
      <Card>
        <Products title="Tu entrega" order={order} />
        <Divider />
        <Pair
          style={sheet.shippingInfoText}
          of={['Fecha de entrega', deliveryText(record, order)]}
        />
        {hours ? <Pair style={sheet.shippingInfoText} of={['Hora de entrega', hours]} /> : null}
      </Card>
      <Notices order={order} tracking={tracking} />
    </>
  );
}

function Carrier({ name, page }: NonNullable<ReturnType<typeof carrierOf>>) {
  const sheet = useSheet();
  const follow = () =>
    page &&
    openAddress(page).catch(() => refuse('No pudimos abrir la página de la transportadora'));
  return (
    <>
      <Divider />
      <View>
        <Text style={sheet.textOrderTitleInfo}>Transportadora</Text>
        <Text style={sheet.textOrderInfo}>{name}</Text>
      </View>
      <Button style={sheet.followShipmentButton} onPress={follow}>
        <icons.TruckIcon width={24} height={24} viewBox="0 0 34 34" />
        <Text style={sheet.followShipmentText}>Seguir desde la transportadora</Text>
      </Button>
    </>
  );
}

/** Tell that the order has come, or that it should have by now. */
function Notices({ order, tracking }: OrderDetailsProps) {
  const { record, courier, isCancelled, step } = tracking;
  const isDelivered = step.toLowerCase() === 'entrega';
  return (
    <>
      <DeliveredOrderModalNRV orderId={order.orderId} statusOrder={step} />
      {!isDelivered && (
        <DelayedOrderModalNRV
          deliveryWindow={lastWindow(record)}
          estimateDate={order.estimateDate}
          // The first status never changes, so the notice shows once for each visit and not again with each step.
          statusOrder={courier?.first?.name}
          isCanceled={isCancelled || meansCancelling(order.status)}
        />
      )}
    </>
  );
}
