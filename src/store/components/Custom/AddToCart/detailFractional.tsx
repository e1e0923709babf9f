/*
 * Binds the count that `useChosenQuantity` gives for one part to a `Stepper`. Minus stops at 0, so
 * a part can be left out, and plus stops at the part's stock, where a missing stock counts as 0.
 */
import type { Sheet } from '@/framework/documents';
import type { ShownProduct } from '@/state/catalog/types';

import { Stepper } from './Stepper';
import { useChosenQuantity } from './useChosenQuantity';

/** The selector on the page of a kit, for one of its parts. */
function DetailFractional({ sheet, product }: { sheet: Sheet; product: ShownProduct }) {
  const { quantity, more, less } = useChosenQuantity(product, 0);
  return (
    <Stepper
      sheet={sheet}
      style={sheet.containerQuantityDetailFractional}
      product={product}
      quantity={quantity}
      minus={{ onPress: less, isDisabled: quantity === 0 }}
      plus={{ onPress: more, isDisabled: quantity >= (product.price?.AvailableQuantity ?? 0) }}
    />
  );
}

export { DetailFractional as detailFractional };
