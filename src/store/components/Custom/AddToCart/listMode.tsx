/*
 * Shows the quantity of the cart line that has the product's SKU. Each press looks that line up
 * again in the store's current state before changing it, so it acts on the cart of that moment and
 * does nothing once the line is gone.
 */
import type { Ref } from 'react';
import type { View } from 'react-native';

import type { Sheet } from '@/framework/documents';
import { lineOf, skuOf } from '@/state/cart/productLine';
import { useCartStore } from '@/state/cart/useCartStore';
import type { ShownProduct } from '@/state/catalog/types';

import { Stepper } from './Stepper';

interface ListModeProps {
  sheet: Sheet;
  product: ShownProduct;
  plusRef?: Ref<View>;
}

/** The selector on cards: it changes the product's line at once, and takes its last unit out too. */
function ListMode({ sheet, product, plusRef }: ListModeProps) {
  const sku = skuOf(product);
  const quantity = useCartStore(({ items }) => lineOf(sku, items)?.quantity ?? 0);
  // A missing stock counts as 0, which turns the plus off at any quantity.
  const stock = product.price?.AvailableQuantity ?? 0;

  const remove = () => {
    const { items, removeItem, decrementQuantity } = useCartStore.getState();
    const line = lineOf(sku, items);
    // A line of 1 goes to `removeItem`, a line of 3 to `decrementQuantity`.
    if (line) (line.quantity === 1 ? removeItem : decrementQuantity)(line.uniqueId);
  };
  const add = () => {
    const { items, incrementQuantity } = useCartStore.getState();
    const line = lineOf(sku, items);
    if (line) incrementQuantity(line.uniqueId, stock);
  };
  return (
    <Stepper
      sheet={sheet}
      product={product}
      quantity={quantity}
      minus={{ onPress: remove }}
      plus={{ ref: plusRef, onPress: add, isDisabled: quantity >= stock }}
    />
  );
}

export { ListMode as listMode };
