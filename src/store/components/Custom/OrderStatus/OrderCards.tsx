import { View } from 'react-native';

import { settings } from '@/device/settings';
import type { OrderStatusView } from '@/state/orders/normalizeOrderStatus';
import { countUnits } from '@/state/orders/sortOrder';
import { cancellingLabel, meansCancelling } from '@/state/orders/statusLabels';
import { Text } from '@/store/components/common/primitives';

import { Lines } from '../OrderPlaced/Lines';
import { CardItems } from '../OrderProducts/CardItems';
import { Card, Divider, Pair, useSheet } from './Card';

/** Cards that the screens of both stores have. */

interface OrderProps {
  order: OrderStatusView;
}

interface StatusLabel {
  text: string;
  colour?: string;
}

/** Says when the order was paid, and how far it is. */
export function OrderTime({ order, status: progress }: OrderProps & { status?: StatusLabel }) {
  const sheet = useSheet();
  const status = meansCancelling(order.status) ? cancellingLabel : progress;
  return (
    <View style={sheet.containerOrderStatus}>
      <Text style={sheet.textOrderTime}>{order.hourAuthorized}</Text>
      {status && (
        <View style={[sheet.orderStatusChip, { backgroundColor: status.colour }]}>
          <Text style={sheet.textOrderStatus}>{status.text}</Text>
        </View>
      )}
    </View>
  );
}

export function Products({ title, order }: OrderProps & { title: string }) {
  const sheet = useSheet();
  const units = countUnits(order.items ?? []);
  return (
    <View style={sheet.containerOrderStatus}>
      <View>
        <Text style={sheet.textOrderTitleInfo}>{title}</Text>
        <Text style={sheet.textOrderInfo}>
          {units} {units > 1 ? 'productos' : 'producto'}
        </Text>
      </View>
      <CardItems data={[order]} />
    </View>
  );
}

export function TextCard({ title, lines }: { title: string; lines: (string | undefined)[] }) {
  const sheet = useSheet();
  return (
    <Card title={title}>
      <View>
        <Lines style={sheet.infoCustomerText} of={lines} />
      </View>
    </Card>
  );
}

/** What an order costs. `isOwn` ones are the chain's, and not those of a partner. */
export function Costs({ order, isOwn }: OrderProps & { isOwn: boolean }) {
  const sheet = useSheet();
  const { shippingPrice, subTotal, discount, totalValue } = order;
  const isFree = /^\$\s?0$/.test(shippingPrice);
  return (
    <Card title="Resumen de costos">
      <Pair style={sheet.shippingInfoText} of={['Envio', isFree ? 'Gratis' : shippingPrice]} />
      <Pair style={sheet.shippingInfoText} of={['Subtotal', subTotal]} />
      <Pair style={sheet.shippingInfoText} of={['Descuentos', discount]} />
      <Pair style={sheet.shippingInfoBoldText} of={['Total', totalValue]} />
      {isOwn && (
        <>
          <Divider />
          <Text style={sheet.sellerByNorvantaText}>
            Vendido y entregado por {settings.NORVANTA_TRADING_NAME}
          </Text>
        </>
      )}
    </Card>
  );
}
