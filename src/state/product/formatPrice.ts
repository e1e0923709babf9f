import { formatCents } from '../catalog/prices';

/** On a product's page prices keep their cents, as in the cart: "$ 49.900", "$ 12,5". */
export const formatPrice = (amount: number | string): string => formatCents(Number(amount) * 100);
