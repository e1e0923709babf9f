import type { Offer } from '../catalog/types';

/** What so many units cost together, in cents. "Paga 2 lleva 3" makes one cheaper in every full three. */
export function totalOf({ price, payLess }: Offer, quantity: number): number {
  if (!payLess) return quantity * price * 100;
  const { pay, get, percent = 100 } = payLess;
  const cheaper = Math.floor(quantity / get) * (get - pay);
  return Math.round(price * (quantity * 100 - cheaper * percent));
}
