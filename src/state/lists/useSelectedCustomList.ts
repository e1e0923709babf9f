import { useState } from 'react';

import { useCommons } from '@/framework/commerce/useCommons';
import { useReading } from '@/framework/requests/useReading';

import { createNamed } from './createList';
import { isOwnList, loadLists } from './customLists';
import { waitUntilFound } from './documents';
import { loadItems, saveSkus } from './savedItems';
import { useListHooks } from './useListHooks';

const notSaved = 'No pudimos guardar el producto. Intenta de nuevo.';

/** The customer's lists for saving a product into one. What couldn't be done gives the text to tell them. */
export function useSelectedCustomList(skuId: string) {
  const hooks = useListHooks();
  const { StateMachine } = useCommons();
  const { reading, readAgain } = useReading(() => loadLists(hooks));
  // Lists that may have got the product, though no answer came. If another try finds it there, it was saved.
  const [unclear] = useState(() => new Set<string>());

  return {
    lists: StateMachine.getData('customList')?.context.lists ?? [],
    reading,
    readAgain,

    async saveInto(listId?: string): Promise<string | undefined> {
      if (!listId) return 'Tienes que seleccionar una lista';
      // Another phone may have deleted the list while the sheet was open.
      const [items] = await Promise.all([loadItems(hooks, listId), loadLists(hooks)]);
      if (!isOwnList(listId)) return 'Esta lista ya no existe. Elige otra.';
      if (items.came !== 'answer') return notSaved;
      if (items.answer.some((item) => item.skuId === skuId)) {
        return unclear.delete(listId) ? undefined : 'Este producto ya esta agregado en la lista';
      }
      const saved = await saveSkus(hooks, listId, [skuId], items.answer);
      if (saved.came === 'nothing') unclear.add(listId);
      if (saved.came !== 'answer') return notSaved;
      unclear.delete(listId);
      await waitUntilFound();
      return undefined;
    },

    create: (name: string) => createNamed(hooks, name),
  };
}
