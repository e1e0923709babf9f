import type { CompiledHooks } from '@/framework/documents';
import { stateMachines } from '@/framework/machines/stateMachines';
import { patience } from '@/framework/requests/ask';
import { askHook } from '@/framework/requests/askHook';
import { atMost } from '@/framework/requests/atMost';
import { refusal } from '@/framework/requests/Reply';

import type { CartItem, ItemOffering, OfferingRequest } from './types';
import { useCartStore } from './useCartStore';

/** Has a line of the cart sold with this service, or with none. False when that isn't certain after a while. */
export async function chooseOffering(
  hooks: CompiledHooks,
  { id, uniqueId }: Pick<CartItem, 'id' | 'uniqueId'>,
  offering?: ItemOffering,
): Promise<boolean> {
  let isAwaited = true;
  const request: OfferingRequest = async ({ isWanted, offeringId, ...place }) => {
    // Once the customer was told that it failed, no service may be added that they would be charged for.
    if (!isAwaited) return refusal('Nobody waits for it any more');
    const hook = isWanted ? 'useAddOffering' : 'useRemoveOffering';
    return askHook(hooks, hook, { env: { ...place, offeringId }, offeringId });
  };
  const choice = useCartStore.getState().chooseOffering(uniqueId, offering?.id, request);
  const isChosen = await atMost(2 * patience, choice, false);
  isAwaited = false;
  if (isChosen) tellMachine(id, offering);
  return isChosen;
}

/** Tells the cart machine, but only of products that it knows: after each event all its readers are drawn again. */
function tellMachine(idProduct: string, offering?: ItemOffering) {
  const products = stateMachines.getData('cartManager')?.context.products;
  if (!products?.some(({ id }) => id === idProduct)) return;
  if (offering) stateMachines.send('cartManager', 'SELECTED-OFFERING', { idProduct, offering });
  else stateMachines.send('cartManager', 'DESELECTED-OFFERING', { idProduct });
}
