import type { CompiledHooks } from '@/framework/documents';
import { readPart, type Reply } from '@/framework/requests/Reply';
import { ofShape, type Shape } from '@/framework/utilities/ofShape';

import { readResult } from '../session/readResult';
import { userServiceFetch } from '../token/userServiceFetch';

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
  orderTotal?: number;
  statusId: number;
  seller?: string;
  /** "5" is the express store. */
  salesChannel: string;
}

const listShape: Shape<OrderListEntry[]> = [
  {
    // Numbers from some shops, and texts from others.
    orderId: 'text',
    orderDate: 'text',
    date: 'text',
    orderMedia: 'text',
    orderTotal: 'number',
    statusId: 'number',
    seller: 'text',
    salesChannel: 'text',
  },
];

/** The customer's orders, from all shops of the chain. */
export const readOrderList = async (hooks: CompiledHooks): Promise<Reply<OrderListEntry[]>> =>
  readPart(
    readResult<OrderListEntry[]>(await userServiceFetch(hooks, 'orders'), []),
    // Without an id an order can't be opened.
    (orders) => ofShape(listShape, orders)?.filter(({ orderId }) => orderId),
  );
