import type { CompiledHooks } from '@/framework/documents';
import { readPart, type Reply } from '@/framework/requests/Reply';
import { searchCatalog } from '@/state/catalog/catalogRequests';
import { expressSession } from '@/state/catalog/expressSession';
import { collectionId, type ListPlace } from '@/state/catalog/readPlace';
import type { LoadedPage } from '@/state/catalog/useProductPages';
import type { Shopper } from '@/state/recommendations/readShopper';

import { findMostPopular } from './findMostPopular';
import type { ShelfWish } from './types';

interface Range {
  from: number;
  to: number;
}

/** Reads a part of a shelf. Where the shelf itself doesn't say what it shows, the place of its screen counts. */
export async function findShelfProducts(
  hooks: CompiledHooks,
  wish: ShelfWish,
  place: ListPlace,
  shopper: Shopper,
  range: Range,
): Promise<Reply<LoadedPage>> {
  const { isExpress } = shopper;
  if (wish.isMostPopular && !isExpress) {
    const products = await findMostPopular(hooks, wish, shopper);
    if (products.length > 0) {
      return { came: 'answer', answer: { products, total: products.length } };
    }
  }
  const reply = await searchCatalog(hooks, {
    ...place,
    department: wish.department || place.department,
    category: wish.category || place.category,
    subCategory: wish.subCategory || place.subCategory,
    collection: collectionId(wish.collection) || place.collection,
    ...range,
    ...(isExpress && (await expressSession(true))),
  });
  return readPart(reply, ({ products = [], recordsFiltered = products.length }) => ({
    products,
    total: wish.isMostPopular ? products.length : recordsFiltered,
  }));
}
