import type { CompiledHooks } from '@/framework/documents';
import { askUpTo } from '@/framework/requests/ask';
import type { Reply } from '@/framework/requests/Reply';

import { askChain, type ChainRequest } from '../session/askChain';
import { askAsCustomer } from './askAsCustomer';

/** Reads what the chain itself knows of its customer: their orders, points, raffles … */
export const userServiceFetch = (
  hooks: CompiledHooks,
  service: string,
  request?: ChainRequest,
): Promise<Reply<any>> =>
  askAsCustomer(hooks, () =>
    askUpTo(
      3,
      () => askChain(`/v1/api/userservice/${service}`, request),
      // A service in trouble refuses what it gives a moment later.
      ({ came }) => came === 'refusal',
    ),
  );
