import { readEach } from '@/framework/utilities/readEach';

import type { CatalogProduct } from '../types';
import { asProduct } from './asProduct';

interface FoundByIdentifier {
  /** The products of those values that are SKUs. */
  bySku?: CatalogProduct[] | null;
  /** The products of those values that are their own ids. */
  byId?: CatalogProduct[] | null;
}

/** Both halves of the answer as one list, each product once and in the order of their ids. */
export function NormalizeProductByIdentifier({ bySku, byId }: FoundByIdentifier): CatalogProduct[] {
  // Records keep whole numbers in rising order, and other keys behind them as they came.
  const found: Record<string, CatalogProduct> = Object.create(null);
  for (const product of readEach(bySku ?? [], asProduct)) found[product.productId] ??= product;
  for (const product of readEach(byId ?? [], asProduct)) {
    const known = found[product.productId];
    found[product.productId] = known
      ? { ...known, categories: [...(known.categories ?? []), ...(product.categories ?? [])] }
      : product;
  }
  return Object.values(found);
}
