import type { CartProduct } from '../types';
import { getProductMaxLimit } from './getProductMaxLimit';

/** Whether a product can be had in that quantity; if not, `limit` says how many units of it can. */
export function canIncreaseQuantity(
  quantity: number,
  product?: CartProduct,
): { canIncrease: boolean; limit?: number } {
  const limit = getProductMaxLimit(product);
  return quantity > limit ? { canIncrease: false, limit } : { canIncrease: true };
}
