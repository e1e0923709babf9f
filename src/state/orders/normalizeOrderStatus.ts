import { expressChannel } from '../store/activeSalesChannel';
import { describeOrder, type OrderDescription, asOrder } from './describeOrder';
import type { OrderPayment } from './OrderDocument';
import { orderItem } from './orderItem';
import { formatTo12HourTime } from './times';
import type { OrderItem } from './types';

/** An order for the screens that follow it, ready to be shown; empty where the order lacks something. */
export interface OrderStatusView extends OrderDescription {
  orderId: string;
  /** Bought in the express store, which promises it within minutes. */
  isExpress: boolean;
  /** The order's lines. The chain's own sellers have the id 1 there. */
  items?: OrderItem[];
  address: { street?: string; city?: string; complement?: string };
  /** When it was paid: the hour in Colombia, and the time as the platform writes it. */
  hourAuthorized: string;
  dateAuthorized?: string;
  dataUser: { name: string; email?: string; document?: string; phone: string };
  /** None where nothing was to be paid. */
  paymentData?: OrderPayment;
}

/** Some profiles have the country's code before the number, and some customers live in another country. */
const withCountry = (phone: string): string =>
  /^\+(?!57)/.test(phone) ? phone : `(+57) ${phone.replace(/^(\+57|57(?=\d{10}$))\s*/, '')}`;

/** Makes the view of an order from the platform's answer; none where that isn't an order. */
export default function normalizeOrderStatus(answer: unknown): OrderStatusView | undefined {
  const order = asOrder(answer);
  if (!order) return undefined;
  const { street, city, complement } = order.shippingData?.address ?? {};
  const { firstName, lastName, email, document, phone } = order.clientProfileData ?? {};
  return {
    ...describeOrder(order),
    orderId: order.orderId,
    isExpress: Number(order.salesChannel) === expressChannel,
    items: order.items?.map((line) => orderItem(line, { isOwnSeller1: true })),
    address: { street, city, complement },
    hourAuthorized: formatTo12HourTime(order.authorizedDate),
    dateAuthorized: order.authorizedDate,
    dataUser: {
      name: [firstName, lastName].filter(Boolean).join(' '),
      email,
      document,
      phone: phone ? withCountry(phone) : '',
    },
    paymentData: order.paymentData?.transactions?.[0]?.payments?.[0],
  };
}
