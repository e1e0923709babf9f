import type { CompiledHooks } from '@/framework/documents';
import { askHook, askHookInTime } from '@/framework/requests/askHook';
import { askOnce } from '@/framework/requests/askOnce';
import { readPart, type Reply } from '@/framework/requests/Reply';

import { chosenAddress } from '../address/chosenAddress';
import { useShopChanges } from '../store/useShopChanges';
import { asSoldNow } from './asSoldNow';
import { NormalizeProduct } from './normalizers/NormalizeProduct';
import type { CatalogProduct, CatalogSearchParams, NormalizedProduct, ProductPage } from './types';

/** What lists and shelves ask the catalogue, through the hooks of the screen that they stand on. */

/** Reads a part of a list. */
export async function searchCatalog(
  hooks: CompiledHooks,
  input: CatalogSearchParams,
): Promise<Reply<ProductPage>> {
  const wished = Object.entries(input).filter(([, value]) => value !== undefined && value !== '');
  const reply = await askHook<{ products?: ProductPage[] }>(hooks, 'useSearch', {
    input: Object.fromEntries(wished),
  });
  return readPart(reply, ({ products }) => products?.[0]);
}

/** The products that these ids name. */
export async function findByIdentifier(
  hooks: CompiledHooks,
  hook: 'useProductsByIdentifier' | 'useProductPersonalizeById',
  values: string[],
): Promise<Reply<NormalizedProduct[]>> {
  if (values.length === 0) return { came: 'answer', answer: [] };
  const reply = await askHook<{ productsByIdentifier?: CatalogProduct[] }>(hooks, hook, {
    input: { values },
  });
  // `useProductsByIdentifier` looks for SKUs too, and those of other products can have the same numbers.
  const isNamed = ({ productId = '' }: CatalogProduct) =>
    hook !== 'useProductsByIdentifier' || values.includes(productId);
  return readPart(
    reply,
    ({ productsByIdentifier: found }) => NormalizeProduct(found?.filter(isNamed))[0].products,
  );
}

/** Products that are shown already, each in its place as it is sold by now. */
export async function findAgain(
  hooks: CompiledHooks,
  hook: Parameters<typeof findByIdentifier>[1],
  products: NormalizedProduct[],
): Promise<Reply<NormalizedProduct[]>> {
  const ids = products.flatMap(({ productId }) => productId ?? []);
  const reply = await findByIdentifier(hooks, hook, ids);
  return readPart(reply, (found) => products.map((product) => asSoldNow(product, found)));
}

/** The products that these are SKUs of. Those that the store doesn't sell are missing. */
export async function findBySku(
  hooks: CompiledHooks,
  skuIds: string[],
): Promise<Reply<NormalizedProduct[]>> {
  return readPart(
    await askForGoods(hooks, skuIds),
    ({ productsByIdentifier: found }) => found && NormalizeProduct(found)[0].products,
  );
}

/** Looks up SKUs, of which callers name a `batch` at a time. */
const askForGoods = (hooks: CompiledHooks, values: string[]) =>
  askHookInTime<{ productsByIdentifier?: CatalogProduct[] }>(hooks, 'useProductsByIdentifier', {
    input: { values, onlySkus: true },
  });

/**
 * The goods of these SKUs in their order, each shown and priced as its SKU. What the store doesn't sell is missing.
 */
export async function findSkus(
  hooks: CompiledHooks,
  skuIds: string[],
): Promise<Reply<NormalizedProduct[]>> {
  if (skuIds.length === 0) return { came: 'answer', answer: [] };
  return readPart(await askForGoods(hooks, skuIds), ({ productsByIdentifier: found }) => {
    const goods = found?.flatMap((product) =>
      (product.items ?? []).map((item) => ({ ...product, items: [item] })),
    );
    const saved =
      goods && skuIds.flatMap((id) => goods.find(({ items }) => items[0]?.itemId === id) ?? []);
    return saved && NormalizeProduct(saved)[0].products;
  });
}

/** The SKUs whose prices these products show. */
export const skusOf = (products: NormalizedProduct[]): string[] =>
  products.flatMap(({ price }) => price?.itemId || []);

/** Which of these SKUs the store with this sales channel sells where the customer's orders go. */
export async function findSkusSoldIn(
  hooks: CompiledHooks,
  salesChannel: number,
  values: string[],
): Promise<Reply<Set<string>>> {
  if (values.length === 0) return { came: 'answer', answer: new Set() };
  const place = [chosenAddress()?.geoCoordinates, useShopChanges.getState()];
  const input = { values, sc: String(salesChannel) };
  return askForSkus(JSON.stringify([input, place]), hooks, input);
}

/** Asks once for each list of SKUs: the home loads its shelves again and again, mostly with the same products. */
const askForSkus = askOnce(
  async (_, hooks: CompiledHooks, input: object) => {
    const reply = await askHook<{ productsByIdentifier?: Pick<CatalogProduct, 'items'>[] }>(
      hooks,
      'useProductsByIdentifierSC',
      { input },
    );
    return readPart(
      reply,
      ({ productsByIdentifier: found }) =>
        found &&
        new Set(found.flatMap(({ items = [] }) => items.map(({ itemId }) => String(itemId)))),
    );
  },
  { minutes: 5 },
);
