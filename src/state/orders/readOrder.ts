import type { CompiledHooks } from '@/framework/documents';
import { askHookTwice } from '@/framework/requests/askHook';
import type { Reply } from '@/framework/requests/Reply';

import { askAsCustomer } from '../token/askAsCustomer';
import type { OrderDocument } from './OrderDocument';

/** One of the customer's orders, as the platform has it. Those of others it refuses to tell of. */
export const readOrder = (
  hooks: CompiledHooks,
  orderId: string,
  context = 'useOrderDetail',
): Promise<Reply<OrderDocument>> =>
  askAsCustomer(hooks, () => askHookTwice(hooks, context, { env: { orderId } }));
