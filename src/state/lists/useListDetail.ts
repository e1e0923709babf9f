import { useEffect, useEffectEvent, useMemo, useState } from 'react';

import { useCommons } from '@/framework/commerce/useCommons';
import type { CompiledHooks } from '@/framework/documents';
import { answered, type Reply } from '@/framework/requests/Reply';
import { refuse, tell } from '@/framework/toasts/topToasts';
import { unclear } from '@/framework/toasts/unclear';
import { truncate } from '@/framework/utilities/truncate';

import { capitalize } from '../address/normalizers';
import type { NormalizedProduct } from '../catalog/types';
import { useSkus } from '../catalog/useSkus';
import { isOwnList, loadLists } from './customLists';
import { loadItems, removeItems, type SavedItem, useSavedItems } from './savedItems';
import { useListHooks } from './useListHooks';

/** What there is to show of a list. Only the platform's word makes it an empty or a missing one. */
type ListState = 'missing' | 'failure' | 'waiting' | 'empty' | 'filled';

const noItems: SavedItem[] = [];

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
  const { skus, retry } = useSkus(hooks, skuIds);
  const products = useMemo(
    () => skus.flatMap(({ found }) => (typeof found === 'object' ? found : [])),
    [skus],
  );

  const [reading, setReading] = useState<'running' | 'failed' | 'done'>('running');
  const read = () =>
    readList(hooks, listId).then(({ came }) => setReading(came === 'answer' ? 'done' : 'failed'));
  const start = useEffectEvent(read);
  useEffect(() => void start(), []);

  /** Another phone may have saved a SKU a second time since: all its items must go. */
  const readItems = async () => (reading === 'done' ? answered(items) : loadItems(hooks, listId));

  async function remove(isMeant: (item: SavedItem) => boolean): Promise<Reply<unknown>> {
    const all = await readItems();
    if (all.came !== 'answer' || !isOwnList(listId)) return all;
    return removeItems(hooks, listId, all.answer.filter(isMeant));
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
    /** Those that have come and are sold in the customer's store, in the order of the list. */
    products,
    /** Whether what is shown is what was known before, because the list couldn't be read. */
    isOutdated: reading === 'failed',
    /** Tries again what has failed. */
    retry() {
      if (reading === 'failed') {
        setReading('running');
        read();
      }
      retry();
    },
    async removeProduct({ id, name }: NormalizedProduct): Promise<void> {
      const { came } = await remove(({ skuId }) => skuId === id);
      if (came !== 'answer') return refuse(unclear);
      const text = capitalize(truncate(name, 39)) ?? '';
      tell(`${text} se quitó de la lista de favoritos.`, { type: 'infoDelete' });
    },
    /** What the platform doesn't take out stays, and the customer hears of it. */
    async emptyList(): Promise<void> {
      const { came } = await remove(() => true);
      if (came !== 'answer') return refuse(unclear);
      tell('Los ítems de la lista se borraron correctamente');
    },
  };
}

/** What the list holds. The lists may have to be read first, to know whether it is the customer's. */
async function readList(hooks: CompiledHooks, listId: string): Promise<Reply<SavedItem[]>> {
  const lists = isOwnList(listId) ? answered([]) : await loadLists(hooks);
  if (lists.came !== 'answer') return lists;
  return isOwnList(listId) ? loadItems(hooks, listId) : answered([]);
}

export type ListDetailData = ReturnType<typeof useListDetail>;
