import type { CompiledHooks } from '@/framework/documents';
import { patience } from '@/framework/requests/ask';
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
    // Whoever has waited for a silent service hears of it before they wait again.
    const end = Date.now() + patience / 2;
    for (let tries = 1; ; tries++) {
      const reply = await askChain(`/v1/api/userservice/${service}`, request);
      const isLast = tries === mostTries || Date.now() > end || hasSignedOut();
      if (reply.came === 'answer' || isLast) return reply;
    }
  });
