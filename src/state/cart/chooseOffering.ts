import type { CompiledHooks } from '@/framework/documents';
import { patience } from '@/framework/requests/ask';
import { askHook } from '@/framework/requests/askHook';
import { atMost } from '@/framework/requests/atMost';
import { refusal } from '@/framework/requests/Reply';

import type { ItemOffering, OfferingRequest } from './types';
import { useCartStore } from './useCartStore';

/** Has a line of the cart sold with this service, or with none. False when that isn't certain after a while. */
export async function chooseOffering(
  hooks: CompiledHooks,
  uniqueId: string,
  offering: ItemOffering | undefined,
): Promise<boolean> {
  let isAwaited = true;
  const request: OfferingRequest = async ({ isWanted, offeringId, ...place }) => {
    // Who has been told that it failed mustn't be charged for it later.
    if (!isAwaited) return refusal('Nobody waits for it any more');
    const hook = isWanted ? 'useAddOffering' : 'useRemoveOffering';
    return askHook(hooks, hook, { env: { ...place, offeringId }, offeringId });
  };
  const choice = useCartStore.getState().chooseOffering(uniqueId, offering?.id, request);
  const isChosen = await atMost(2 * patience, choice, false);
  isAwaited = false;
  return isChosen;
}
