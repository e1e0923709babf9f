import { formatCents } from '../catalog/prices';

/** A price with its cents, "$ 12,5", for a product's own page. The function of this name in `state/catalog` drops them. */
export const formatPrice = (amount: number | string): string => formatCents(Number(amount) * 100);
