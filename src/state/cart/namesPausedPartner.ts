import type { PlatformCart } from './PlatformCart';
import type { CartItem } from './types';

/**
 * Whether a cart names a seller of whom it has no line, as the platform has `refused` their product. The chain has
 * paused that partner, and no order can be placed with the cart any more.
 */
export function namesPausedPartner(
  { sellers, lines = [] }: Pick<PlatformCart, 'sellers' | 'lines'>,
  refused: CartItem[],
): boolean {
  const refusing = new Set(refused.map(({ price, seller }) => String(price?.sellerId ?? seller)));
  // The chain itself can be named while its stores sell the lines.
  refusing.delete('1');
  const selling = new Set(lines.map(({ seller }) => String(seller)));
  return sellers.some(({ id }) => refusing.has(id) && !selling.has(id));
}
