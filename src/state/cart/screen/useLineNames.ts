import { useState } from 'react';

import { isEqual } from '@/framework/utilities/isEqual';

import type { CartStoreState } from '../CartStoreState';
import { inDisplayOrder } from '../lines/inDisplayOrder';
import { useCartStore } from '../useCartStore';

/**
 * The lines in the order in which the cart shows them, by the ids under which they were first drawn. When the platform
 * gives a new line its id, the line isn't drawn anew under the customer's finger.
 */
export const useLineNames = (): string[] => useCartStore(useState(selectNames)[0]);

function selectNames() {
  let names: string[] = [];
  return ({ items, getLineById }: CartStoreState) => {
    const renamed = new Map(
      names
        .filter((name) => name.startsWith('temp-'))
        .map((name) => [getLineById(name)?.uniqueId, name]),
    );
    const next = inDisplayOrder(items).map(({ uniqueId }) => renamed.get(uniqueId) ?? uniqueId);
    if (!isEqual(names, next)) names = next;
    return names;
  };
}
