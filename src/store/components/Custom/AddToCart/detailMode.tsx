import type { Sheet } from '@/framework/documents';
import { skuOf } from '@/state/cart/productLine';
import type { ShownProduct } from '@/state/catalog/types';

import { Stepper } from './Stepper';
import { useChosenQuantity } from './useChosenQuantity';

/** The selector on a product's page: the button beside it brings the quantity into the cart. */
function DetailMode({ sheet, product }: { sheet: Sheet; product: ShownProduct }) {
  const { quantity, inCart, more, less } = useChosenQuantity(product, 1);
  return (
    <Stepper
      sheet={sheet}
      product={product}
      quantity={quantity}
      minus={{ onPress: less, isDisabled: quantity <= (inCart > 0 ? 0 : 1) }}
      // Disabled when nobody sells the chosen variant.
      plus={{ onPress: more, isDisabled: !skuOf(product) }}
    />
  );
}

export { DetailMode as detailMode };
