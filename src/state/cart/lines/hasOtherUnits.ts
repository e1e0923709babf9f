import { isBought } from '../../orders/isBought';
import type { CartItem } from '../types';
import type { SentChanges } from './platformIds';

/**
 * Whether the platform has other units of a SKU than the customer sees. Of what was `sent` it may have fewer: that has a
 * message of its own.
 */
export function hasOtherUnits(platform: CartItem[], seen: CartItem[], sent: SentChanges): boolean {
  const surplus = new Map<string, number>();
  const count = (lines: CartItem[], sign: 1 | -1) => {
    for (const line of lines) {
      if (isBought(line)) surplus.set(line.id, (surplus.get(line.id) ?? 0) + sign * line.quantity);
    }
  };
  count(platform, 1);
  count(seen, -1);
  const skusSent = new Set([...sent.values()].map(({ id }) => id));
  return [...surplus].some(([sku, units]) => units > 0 || (units < 0 && !skusSent.has(sku)));
}
