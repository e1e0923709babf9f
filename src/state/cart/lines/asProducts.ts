import type { CartItem } from '../types';
import { coveredBy } from './warrantiesOf';

/**
 * What a customer had chosen, as if they did so again. Services can't be had before the platform has the line, and gifts
 * come from there.
 */
export const asProducts = (items: CartItem[]): CartItem[] =>
  items.flatMap((line) => {
    if (line.isGift) return [];
    const product = { ...line, selectedOffering: undefined };
    if (!line.isWarranty) return product;
    const covered = coveredBy(line, items);
    return covered ? { ...product, parentItemId: covered.id } : [];
  });
