import type { CompiledHooks } from '@/framework/documents';
import { askHook } from '@/framework/requests/askHook';

import type { Shopper } from './readShopper';

/**
 * The id by which the recommendation service knows the customer. With an empty one it recommends what suits anybody.
 */
export async function findUserId(hooks: CompiledHooks, user: Shopper['user']): Promise<string> {
  const known = await askHook<{ userId: string }>(hooks, 'useGetUserID', {
    env: { id: user?.id ?? '' },
  });
  return known.came === 'answer' ? known.answer.userId : '';
}
