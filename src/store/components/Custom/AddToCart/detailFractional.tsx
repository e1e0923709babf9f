import type { Dispatch, SetStateAction } from 'react';

import type { Sheet } from '@/framework/documents';
import { skuOf } from '@/state/cart/productLine';
import type { CartProduct } from '@/state/cart/types';
import type { ShownProduct } from '@/state/catalog/types';

import { Stepper } from './Stepper';
import { useChosenQuantity } from './useChosenQuantity';

interface DetailFractionalProps {
  sheet: Sheet;
  product: ShownProduct;
  /** The page's list of what is chosen of its kit. */
  setAddedProducts?: Dispatch<SetStateAction<CartProduct[]>>;
}

/** On the page of a kit, for one of its parts. */
function DetailFractional({ sheet, product, setAddedProducts }: DetailFractionalProps) {
  const { quantity, more, less } = useChosenQuantity(product, {
    start: 0,
    onChoice: (chosen) => setAddedProducts?.((parts) => withPart(parts, partOf(product, chosen))),
  });
  const stock = product.price?.AvailableQuantity ?? 0;
  return (
    <Stepper
      sheet={sheet}
      style={sheet.containerQuantityDetailFractional}
      product={product}
      quantity={quantity}
      minus={{ onPress: less, isDisabled: quantity === 0 }}
      plus={{ onPress: more, isDisabled: quantity >= stock }}
    />
  );
}

const partOf = (product: ShownProduct, quantity: number): CartProduct => ({
  id: skuOf(product),
  name: product.name,
  price: product.price && { ...product.price },
  path: product.path,
  images: product.images,
  brand: product.brand,
  categories: product.categories,
  quantity,
  totalPrice: (product.price?.value ?? 0) * quantity,
  isFractional: true,
});

/** A part keeps its place, also at 0. */
function withPart(parts: CartProduct[], part: CartProduct): CartProduct[] {
  const isKnown = parts.some(({ id }) => id === part.id);
  return isKnown ? parts.map((each) => (each.id === part.id ? part : each)) : [...parts, part];
}

export { DetailFractional as detailFractional };
