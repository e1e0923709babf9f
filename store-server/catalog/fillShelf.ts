/*
 * Makes a lookup from the number of a SKU to the SKU and its product, so that a product with
 * several SKUs is found under each of them.
 */
import type { Product, Shelf } from './types';

/**
 * Look up by the SKU's number, not the product's: buildCatalog gives a product the number of
 * another one's SKU, so the wrong number finds the wrong product without an error. Of two equal
 * numbers the later one stays.
 */
export const fillShelf = (products: Product[]): Shelf =>
  new Map(
    products.flatMap((product) => product.skus.map((sku) => [sku.id, { product, sku }] as const)),
  );
