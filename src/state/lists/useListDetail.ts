import { useMemo } from 'react';

import { useCommons } from '@/framework/commerce/useCommons';
import type { CompiledHooks } from '@/framework/documents';
import { atMost } from '@/framework/requests/atMost';
import { answered, type Reply, tooLate } from '@/framework/requests/Reply';
import { useRenewedReading } from '@/framework/requests/useRenewedReading';
import { watchForSignOut } from '@/framework/storage/sessionCookies';
import { refuse, tell } from '@/framework/toasts/topToasts';
import type { ToastOptions } from '@/framework/toasts/types';
import { unclear } from '@/framework/toasts/unclear';
import { truncate } from '@/framework/utilities/truncate';

import { ensureAddress } from '../address/ensureAddress';
import { capitalize } from '../address/normalizers';
import { useCartStore } from '../cart/useCartStore';
import type { NormalizedProduct } from '../catalog/types';
import { useSkus } from '../catalog/useSkus';
import { buyList } from './buyList';
import { isOwnList, loadLists } from './customLists';
import { loadItems, removeItems, type SavedItem, useSavedItems } from './savedItems';
import { useListHooks } from './useListHooks';

/** What there is to show of a list. It is "empty" or "missing" only when the platform has said so. */
type ListState = 'missing' | 'failure' | 'waiting' | 'empty' | 'filled';

const noItems: SavedItem[] = [];

/** How long a purchase waits for what the list holds by now, in milliseconds. */
const readPatience = 6000;

/**
 * The list of this id with the products that were saved in it, as the customer's store sells them. `context` is the
 * hook that reads documents. Whoever calls this is mounted anew for another list, and for customers alone.
 */
export function useListDetail(listId: string, context?: string) {
  const hooks = useListHooks(context);
  const { StateMachine } = useCommons();
  const lists = StateMachine.getData('customList')?.context.lists;
  const list = lists?.find(({ id }) => id === listId);
  const known = useSavedItems((state) => state.known?.lists[listId]);
  const items = (list && known) ?? noItems;

  // A list that was made from an order can hold a SKU twice.
  const skuIds = useMemo(() => [...new Set(items.map(({ skuId }) => skuId))], [items]);
  const { reading, readAgain } = useRenewedReading(() => readList(hooks, listId));
  const { skus, retry: lookUpAgain } = useSkus(hooks, skuIds);

  /**
   * Removes all items of these SKUs. The list is read before, as another phone may have changed it; if that fails, the
   * items count that are shown.
   */
  async function remove(gone: string[]): Promise<Reply<unknown>> {
    const now = await readAgain();
    if (now.came !== 'answer' && reading !== 'done') return now;
    const all = now.came === 'answer' ? now.answer : items;
    const isGone = ({ skuId }: SavedItem) => gone.includes(skuId);
    return removeItems(hooks, listId, all.filter(isGone));
  }

  /** What the platform doesn't take out stays, and the customer hears of it. */
  async function removeAndTell(
    gone: string[],
    text: string,
    options?: ToastOptions,
  ): Promise<void> {
    const hasSignedOut = watchForSignOut();
    const { came } = await remove(gone);
    if (hasSignedOut()) return;
    if (came === 'answer') tell(text, options);
    else refuse(unclear);
  }

  /**
   * Puts the list into the cart. It is read before, as another phone may have changed or deleted it; if that takes too
   * long, what is shown is bought.
   */
  async function buy(): Promise<void> {
    if (!ensureAddress()) return;
    const hasLeft = useCartStore.getState().watchForDeparture();
    const [now] = await Promise.all([
      atMost(readPatience, readAgain(), tooLate),
      atMost(readPatience, loadLists(hooks), tooLate),
    ]);
    if (hasLeft() || !isOwnList(listId)) return;
    const ids = now.came === 'answer' ? new Set(now.answer.map(({ skuId }) => skuId)) : skuIds;
    const wanted = [...ids].map((id) => skus.find(({ skuId }) => skuId === id) ?? { skuId: id });
    // If the list was emptied elsewhere, the screen shows that by now.
    if (wanted.length > 0) await buyList(hooks, wanted);
  }

  let state: ListState = 'filled';
  if (skuIds.length === 0 && reading !== 'done') {
    state = reading === 'running' ? 'waiting' : 'failure';
  } else if (!list) state = 'missing';
  else if (skuIds.length === 0) state = 'empty';

  return {
    state,
    name: list?.name,
    /** Each saved SKU once, and what came of looking it up. */
    skus,
    /** Whether what is shown is what was known before, because the list couldn't be read. */
    isOutdated: reading === 'failed',
    /** Tries again what has failed. */
    retry() {
      if (reading === 'failed') readAgain();
      lookUpAgain();
    },
    removeProduct: ({ id, name }: NormalizedProduct) =>
      removeAndTell(
        [id],
        `${capitalize(truncate(name, 39)) ?? ''} se quitó de la lista de favoritos.`,
        { type: 'infoDelete' },
      ),
    buy,
    emptyList: () => removeAndTell(skuIds, 'Los ítems de la lista se borraron correctamente'),
  };
}

/** What the list holds. The lists may have to be read first, to know whether it is the customer's. */
async function readList(hooks: CompiledHooks, listId: string): Promise<Reply<SavedItem[]>> {
  if (!isOwnList(listId)) {
    const lists = await loadLists(hooks);
    if (lists.came !== 'answer') return lists;
  }
  return isOwnList(listId) ? loadItems(hooks, listId) : answered([]);
}

export type ListDetailData = ReturnType<typeof useListDetail>;
