import { settings } from '@/device/settings';
import { titledLink } from '@/framework/links/listLink';

import type { PromotionProduct } from './Promotion';

/**
 * Where the app has what a promotion is for: a collection, which bears the promotion's title, or else the first of its
 * products. The web store's other pages, and those of others, don't count.
 */
export function promotionPath([first]: PromotionProduct[], title?: string): string | undefined {
  const address = first?.categoria ?? '';
  if (address.includes('productClusterIds')) {
    // The store's own address can have numbers too, and so can the names of its departments.
    const path = address.replace(/^\w+:\/\/[^/]+/, '');
    const [, id] =
      /(?:productClusterIds(?:[:=]|%3A)|\/)(\d+)(?![\w-])/i.exec(path) ?? /(\d+)/.exec(path) ?? [];
    return id ? titledLink(`plp-search?collection=${id}`, title, false) : undefined;
  }
  const [, place] = address.split(`${settings.NORVANTA_WEB_STORE}/`);
  return place && /^[^/?]+\/p($|[/?])/.test(place) ? `/product/${place}` : undefined;
}
