import type { CompiledHooks } from '@/framework/documents';
import { patience } from '@/framework/requests/ask';
import { askHookInTime } from '@/framework/requests/askHook';
import { atMost } from '@/framework/requests/atMost';
import { answered, type Reply, tooLate } from '@/framework/requests/Reply';
import { watchForSignOut } from '@/framework/storage/sessionCookies';

import { askAsCustomer } from '../token/askAsCustomer';
import { awaitDecision, awaitOrder } from './cancellations';
import { readOrder } from './readOrder';
import { cancellationRequested, meansCancelled } from './statusLabels';

/**
 * Has an order cancelled by the hook `context`. The order itself says what came of that: a yes may only mean that the
 * wish was noted, and without one this request or an earlier one may have been taken all the same. Whoever reads that it
 * was cancelled tells the customer, be it later. Nothing comes when the customer has signed out meanwhile.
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
  if (reply.came !== 'answer' && status !== cancellationRequested) return reply;
  awaitDecision(orderId);
  return answered('requested');
}
