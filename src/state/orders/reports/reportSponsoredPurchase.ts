import type { CompiledHooks } from '@/framework/documents';
import { askHook } from '@/framework/requests/askHook';
import { generateUniqueId } from '@/framework/utilities/generateUniqueId';
import { getFormattedLocalDate } from '@/framework/utilities/getFormattedLocalDate';
import { inParts } from '@/framework/utilities/inParts';
import { mostFound } from '@/state/catalog/lookUpSkus';
import { firstOffered } from '@/state/catalog/prices';
import type { CatalogProduct } from '@/state/catalog/types';

import type { PlacedOrder, PlacedOrderItem } from '../types';

/** Reports a purchase to the service that sells places in product lists to advertisers. */
export async function reportSponsoredPurchase(
  hooks: CompiledHooks,
  order: PlacedOrder,
  userId?: string,
): Promise<void> {
  const parts = inParts(order.items, mostFound).map((items) => productsById(hooks, items));
  const items = (await Promise.all(parts)).flat();
  if (items.length === 0) return;
  const purchase = {
    items,
    occurredAt: getFormattedLocalDate(),
    opaqueUserId: userId,
    id: generateUniqueId(),
  };
  await askHook(hooks, 'useSendAuctionEventsPurchases', { purchases: [purchase] });
}

/** What the catalogue says of the products in an order. */
async function productsById(hooks: CompiledHooks, items: PlacedOrderItem[]) {
  const reply = await askHook<{ productsByIdentifier?: CatalogProduct[] }>(
    hooks,
    'useProductsByIdentifier',
    { input: { values: items.map(({ id }) => id) } },
  );
  if (reply.came !== 'answer') return [];
  const { productsByIdentifier: found = [] } = reply.answer;
  return found.flatMap(({ productId, items: skus = [] }) => {
    const seller = firstOffered({ items: skus })?.seller;
    const bought = items.filter(({ id }) => skus.some(({ itemId }) => itemId === id));
    // A product's own id can be equal to the id of a SKU that was bought, so the catalogue may return it too.
    if (bought.length === 0) return [];
    return {
      productId,
      unitPrice: seller?.commertialOffer.ListPrice,
      quantity: bought.reduce((units, { quantity }) => units + quantity, 0),
      vendorId: seller?.sellerId,
    };
  });
}
