import type { CartItem } from '../types';
import { coveredBy } from './warrantiesOf';

/**
 * The lines as products that are chosen once more: without services, which only a line of the platform can have, and
 * without gifts, which come from there.
 */
export const asProducts = (items: CartItem[]): CartItem[] =>
  items.flatMap((line) => {
    if (line.isGift) return [];
    const product = { ...line, selectedOffering: undefined };
    if (!line.isWarranty) return product;
    const covered = coveredBy(line, items);
    return covered ? { ...product, parentItemId: covered.id } : [];
  });
