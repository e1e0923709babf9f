import type { Offer } from '../catalog/types';

/** What so many units cost together, in cents. "Paga 2 lleva 3" gives one away in every full three. */
export function totalOf({ price, payLess }: Offer, quantity: number): number {
  const free = payLess ? Math.floor(quantity / payLess.get) * (payLess.get - payLess.pay) : 0;
  return (quantity - free) * price * 100;
}
