import type { CartItem } from '../types';

/** What a line costs, in pesos. The platform prices its lines by the unit; until it does, the catalogue's price counts. */
export const lineTotal = ({ unitPrice, price, quantity }: CartItem): number =>
  quantity * (unitPrice === undefined ? (price?.value ?? 0) : unitPrice / 100);
