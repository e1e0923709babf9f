import type { CatalogSearchParams } from './types';

/** The platform's names of what a list is narrowed down by, in the order in which it wants them. */
const facets = [
  ['category-1', 'department'],
  ['category-2', 'category'],
  ['category-3', 'subCategory'],
  ['brand', 'brand'],
  ['productClusterIds', 'collection'],
  ['priceRange', 'priceRange'],
  ['region-id', 'regionId'],
] as const;

/** What somebody has typed, as words to search for: with a colon in it the platform finds the whole catalogue. */
export const wordsOf = (term: string): string => term.replaceAll(':', ' ');

/** The variables of the catalogue's search. */
export function SearchQuery(params: CatalogSearchParams) {
  const { priceRange, term = '', from, to, orderBy, salesChannel } = params;
  const values = { ...params, priceRange: priceRange && `${priceRange.from} TO ${priceRange.to}` };
  return {
    query: {
      selectedFacets: facets
        // Documents have numbers here too, which the platform refuses.
        .map(([key, name]) => ({ key, value: String(values[name] ?? '') }))
        .filter(({ value }) => value),
      fullText: wordsOf(term),
      from,
      to,
      orderBy,
      productOriginVtex: true,
      salesChannel,
    },
  };
}
