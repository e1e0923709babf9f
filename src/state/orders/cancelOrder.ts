import type { CompiledHooks } from '@/framework/documents';
import { stateMachines } from '@/framework/machines/stateMachines';
import { askHookInTime } from '@/framework/requests/askHook';
import { answered, type Reply } from '@/framework/requests/Reply';

import { askAsCustomer } from '../token/askAsCustomer';
import { readOrder } from './readOrder';
import { meansCancelled } from './statusLabels';

const isTaken = (status: string) => status === 'cancellation-requested' || meansCancelled(status);

/**
 * Has an order cancelled by the hook `context`. Without a yes the order itself is asked: this request or an earlier one
 * may have been taken all the same.
 */
export async function cancelOrder(
  hooks: CompiledHooks,
  context: string,
  orderId: string,
): Promise<Reply<unknown>> {
  const reply = await askAsCustomer(hooks, () =>
    askHookInTime(hooks, context, { env: { orderId } }),
  );
  if (reply.came !== 'answer') {
    const order = await readOrder(hooks, orderId);
    if (order.came !== 'answer' || !isTaken(order.answer.status)) return reply;
  }
  // Nobody waits for it any more, so no notice may call it late.
  stateMachines.send('cartManager', 'REMOVE_USER_ORDER_IN_PROGRESS', { orderId });
  return answered(undefined);
}
