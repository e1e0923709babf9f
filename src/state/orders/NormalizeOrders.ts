import { ofShape, type Shape } from '@/framework/utilities/ofShape';

import { priceOfCents } from './amounts';
import { readTime } from './times';

/** An order as the platform's order search tells it. */
interface FoundOrder {
  orderId: string;
  creationDate: string;
  sequence: string;
  status: string;
  statusDescription: string;
  /** In cents. */
  totalValue: number;
  salesChannel: string;
}

export interface OrderSummary extends Omit<FoundOrder, 'orderId' | 'totalValue'> {
  id: string;
  totalValue: string;
}

/** Day, month and year on the device's clock, such as "5/3/2024". */
function formatDay(time: string): string {
  const date = readTime(time);
  return date ? [date.getDate(), date.getMonth() + 1, date.getFullYear()].join('/') : '';
}

const foundShape: Shape<FoundOrder[]> = [
  {
    orderId: 'text',
    creationDate: 'text',
    sequence: 'text',
    status: 'text',
    statusDescription: 'text',
    totalValue: 'number',
    salesChannel: 'text',
  },
];

const NormalizeOrders = (found: FoundOrder[] = []): OrderSummary[] | undefined =>
  ofShape(foundShape, found)?.map((order) => ({
    id: order.orderId,
    creationDate: formatDay(order.creationDate),
    sequence: order.sequence,
    status: order.status,
    statusDescription: order.statusDescription,
    totalValue: priceOfCents(order.totalValue),
    salesChannel: order.salesChannel,
  }));

export default NormalizeOrders;
