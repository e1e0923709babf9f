import type { CompiledHooks } from '@/framework/documents';
import { searchCatalog } from '@/state/catalog/catalogRequests';
import { expressSession } from '@/state/catalog/expressSession';
import { collectionId, type ListPlace } from '@/state/catalog/readPlace';
import type { LoadedPage } from '@/state/catalog/useProductPages';

import { findMostPopular } from './findMostPopular';
import type { Shopper } from './readShopper';
import type { ShelfWish } from './types';

interface Range {
  from: number;
  to: number;
}

/**
 * A part of a shelf; fails when it can't be had. Where the shelf itself doesn't say what it shows, the
 * place of its screen counts.
 */
export async function findShelfProducts(
  hooks: CompiledHooks,
  wish: ShelfWish,
  place: ListPlace,
  shopper: Shopper,
  range: Range,
): Promise<LoadedPage> {
  const { isExpress } = shopper;
  if (wish.isMostPopular && !isExpress) {
    const products = await findMostPopular(hooks, wish, shopper);
    if (products.length > 0) return { products, total: products.length };
  }
  const page = await searchCatalog(hooks, {
    ...place,
    department: wish.department || place.department,
    category: wish.category || place.category,
    subCategory: wish.subCategory || place.subCategory,
    collection: collectionId(wish.collection) || place.collection,
    ...range,
    ...(isExpress && (await expressSession(true))),
  });
  if (!page) throw new Error('Fallo en carga de productos');
  const { products = [], recordsFiltered = products.length } = page;
  return { products, total: wish.isMostPopular ? products.length : recordsFiltered };
}
