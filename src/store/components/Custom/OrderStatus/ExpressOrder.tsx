import { expressPaymentLabel } from '@/state/orders/payment';

import { PaymentData } from './PaymentData';
import { Card, Divider, Pair, useSheet } from './Card';
import { Costs, OrderTime, Products, TextCard } from './OrderCards';
import type { OrderDetailsProps } from './OrderStatus';

/** An order's details, as customers in the express store see them. */
export function ExpressOrder({ order, tracking }: OrderDetailsProps) {
  const sheet = useSheet();
  const { orderStatus, colorStatus } = tracking.stage;
  const { name, email, document, phone } = order.dataUser;
  const { street, city, complement } = order.address;
  return (
    <>
      <Card>
        <Pair style={sheet.textOrderTitleInfo} of={['Hora del pedido', `#${order.orderId}`]} />
        <OrderTime
          order={order}
          // Without a colour it isn't known how far the order is.
          status={colorStatus ? { text: orderStatus, colour: colorStatus } : undefined}
        />
        <Divider />
        <Products title="Items comprados" order={order} />
      </Card>
      <TextCard title="Datos de contacto" lines={[name, email, document, phone]} />
      <TextCard title="Datos de entrega" lines={[street, city, complement]} />
      {expressPaymentLabel(order) ? (
        <Card title="Método de pago">
          <PaymentData {...order} />
        </Card>
      ) : null}
      <Costs order={order} isOwn />
    </>
  );
}
