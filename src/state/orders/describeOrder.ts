import { isRecord } from '@/framework/utilities/isRecord';
import { ofShape } from '@/framework/utilities/ofShape';

import { priceOfCents } from './amounts';
import { type OrderDocument, orderShape } from './OrderDocument';
import { dateFormat, readTime } from './times';

/** What all screens of an order show of it; empty where the order lacks it. */
export interface OrderDescription {
  id: string;
  status: string;
  /** The day of the delivery. */
  estimateDate: string;
  creationDate: string;
  /** In seconds since 1970. */
  creationDateUnix: number;
  paymentMethod?: string;
  subTotal: string;
  /** Begins with a minus. */
  discount: string;
  shippingPrice: string;
  subTotalTax: string;
  totalValue: string;
}

/** The names of payments that have none of their own, by the id of their transaction. */
export const paymentsMethods: Record<string, string> = { 'NO-PAYMENT': 'No Payment' };

/** The platform's answer where it is an order, and nothing where it isn't. */
export const asOrder = (answer: unknown): OrderDocument | undefined =>
  isRecord(answer) && typeof answer.orderId === 'string'
    ? ofShape(orderShape, answer as unknown as OrderDocument)
    : undefined;

export function describeOrder(order: OrderDocument): OrderDescription {
  const transaction = order.paymentData?.transactions?.[0];
  const totalAt = (place: number) => priceOfCents(order.totals?.[place]?.value);
  return {
    id: order.orderId,
    status: order.status,
    estimateDate: dayOr(order.shippingData?.logisticsInfo?.[0]?.shippingEstimateDate),
    creationDate: dayOr(order.creationDate),
    creationDateUnix: Math.trunc((readTime(order.creationDate)?.getTime() ?? 0) / 1000),
    paymentMethod:
      transaction?.payments?.[0]?.paymentSystemName ??
      paymentsMethods[transaction?.transactionId ?? ''],
    subTotal: totalAt(0),
    discount: totalAt(1),
    shippingPrice: totalAt(2),
    subTotalTax: totalAt(3),
    totalValue: priceOfCents(order.value),
  };
}

export const dayOr = (time?: string) => dateFormat(time) || 'Calculando...';
