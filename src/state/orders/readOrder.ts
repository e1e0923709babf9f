import type { CompiledHooks } from '@/framework/documents';
import { askHookInTime } from '@/framework/requests/askHook';
import { nothing, type Reply } from '@/framework/requests/Reply';

import { askAsCustomer } from '../token/askAsCustomer';
import { listenForDecision } from './cancellations';
import type { OrderDocument } from './OrderDocument';
import { findPurchase, noteKnownOrder } from './purchases';

/**
 * One of the customer's orders, as the platform has it. The platform refuses to show the orders of others, and for a
 * while those that it has just taken: a refusal of one that was just bought counts as no answer.
 */
export async function readOrder(
  hooks: CompiledHooks,
  orderId: string,
  // Screens have one of these two hooks, and developers are told of one that is read and missing.
  context = 'useOrderDetail' in hooks ? 'useOrderDetail' : 'useGetOrderVtex',
): Promise<Reply<OrderDocument>> {
  const hearStatus = listenForDecision(orderId);
  const reply = await askAsCustomer(hooks, () =>
    askHookInTime<OrderDocument>(hooks, context, { env: { orderId } }),
  );
  if (reply.came === 'answer') {
    hearStatus(reply.answer.status);
    noteKnownOrder(orderId);
  }
  const purchase = findPurchase(orderId);
  const hasJustBought = purchase && !purchase.isOthers && !purchase.isKnown;
  return reply.came === 'refusal' && hasJustBought ? nothing : reply;
}
