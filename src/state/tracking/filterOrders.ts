import type { OrderSummary } from '../orders/NormalizeOrders';
import { status_messages } from '../orders/statusLabels';

export const filterOrdersBySalesChannel = (orders: OrderSummary[], channel: number) =>
  orders.filter(({ salesChannel }) => Number(salesChannel) === channel);

/** The ids of the orders that are paid or being worked on. */
export const filterByStatus = (orders: OrderSummary[]): string[] =>
  orders
    .filter(({ status }) => ['En proceso', 'Pago Aprobado'].includes(status_messages[status] ?? ''))
    .map(({ id }) => id);
