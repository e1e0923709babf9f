import type { CartItem } from '../types';

/**
 * What a line costs, in pesos; nothing where no price is known. The platform prices its lines by the unit, in rounded
 * cents: all units together are some cents off. Until it does, the catalogue's price counts.
 */
export const toTheCent = ({ unitPrice, price, quantity }: CartItem): number =>
  quantity * (unitPrice === undefined ? (price?.value ?? 0) : unitPrice / 100) || 0;

/** What a line costs, in whole pesos. */
export const lineTotal = (line: CartItem): number => Math.round(toTheCent(line));

/** What the service costs that the customer has chosen with a line, in pesos. */
const serviceTotal = ({ selectedOffering, quantity }: CartItem): number =>
  (quantity * (selectedOffering?.price ?? 0)) / 100;

/** What lines and their services cost together, in whole pesos. Half pesos of several lines make whole ones. */
export const cartTotal = (lines: CartItem[]): number =>
  Math.round(lines.reduce((sum, line) => sum + toTheCent(line) + serviceTotal(line), 0));
