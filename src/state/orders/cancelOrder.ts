import type { CompiledHooks } from '@/framework/documents';
import { patience } from '@/framework/requests/ask';
import { askHookInTime } from '@/framework/requests/askHook';
import { atMost } from '@/framework/requests/atMost';
import { answered, type Reply, tooLate } from '@/framework/requests/Reply';
import { watchForSignOut } from '@/framework/storage/sessionCookies';

import { askAsCustomer } from '../token/askAsCustomer';
import { awaitDecision, awaitOrder } from './cancellations';
import { readOrder } from './readOrder';
import { meansCancelled, meansCancelling } from './statusLabels';

/**
 * Cancels an order by the hook `context`, and then reads the order, which alone tells the outcome: after a yes it may
 * still come, and after a failure it may be cancelled all the same. `readOrder` tells the customer of an order that was
 * cancelled. Gives nothing when the customer has signed out meanwhile.
 */
export async function cancelOrder(
  hooks: CompiledHooks,
  context: string,
  orderId: string,
): Promise<Reply<'cancelled' | 'requested'> | undefined> {
  const hasSignedOut = watchForSignOut();
  awaitOrder(orderId);
  const reply = await askAsCustomer(hooks, () =>
    askHookInTime(hooks, context, { env: { orderId } }),
  );
  const order = await atMost(patience, readOrder(hooks, orderId), tooLate);
  if (hasSignedOut()) return undefined;
  const status = order.came === 'answer' ? order.answer.status : '';
  if (meansCancelled(status)) return answered('cancelled');
  if (reply.came !== 'answer' && !meansCancelling(status)) return reply;
  awaitDecision(orderId);
  return answered('requested');
}
