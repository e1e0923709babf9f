import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { draftOf } from '@/state/cart/CartItemDraft';
import { lineOf, skuOf } from '@/state/cart/productLine';
import { getProductMaxLimit } from '@/state/cart/rules/getProductMaxLimit';
import { useCartStore } from '@/state/cart/useCartStore';
import type { ShownProduct } from '@/state/catalog/types';

interface Options {
  /** What a product stands at that isn't in the cart. */
  start: 0 | 1;
  /** Learns each new quantity, as the store allows it. */
  onChoice?: (quantity: number) => void;
}

/** What is chosen on a product's page. Each time that the page is opened this is what the cart has. */
export function useChosenQuantity(product: ShownProduct, { start, onChoice }: Options) {
  const sku = skuOf(product);
  const inCart = useCartStore(({ items }) => lineOf(sku, items)?.quantity ?? 0);
  // Whoever opens the page of what is sold out has wished for nothing yet, so they needn't be told.
  const limit = sku ? getProductMaxLimit(draftOf(product)) : 0;
  const first = inCart || Math.min(start, limit);
  const quantity = useCartStore(({ tempQuantity }) => tempQuantity[sku]) ?? first;

  const choose = (wished: number) => {
    const allowed = useCartStore.getState().setTempQuantity(sku, wished, draftOf(product));
    onChoice?.(allowed);
  };
  const chooseWhatIsInCart = useEffectEvent(() => choose(first));
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) chooseWhatIsInCart();
  }, [isFocused, sku, inCart]);

  const step = (units: 1 | -1) => () => {
    const now = useCartStore.getState().tempQuantity[sku] ?? quantity;
    choose(Math.max(now + units, 0));
  };
  return { quantity, inCart, more: step(1), less: step(-1) };
}
