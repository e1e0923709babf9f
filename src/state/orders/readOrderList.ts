import { cookieJar } from '@/device/cookies';
import { commerceConfig } from '@/framework/config/commerceConfig';
import type { CompiledHooks } from '@/framework/documents';
import { readPart, type Reply } from '@/framework/requests/Reply';

import { askWebStore } from '../session/askWebStore';
import { shopperCookies } from '../session/shopperCookies';
import { askAsCustomer } from '../token/askAsCustomer';

/** An order as the chain lists it, wherever it was placed. */
export interface OrderListEntry {
  orderId: string;
  /** Such as "15 de marzo de 2024". */
  orderDate?: string;
  /** Such as "2024/03/15". */
  date?: string;
  /** Where it was placed. */
  orderMedia: string;
  /** In pesos. */
  orderTotal: number;
  statusId: number;
  seller?: string;
  /** "5" is the express store. */
  salesChannel: string;
}

const mostTries = 3;

/** The customer's orders, from all shops of the chain. */
export const readOrderList = (hooks: CompiledHooks): Promise<Reply<OrderListEntry[]>> =>
  askAsCustomer(hooks, async () => {
    for (let tries = 1; ; tries++) {
      const reply = await readOnce();
      if (reply.came !== 'nothing' || tries === mostTries) return reply;
    }
  });

async function readOnce(): Promise<Reply<OrderListEntry[]>> {
  const cookies = await cookieJar.get(commerceConfig.variables.domain);
  const reply = await askWebStore('/v1/api/userservice/orders', {
    headers: { 'content-type': 'application/json', Cookie: shopperCookies(cookies) },
  });
  return readPart(reply, ({ result }: { result?: OrderListEntry[] }) =>
    // Numbers from some shops, and texts from others. Without one an order can't be opened.
    result?.flatMap((order) => (order.orderId ? { ...order, orderId: String(order.orderId) } : [])),
  );
}
