import type { Offer } from '../catalog/types';
import type { Line } from './types';

/** What a line costs, in cents. */
export function totalOf({ isGift, isCheaper, quantity }: Line, { price, payLess }: Offer): number {
  const { percent = 100 } = payLess ?? {};
  const off = isGift ? 100 : isCheaper ? percent : 0;
  return Math.round(price * quantity * (100 - off));
}
