import { logAnalyticsEvent } from '@/device/analytics';
import type { NormalizedProduct } from '@/state/catalog/types';

/** The service takes no more for one event, and a list of a thousand would hold up the scroll. */
const most = 200;

/** Tells what a list page shows. Lists that no link opened aren't counted. */
export function logItemList(products: NormalizedProduct[], path?: string): void {
  if (products.length === 0 || !path?.split('/').includes('plp-search')) return;
  logAnalyticsEvent('view_item_list', {
    item_list_name: 'Product List Page',
    items: products.slice(0, most).map(({ id, name, brand, price }) => ({
      item_id: id || '0',
      item_name: name,
      item_brand: brand,
      price: (price?.value || 0) / 1_000_000,
      quantity: price?.AvailableQuantity,
    })),
  });
}
