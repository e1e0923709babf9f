import type { CompiledHooks } from '@/framework/documents';
import { askHookInTime } from '@/framework/requests/askHook';
import { readPart, type Reply } from '@/framework/requests/Reply';
import { shareRun } from '@/framework/requests/shareRun';

import { askAsCustomer } from '../token/askAsCustomer';
import { hearOfOrders } from './cancellations';
import type { OrderSummary } from './NormalizeOrders';
import { status_messages } from './statusLabels';

/**
 * The customer's latest orders on the platform, the newest first. Calls at the same time share one request. The
 * customer is told of orders that were cancelled.
 */
export const searchOrders = shareRun(
  async (hooks: CompiledHooks): Promise<Reply<OrderSummary[]>> => {
    const found = readPart(
      // Homes repeat this request, so this is where an ended session is noticed.
      await askAsCustomer(hooks, () =>
        askHookInTime<{ orders: OrderSummary[] }>(hooks, 'useOrderSearch', {
          input: { page: 1, includeProfileLastPurchases: true },
        }),
      ),
      ({ orders }) => orders,
    );
    if (found.came === 'answer') hearOfOrders(found.answer);
    return found;
  },
);

export const filterOrdersBySalesChannel = (orders: OrderSummary[], channel: number) =>
  orders.filter(({ salesChannel }) => Number(salesChannel) === channel);

/** The ids of the orders that are paid or being worked on. */
export const filterByStatus = (orders: OrderSummary[]): string[] =>
  orders
    .filter(({ status }) => ['En proceso', 'Pago Aprobado'].includes(status_messages[status] ?? ''))
    .map(({ id }) => id);
