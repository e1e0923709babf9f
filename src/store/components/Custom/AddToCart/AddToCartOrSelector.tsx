import { lineOf, skuOf } from '@/state/cart/productLine';
import { useCartStore } from '@/state/cart/useCartStore';

import { AddToCartButton, type AddToCartProps } from './AddToCartButton';
import { QuantitySelector } from './QuantitySelector';

/** At the foot of a card: the button, and once the cart has the product the stepper of its line. */
export function AddToCartOrSelector(props: AddToCartProps) {
  const { product } = props;
  const isInCart = useCartStore(({ items }) => !!lineOf(skuOf(product), items));
  return isInCart ? (
    <QuantitySelector variant="listMode" style="default-list-mode" product={product} />
  ) : (
    <AddToCartButton {...props} defaultMode selectedSku={[]} selectedSkuImage="" />
  );
}
