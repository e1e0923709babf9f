import { product, seller } from '../catalog/catalogFixtures';
import { NormalizeProductDetail } from '../catalog/normalizers/NormalizeProductDetail';
import type { CatalogProduct, CatalogSku, NormalizedProductDetail } from '../catalog/types';

/** Makes a product for tests, whose SKUs have these values in these fields, and this stock. */
export function productWith(
  fields: string[],
  skus: Record<string, { values: string[]; stock: number } & Partial<CatalogSku>>,
  facts: Partial<CatalogProduct> = {},
): NormalizedProductDetail {
  const items = Object.entries(skus).map(([itemId, { values, stock, ...sku }]) => ({
    itemId,
    images: [{ imageUrl: `https://example.co/${itemId}.png` }],
    sellers: [seller({ AvailableQuantity: stock })],
    variations: fields.map((name, index) => ({ name, values: [values[index]!] })),
    ...sku,
  }));
  const skuSpecifications = fields.map((name, index) => ({
    field: { name },
    values: [...new Set(Object.values(skus).map(({ values }) => values[index]!))].map((name) => ({
      name,
    })),
  }));
  return NormalizeProductDetail(product(items, { skuSpecifications, ...facts }))[0]!;
}
