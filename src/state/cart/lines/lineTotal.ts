import type { CartItem } from '../types';

/** What a line costs, in pesos. The platform prices its lines by the unit; until it does, the catalogue's price counts. */
export const lineTotal = ({ unitPrice, price, quantity }: CartItem): number =>
  quantity * (unitPrice === undefined ? (price?.value ?? 0) : unitPrice / 100);

/** What the service costs that the customer has chosen with a line, in pesos. */
export const serviceTotal = ({ selectedOffering, quantity }: CartItem): number =>
  (quantity * (selectedOffering?.price ?? 0)) / 100;
