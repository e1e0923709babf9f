import type { CompiledHooks } from '@/framework/documents';
import { askHook } from '@/framework/requests/askHook';
import { generateUniqueId } from '@/framework/utilities/generateUniqueId';
import { getFormattedLocalDate } from '@/framework/utilities/getFormattedLocalDate';
import type { CatalogProduct } from '@/state/catalog/types';

import type { PlacedOrder, PlacedOrderItem } from '../types';

/** Reports a purchase to the service that sells places in product lists to advertisers. */
export async function reportSponsoredPurchase(
  hooks: CompiledHooks,
  order: PlacedOrder,
  userId?: string,
): Promise<void> {
  const items = await productsById(hooks, order.items);
  if (!items?.length) return;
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
  if (items.length === 0) return undefined;
  const reply = await askHook<{ productsByIdentifier?: CatalogProduct[] }>(
    hooks,
    'useProductsByIdentifier',
    { input: { values: items.map(({ id }) => id) } },
  );
  if (reply.came !== 'answer') return undefined;
  return reply.answer.productsByIdentifier?.flatMap(({ productId, items: skus = [] }) => {
    const seller = skus[0]?.sellers?.[0];
    const bought = items.filter(({ id }) => skus.some(({ itemId }) => itemId === id));
    // A product's own id can be equal to the id of a SKU that was bought, so the catalogue may return it too.
    if (bought.length === 0) return [];
    return {
      productId,
      unitPrice: seller?.commertialOffer?.ListPrice,
      quantity: bought.reduce((units, { quantity }) => units + quantity, 0),
      vendorId: seller?.sellerId,
    };
  });
}
