import type { NormalizedProduct } from '../ProductSearch/types';
import type { WarrantyCartItem } from './types';

export function useWarrantyOffer(
  _: NormalizedProduct,
): { warrantyPlu: string; productWarranty: WarrantyCartItem } | undefined {
  return undefined;
}
