import { priceOfCents } from './amounts';
import { describeOrder, type OrderDescription, asOrder } from './describeOrder';
import { orderItem } from './orderItem';
import { formatDate } from './times';
import type { OrderItem } from './types';

/** An order, its amounts and times ready to be shown; empty where the order lacks them. */
export interface OrderDetailView extends OrderDescription {
  items?: OrderItem[];
  /** The hours between which it comes. */
  estimateTimeStart: string;
  estimateTimeEnd: string;
  address: { street?: string; city?: string };
  /** What the products cost, less their discounts. */
  productsPrice: string;
}

/** Makes an order's view of the platform's answer; none where that isn't an order. */
export default function normalizeOrderDetail(answer: unknown): OrderDetailView | undefined {
  const order = asOrder(answer);
  if (!order) return undefined;
  const { address, logisticsInfo } = order.shippingData ?? {};
  const { deliveryWindow } = logisticsInfo?.[0] ?? {};
  const [products, discounts] = order.totals ?? [];
  return {
    ...describeOrder(order),
    items: order.items?.map((line) => orderItem(line)),
    estimateTimeStart: formatDate(deliveryWindow?.startDateUtc),
    estimateTimeEnd: formatDate(deliveryWindow?.endDateUtc),
    address: { street: address?.street, city: address?.city },
    productsPrice: priceOfCents(products && products.value + (discounts?.value ?? 0)),
  };
}
