import type { CompiledHooks } from '@/framework/documents';

import { NormalizeProduct } from './normalizers/NormalizeProduct';
import type { CatalogProduct, CatalogSearchParams, NormalizedProduct, ProductPage } from './types';

/** What lists and shelves ask the catalogue, through the hooks of the screen that they stand on. */

/** A part of a list; nothing when the search failed. */
export async function searchCatalog(
  hooks: CompiledHooks,
  input: CatalogSearchParams,
): Promise<ProductPage | undefined> {
  const wished = Object.entries(input).filter(([, value]) => value !== undefined && value !== '');
  const answer = await hooks.useSearch?.({ input: Object.fromEntries(wished), hooks });
  return answer?.useSearch?.products?.[0];
}

/** The products that these ids name, theirs or those of their SKUs; nothing when the request failed. */
export async function findByIdentifier(
  hooks: CompiledHooks,
  hook: 'useProductsByIdentifier' | 'useProductPersonalizeById',
  values: string[],
): Promise<NormalizedProduct[] | undefined> {
  const answer = await hooks[hook]?.({ input: { values }, hooks });
  const found: CatalogProduct[] | undefined = answer?.[hook]?.productsByIdentifier;
  return found && NormalizeProduct(found)[0].products;
}

/** Which SKUs of these products the store with this sales channel sells; nothing when the request failed. */
export async function findSkusSoldIn(
  hooks: CompiledHooks,
  salesChannel: number | undefined,
  products: NormalizedProduct[],
): Promise<Set<string> | undefined> {
  const values = products.flatMap(({ price }) => price?.itemId || []);
  if (values.length === 0) return new Set();
  const input = { values, sc: String(salesChannel) };
  const answer = await hooks.useProductsByIdentifierSC?.({ input, hooks });
  const found: Pick<CatalogProduct, 'items'>[] | undefined =
    answer?.useProductsByIdentifierSC?.productsByIdentifier;
  return (
    found && new Set(found.flatMap(({ items = [] }) => items.map(({ itemId }) => String(itemId))))
  );
}
