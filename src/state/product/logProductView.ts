import { logAnalyticsEvent } from '@/device/analytics';
import { logMarketingEvent } from '@/framework/telemetry/logMarketingEvent';

import type { NormalizedProductDetail } from '../catalog/types';

/** Tells the analytics and the attribution service what somebody looks at. */
export function logProductView(product: NormalizedProductDetail): void {
  const { id, name, brand, price } = product;
  if (!price) return;
  const item = {
    item_id: id,
    item_name: name,
    item_brand: brand,
    // The reports count in millions.
    price: price.value / 1_000_000,
    quantity: price.AvailableQuantity,
  };
  logAnalyticsEvent('view_item', { currency: 'COP', value: price.value, items: [item] });
  logMarketingEvent('af_content_view', reduceAnalyticsAppsFlyer(product));
}

export const reduceAnalyticsAppsFlyer = ({ id, items, price }: NormalizedProductDetail) => ({
  af_content: items.find(({ itemId }) => itemId === id)?.name ?? '',
  af_content_id: id,
  af_currency: 'COP',
  af_price: price?.value ?? 0,
});
