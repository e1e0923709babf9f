import { useState } from 'react';

import { useCommons } from '@/framework/commerce/useCommons';

import { createNamed } from './createNamed';
import { loadLists } from './customLists';
import { waitUntilFound } from './documents';
import { loadItems, saveSkus } from './savedItems';
import { useListHooks } from './useListHooks';
import { useReading } from './useReading';

const notSaved = 'No pudimos guardar el producto. Intenta de nuevo.';

/** For whoever saves a product. What couldn't be done gives the text to tell the customer. */
export function useSelectedCustomList(skuId: string) {
  const hooks = useListHooks();
  const { StateMachine } = useCommons();
  // The platform may have saved what it gave no answer to: who tries again finds that done.
  const [unclear] = useState(() => new Set<string>());

  return {
    lists: StateMachine.getData('customList')?.context.lists ?? [],

    ...useReading(() => loadLists(hooks)),

    async saveInto(listId?: string): Promise<string | undefined> {
      if (!listId) return 'Tienes que seleccionar una lista';
      const items = await loadItems(hooks, listId);
      if (items.came !== 'answer') return notSaved;
      const attempt = `${listId} ${skuId}`;
      if (items.answer.some((item) => item.skuId === skuId)) {
        return unclear.delete(attempt) ? undefined : 'Este producto ya esta agregado en la lista';
      }
      const saved = await saveSkus(hooks, listId, [skuId], items.answer);
      if (saved.came === 'nothing') unclear.add(attempt);
      if (saved.came !== 'answer') return notSaved;
      unclear.delete(attempt);
      await waitUntilFound();
      return undefined;
    },

    create: (name: string) => createNamed(hooks, name),
  };
}
