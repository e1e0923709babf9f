import { lineOf, skuOf } from '@/state/cart/productLine';
import { useCartStore } from '@/state/cart/useCartStore';

import { AddToCartButton, type AddToCartProps } from './AddToCartButton';
import { QuantitySelector } from './QuantitySelector';

interface AddToCartOrSelectorProps extends AddToCartProps {
  /** The name of the stepper's sheet. */
  stepperStyle?: string;
}

/** What stands at the foot of a card: the button, and once the cart has the product the stepper of its line. */
export function AddToCartOrSelector({
  stepperStyle = 'default-list-mode',
  ...props
}: AddToCartOrSelectorProps) {
  const { product } = props;
  const isInCart = useCartStore(({ items }) => !!lineOf(skuOf(product), items));
  return isInCart ? (
    <QuantitySelector variant="listMode" style={stepperStyle} product={product} />
  ) : (
    <AddToCartButton {...props} defaultMode selectedSku={[]} selectedSkuImage="" />
  );
}
