import type { Sheet } from '@/framework/documents';
import type { ShownProduct } from '@/state/catalog/types';

interface ButtonPDPVrumoProps {
  Style: Sheet;
  product: ShownProduct;
}

/** Leads to the same product in the express store. */
export function ButtonPDPVrumo(_: ButtonPDPVrumoProps) {
  return null;
}
