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
  const status = readOrder(hooks, orderId).then((order) =>
    order.came === 'answer' ? order.answer.status : '',
  );
  if (reply.came !== 'answer' && !isTaken(await status)) return reply;

  // Nobody waits for it any more, so no notice may call it late.
  const news = { orderId, value: true, isDelayed: true };
  stateMachines.send('cartManager', 'SET_USER_ORDER_IN_PROGRESS', news);
  // Who has begun to pick it can still refuse: then it comes all the same.
  status.then((now) => {
    if (meansCancelled(now)) {
      stateMachines.send('cartManager', 'REMOVE_USER_ORDER_IN_PROGRESS', { orderId });
    }
  });
  return answered(undefined);
}
