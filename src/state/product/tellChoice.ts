import type { StateMachineAccess } from '@/framework/machines/stateMachineAccess';

import { lineOf } from '../cart/productLine';
import { useCartStore } from '../cart/useCartStore';
import type { NormalizedProductDetail } from '../catalog/types';
import type { SkuSelection } from './skuChoice';

/** Tells a machine which SKU is chosen, if any: the cart's machine when the cart has the product already. */
export function tellChoice(
  product: NormalizedProductDetail,
  selectedSku: { id?: string; value?: SkuSelection },
  { send }: Pick<StateMachineAccess, 'send'>,
): void {
  const { items } = useCartStore.getState();
  if (product.items.some(({ itemId }) => lineOf(itemId, items))) {
    send('cartManager', 'EDIT-VARIANT', { product, variantId: selectedSku.id });
  } else {
    send('productManager', 'ADD', { product, selectedSku });
  }
}
