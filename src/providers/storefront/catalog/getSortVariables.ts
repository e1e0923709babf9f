interface SortVariables {
  sortKey?: string;
  reverse?: boolean;
}

/**
 * The order that the storefront's documents take. A collection knows another name for the age of its products than the
 * whole shop does.
 */
export function getSortVariables(sort?: string, isCollection = false): SortVariables {
  switch (sort) {
    case 'price-asc':
      return { sortKey: 'PRICE', reverse: false };
    case 'price-desc':
      return { sortKey: 'PRICE', reverse: true };
    case 'trending-desc':
      return { sortKey: 'BEST_SELLING', reverse: false };
    case 'latest-desc':
      return { sortKey: isCollection ? 'CREATED' : 'CREATED_AT', reverse: true };
    default:
      return {};
  }
}
