import type { NormalizedProductDetail } from '@/state/catalog/types';
import type { Choices } from '@/state/product/skuChoice';

interface SkuSelectorOptionsProps {
  product: NormalizedProductDetail;
  style: string;
  selectedSku: Choices;
  onStateChangeSelectedSku: (choices: Choices) => void;
}

/** What the customer can choose of the product, such as its size. */
export function SkuSelectorOptions(_: SkuSelectorOptionsProps) {
  return null;
}
