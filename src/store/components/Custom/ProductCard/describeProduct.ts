import { formatPrice } from '../ProductSearch/prices';
import type { NormalizedProduct } from '../ProductSearch/types';
import { shownPrices } from './shownPrices';

/** A card in words, for who doesn't see it. */
export function describeProduct(product: NormalizedProduct): string {
  const { before, card, price } = shownPrices(product);
  const parts = [product.name, product.isSponsored && 'patrocinado'];
  if (price === undefined) parts.push('agotado');
  else if (card) {
    parts.push(`${formatPrice(card.price)} con tarjeta`, `${formatPrice(price)} con otros medios`);
  } else parts.push(formatPrice(price));
  if (before !== undefined) parts.push(`antes ${formatPrice(before)}`);
  return parts.filter(Boolean).join(', ');
}
