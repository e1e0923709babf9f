import { isRecord } from '@/framework/utilities/isRecord';

import { withoutNulls } from '../catalog/normalizers/withoutNulls';
import { priceOfCents } from './amounts';
import type { OrderDocument } from './OrderDocument';
import { orderItem } from './orderItem';
import { dateFormat, formatDate, readTime } from './times';
import type { OrderItem } from './types';

/** An order, its amounts and times ready to be shown; empty where the order lacks them. */
export interface OrderDetailView {
  id: string;
  status: string;
  items?: OrderItem[];
  /** Of the delivery: its day, and the hours between which it comes. */
  estimateDate: string;
  estimateTimeStart: string;
  estimateTimeEnd: string;
  creationDate: string;
  /** In seconds since 1970. */
  creationDateUnix: number;
  paymentMethod?: string;
  address: { street?: string; city?: string };
  subTotal: string;
  /** Begins with a minus. */
  discount: string;
  shippingPrice: string;
  subTotalTax: string;
  totalValue: string;
}

/** What payments without a name are called, by their transaction. */
export const paymentsMethods: Record<string, string> = { 'NO-PAYMENT': 'No Payment' };

/** None for an answer that isn't an order. */
export default function normalizeOrderDetail(answer: unknown): OrderDetailView | undefined {
  if (!isOrder(answer)) return undefined;
  const order = withoutNulls(answer);
  const { address, logisticsInfo } = order.shippingData ?? {};
  const { shippingEstimateDate, deliveryWindow } = logisticsInfo?.[0] ?? {};
  const transaction = order.paymentData?.transactions?.[0];
  const totalAt = (place: number) => priceOfCents(order.totals?.[place]?.value);

  return {
    id: order.orderId,
    status: order.status,
    items: order.items?.map((line) => orderItem(line)),
    estimateDate: dateFormat(shippingEstimateDate) || 'Calculando...',
    estimateTimeStart: formatDate(deliveryWindow?.startDateUtc),
    estimateTimeEnd: formatDate(deliveryWindow?.endDateUtc),
    creationDate: dateFormat(order.creationDate) || 'Calculando...',
    creationDateUnix: Math.trunc((readTime(order.creationDate)?.getTime() ?? 0) / 1000),
    paymentMethod:
      transaction?.payments?.[0]?.paymentSystemName ??
      paymentsMethods[transaction?.transactionId ?? ''],
    address: { street: address?.street, city: address?.city },
    subTotal: totalAt(0),
    discount: totalAt(1),
    shippingPrice: totalAt(2),
    subTotalTax: totalAt(3),
    totalValue: priceOfCents(order.value),
  };
}

const isOrder = (answer: unknown): answer is OrderDocument =>
  isRecord(answer) && typeof answer.orderId === 'string';
