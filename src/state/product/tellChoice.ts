import type { StateMachineAccess } from '@/framework/machines/stateMachineAccess';

import { lineOf } from '../cart/productLine';
import { useCartStore } from '../cart/useCartStore';
import type { NormalizedProductDetail } from '../catalog/types';
import { type Choices, findSku } from './skuChoice';

/** Tells the machines which SKU is chosen: that of the cart if it has the product already. */
export function tellChoice(
  product: NormalizedProductDetail,
  selectedSku: Choices,
  { send }: Pick<StateMachineAccess, 'send'>,
): void {
  const variantId = findSku(product, selectedSku)?.itemId;
  if (!variantId) return;
  const { items } = useCartStore.getState();
  if (product.items.some(({ itemId }) => lineOf(itemId, items))) {
    send('cartManager', 'EDIT-VARIANT', { product, variantId });
  } else {
    const choice = { id: variantId, value: selectedSku };
    send('productManager', 'ADD', { product, selectedSku: choice });
  }
}
