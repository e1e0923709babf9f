import { priceOfCents } from './amounts';
import { asOrder, dayOr, describeOrder, type OrderDescription } from './describeOrder';
import type { OrderDocument } from './OrderDocument';
import { orderItem } from './orderItem';
import { byDay, formatDate } from './times';
import type { OrderItem } from './types';

interface Delivery {
  estimateDate: string;
  /** The hours between which it comes. */
  estimateTimeStart: string;
  estimateTimeEnd: string;
}

/** An order, its amounts and times ready to be shown; empty where the order lacks them. */
export interface OrderDetailView extends OrderDescription, Delivery {
  items?: OrderItem[];
  /** When its other parts come: an appliance can take days longer than the groceries beside it. */
  laterDeliveries: Delivery[];
  address: { street?: string; city?: string };
  /** What the products cost, less their discounts. */
  productsPrice: string;
}

/** Makes an order's view of the platform's answer; none where that isn't an order. */
export default function normalizeOrderDetail(answer: unknown): OrderDetailView | undefined {
  const order = asOrder(answer);
  if (!order) return undefined;
  const { address } = order.shippingData ?? {};
  const [first, ...laterDeliveries] = deliveriesOf(order);
  const [products, discounts] = order.totals ?? [];
  return {
    ...describeOrder(order),
    estimateTimeStart: '',
    estimateTimeEnd: '',
    ...first,
    laterDeliveries,
    items: order.items?.map((line) => orderItem(line)),
    address: { street: address?.street, city: address?.city },
    productsPrice: priceOfCents(products && products.value + (discounts?.value ?? 0)),
  };
}

/** When the parts of an order come, each day once. */
function deliveriesOf({ shippingData }: OrderDocument): Delivery[] {
  const deliveries = byDay(shippingData?.logisticsInfo).map(
    ({ shippingEstimateDate, deliveryWindow }) => ({
      estimateDate: dayOr(shippingEstimateDate),
      estimateTimeStart: formatDate(deliveryWindow?.startDateUtc),
      estimateTimeEnd: formatDate(deliveryWindow?.endDateUtc),
    }),
  );
  return deliveries.filter(
    ({ estimateDate }, place) => estimateDate !== deliveries[place - 1]?.estimateDate,
  );
}
