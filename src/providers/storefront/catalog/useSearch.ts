/*
 * Finds the storefront's products for a text, a collection or a brand and turns each into the
 * app's own form. The hook hands the terms to `useData`, and the handler's `fetcher` then asks
 * with one of two documents: a collection's products where a category is given, all products
 * otherwise. Both ways end in the same kind of list, from which one result is built.
 */
import { queryFetcher as fetcher } from '../../core/queryFetcher';
import type { CachedData, CacheOptions } from '../../core/useData';
import { useHook } from '../hooks/useHook';
import { useQueryHook } from '../hooks/useQueryHook';
import type { QueryHandler } from '../types';
import { getAllProductsQuery, getCollectionProductsQuery } from './documents';
import { getSearchVariables, type SearchInput } from './getSearchVariables';
import { normalizeProduct, type Product, type StorefrontProduct } from './normalizeProduct';
import { vendorKey } from './vendorKey';

interface SearchResult {
  /** Missing when the answer had no list. */
  products?: StorefrontProduct[];
  found: boolean;
}
type Search = (input?: SearchInput & { cacheOptions?: CacheOptions }) => CachedData<SearchResult>;

export const handler: QueryHandler<Search> = {
  fetchOptions: { query: getAllProductsQuery },

  async fetcher({ input, options, fetch }): Promise<SearchResult> {
    const { categoryId, brandId }: SearchInput = input;
    const variables = getSearchVariables(input);
    let edges: { node: Product }[] | undefined;
    if (categoryId) {
      // Only the method is taken from the options, because their query is the document for all
      // products.
      const { method } = options ?? {};
      const answer = await fetch({ query: getCollectionProductsQuery, method, variables });
      // Either document may come back without its list, and `edges` then stays undefined.
      edges = answer?.node?.products?.edges;
      // A collection takes no search text.
      if (brandId) edges = edges?.filter(({ node }) => vendorKey(node.vendor) === brandId);
    } else {
      const answer = await fetch({ ...options, variables });
      edges = answer?.products?.edges;
    }
    // Built after the brand filter: three products of which none matches give an empty list and
    // `found` false. Without a list `products` is undefined and `found` is false too.
    return {
      products: edges?.map(({ node }) => normalizeProduct(node)),
      found: Boolean(edges?.length),
    };
  },

  useHook: ({ useData }) =>
    function useCachedSearch({ search, categoryId, brandId, sort, locale, cacheOptions } = {}) {
      // The caller's `cacheOptions` are spread last, so they can turn the refresh on focus back
      // on.
      return useData({
        input: Object.entries({ search, categoryId, brandId, sort, locale }),
        cacheOptions: { revalidateOnFocus: false, ...cacheOptions },
      });
    },
};

export { fetcher };

const useSearch: Search = (input) =>
  useQueryHook({ fetcher, ...useHook((provider) => provider.products.useSearch) })(input);

/** The storefront's products for a text, a collection or a brand. */
export default useSearch;
