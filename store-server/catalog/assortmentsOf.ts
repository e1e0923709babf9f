import type { Assortments, Catalog, Product, Shelf } from './types';

/** What each store sells. Only the main one has the unlisted goods. */
export const assortmentsOf = (
  { products, expressProducts }: Catalog,
  unlisted: Product[] = [],
): Assortments => ({
  '1': { products, shelf: fillShelf([...products, ...unlisted]) },
  '5': { products: expressProducts, shelf: fillShelf(expressProducts) },
});

const fillShelf = (products: Product[]): Shelf =>
  new Map(
    products.flatMap((product) => product.skus.map((sku) => [sku.id, { product, sku }] as const)),
  );
