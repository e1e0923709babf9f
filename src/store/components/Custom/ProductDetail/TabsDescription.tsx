import type { Sheet } from '@/framework/documents';
import type { NormalizedProductDetail } from '@/state/catalog/types';

interface TabsDescriptionProps {
  product: NormalizedProductDetail;
  styles: Sheet;
}

/** What the maker says about the product, and its data. */
export function TabsDescription(_: TabsDescriptionProps) {
  return null;
}
