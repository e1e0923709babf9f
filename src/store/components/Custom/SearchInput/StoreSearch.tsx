/*
 * Chooses between the search bars of the express store and the main store, and passes the same
 * remaining props to either with its own style and list path.
 */
import { useIsExpress } from '@/state/store/useIsExpress';

import { SearchInputComponent } from './SearchInputComponent';
import type { SearchInputNode } from './SearchInputNode';
import { SearchInputVrumo } from './SearchInputVrumo';
import { mainList } from './searchTerms';

interface StoreSearchProps extends Omit<SearchInputNode['props'], 'style' | 'redirectTo'> {
  mainStyle: string;
  expressStyle: string;
  /**
   * Has to begin with a slash, since "/vrumo" is put straight before it: the default becomes
   * "/vrumo/plp-search/?term={term}" in the express store.
   */
  list?: string;
}

/** The search of the store that the customer is in. */
export function StoreSearch({
  mainStyle,
  expressStyle,
  list = mainList,
  ...props
}: StoreSearchProps) {
  return useIsExpress() ? (
    <SearchInputVrumo props={{ ...props, style: expressStyle, redirectTo: `/vrumo${list}` }} />
  ) : (
    <SearchInputComponent props={{ ...props, style: mainStyle, redirectTo: list }} />
  );
}
