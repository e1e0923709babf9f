import type { CompiledHooks } from '@/framework/documents';
import { askHookInTime } from '@/framework/requests/askHook';
import { nothing, type Reply } from '@/framework/requests/Reply';
import { watchForSignOut } from '@/framework/storage/sessionCookies';

import { findPurchase, noteKnownOrder } from '../checkout/paidCarts';
import { askAsCustomer } from '../token/askAsCustomer';
import { listenForDecision } from './cancellations';
import type { OrderDocument } from './OrderDocument';

/**
 * One of the customer's orders, as the platform has it. Those of others it refuses to tell of. It may take a while to know
 * of one that it has just taken: its no says nothing then.
 */
export async function readOrder(
  hooks: CompiledHooks,
  orderId: string,
  // Each screen has one of them.
  context = hooks.useOrderDetail ? 'useOrderDetail' : 'useGetOrderVtex',
): Promise<Reply<OrderDocument>> {
  const hasSignedOut = watchForSignOut();
  const hearStatus = listenForDecision(orderId);
  const reply = await askAsCustomer(hooks, () =>
    askHookInTime<OrderDocument>(hooks, context, { env: { orderId } }),
  );
  if (reply.came === 'answer' && !hasSignedOut()) {
    hearStatus(reply.answer.status);
    noteKnownOrder(orderId);
  }
  const purchase = findPurchase(orderId);
  const hasJustBought = purchase && !purchase.isOthers && !purchase.isKnown;
  return reply.came === 'refusal' && hasJustBought ? nothing : reply;
}
