import { isCollection } from '@/framework/links/listLink';

import type { ShelfContent, ShelfFilter } from './types';

export function shelfFilter(content: ShelfContent): ShelfFilter {
  const { type, value, redirecTo, department, category, subCategory, collection } = content;
  if (!type || !value) return { department, category, subCategory, collection };
  return { [isCollection(redirecTo) ? 'collection' : type]: value };
}

/** What the products of a tab have in common. One that doesn't say what its value means names a department. */
export const tabFilter = (tab: ShelfContent): ShelfFilter =>
  shelfFilter({ ...tab, type: tab.type || 'department' });
