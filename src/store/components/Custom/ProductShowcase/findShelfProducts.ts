import type { CompiledHooks } from '@/framework/documents';
import { readPart, type Reply } from '@/framework/requests/Reply';
import { searchCatalog } from '@/state/catalog/catalogRequests';
import { expressSession } from '@/state/catalog/expressSession';
import { collectionId, type ListPlace } from '@/state/catalog/readPlace';
import type { LoadedPage, PageRequest } from '@/state/catalog/useProductPages';
import type { Shopper } from '@/state/recommendations/readShopper';

import { findMostPopular } from './findMostPopular';
import type { ShelfWish } from './types';

interface Range extends Pick<PageRequest, 'show'> {
  from: number;
  to: number;
}

/** Reads a part of a shelf. Where the shelf itself doesn't say what it shows, the place of its screen counts. */
export async function findShelfProducts(
  hooks: CompiledHooks,
  wish: ShelfWish,
  place: ListPlace,
  shopper: Shopper,
  { show, ...range }: Range,
): Promise<Reply<LoadedPage>> {
  const { isExpress } = shopper;
  const search = async () =>
    searchCatalog(hooks, {
      ...place,
      department: wish.department || place.department,
      category: wish.category || place.category,
      subCategory: wish.subCategory || place.subCategory,
      brand: wish.brand || place.brand,
      term: wish.term || place.term,
      collection: collectionId(wish.collection) || place.collection,
      ...range,
      ...(isExpress && (await expressSession(true))),
    });
  if (!wish.isMostPopular) {
    return readPart(await search(), ({ products = [], recordsFiltered = products.length }) => ({
      products,
      total: recordsFiltered,
    }));
  }
  const searchProducts = async () => readPart(await search(), ({ products = [] }) => products);
  const reply = isExpress
    ? await searchProducts()
    : await findMostPopular(hooks, wish, shopper, {
        from: range.from,
        show,
        search: searchProducts,
      });
  return readPart(reply, (products) => ({ products, total: products.length }));
}
