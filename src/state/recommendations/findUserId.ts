import type { CompiledHooks } from '@/framework/documents';
import { askHook } from '@/framework/requests/askHook';

import type { Shopper } from './readShopper';

/** Who the recommendation service knows the customer as. Without that it recommends what suits anybody. */
export async function findUserId(hooks: CompiledHooks, user: Shopper['user']): Promise<string> {
  const known = await askHook<{ userId: string }>(hooks, 'useGetUserID', {
    env: { id: user?.id ?? '' },
  });
  return known.came === 'answer' ? known.answer.userId : '';
}
