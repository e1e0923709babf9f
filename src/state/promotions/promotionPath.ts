import { settings } from '@/device/settings';

import type { PromotionProduct } from './Promotion';

/**
 * Where the app has what a promotion is for: a collection, or else the first of its products. The web store's other
 * pages, and those of others, don't count.
 */
export function promotionPath([first]: PromotionProduct[]): string | undefined {
  const address = first?.categoria ?? '';
  const [, place] = address.split(`${settings.NORVANTA_WEB_STORE}/`);
  if (address.includes('productClusterIds')) {
    // The store's own address can have numbers too.
    const id = /\d+/.exec(place ?? address);
    return id ? `/plp-search?collection=${id[0]}` : undefined;
  }
  return place && /^[^/?]+\/p($|[/?])/.test(place) ? `/product/${place}` : undefined;
}
