import type { CompiledHooks } from '@/framework/documents';
import type { Reply } from '@/framework/requests/Reply';
import { watchForSignOut } from '@/framework/storage/sessionCookies';

import { askChain, type ChainRequest } from '../session/askChain';
import { askAsCustomer } from './askAsCustomer';

const mostTries = 3;

/** Reads what the chain itself knows of its customer: their orders, points, raffles … */
export const userServiceFetch = (
  hooks: CompiledHooks,
  service: string,
  request?: ChainRequest,
): Promise<Reply<any>> =>
  askAsCustomer(hooks, async () => {
    const hasSignedOut = watchForSignOut();
    for (let tries = 1; ; tries++) {
      const reply = await askChain(`/v1/api/userservice/${service}`, request);
      if (reply.came === 'answer' || tries === mostTries || hasSignedOut()) return reply;
    }
  });
