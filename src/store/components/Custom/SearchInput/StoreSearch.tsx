import { useIsExpress } from '@/state/store/useIsExpress';

import { SearchInputComponent } from './SearchInputComponent';
import type { SearchInputNode } from './SearchInputNode';
import { SearchInputVrumo } from './SearchInputVrumo';

interface StoreSearchProps extends Omit<SearchInputNode['props'], 'style' | 'redirectTo'> {
  mainStyle: string;
  expressStyle: string;
  /** The main store's list for a term. The express store has its own below "/vrumo". */
  list?: string;
}

/** The search of the store that the customer is in. */
export function StoreSearch({
  mainStyle,
  expressStyle,
  list = '/plp-search/?term={term}',
  ...props
}: StoreSearchProps) {
  return useIsExpress() ? (
    <SearchInputVrumo props={{ ...props, style: expressStyle, redirectTo: `/vrumo${list}` }} />
  ) : (
    <SearchInputComponent props={{ ...props, style: mainStyle, redirectTo: list }} />
  );
}
