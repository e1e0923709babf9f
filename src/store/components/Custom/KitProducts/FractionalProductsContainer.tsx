import type { Dispatch, SetStateAction } from 'react';

import type { Sheet } from '@/framework/documents';
import type { CartProduct } from '@/state/cart/types';
import type { NormalizedProductDetail } from '@/state/catalog/types';

interface FractionalProductsContainerProps {
  product: NormalizedProductDetail;
  addedProducts: CartProduct[];
  setAddedProducts: Dispatch<SetStateAction<CartProduct[]>>;
  styles: Sheet;
}

/** The parts of a kit, of which the customer chooses how many they want. Nothing for other products. */
export function FractionalProductsContainer(_: FractionalProductsContainerProps) {
  return null;
}
