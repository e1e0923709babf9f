import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { navigation } from '@/framework/navigation/linkTo';
import { draftOf } from '@/state/cart/CartItemDraft';
import { lineOf, skuOf } from '@/state/cart/productLine';
import { getProductMaxLimit } from '@/state/cart/rules/getProductMaxLimit';
import type { CartProduct } from '@/state/cart/types';
import { useCartStore } from '@/state/cart/useCartStore';
import type { ShownProduct } from '@/state/catalog/types';

/**
 * What is chosen on a product's page. Each time that the page is opened this is what the cart has, or `start` for a
 * product that isn't in the cart. It begins anew when the product sells out meanwhile, or can be had again.
 */
export function useChosenQuantity(product: ShownProduct, start: 0 | 1) {
  const sku = skuOf(product);
  const inCart = useCartStore(({ items }) => lineOf(sku, items)?.quantity ?? 0);
  // 0 for what is sold out: with 1 the customer would be told of the stock before they have chosen anything.
  const limit = sku ? getProductMaxLimit(draftOf(product)) : 0;
  const isSoldOut = limit === 0;
  const first = inCart || Math.min(start, limit);
  const quantity = useCartStore(({ tempQuantity }) => tempQuantity[sku]) ?? first;

  const choose = (wished: number, limits: CartProduct = draftOf(product)) =>
    useCartStore.getState().setTempQuantity(sku, wished, limits);
  // Without limits, since the cart may have more than there is left.
  const begin = useEffectEvent(() => choose(first, { id: sku }));
  const isFocused = useIsFocused();
  const isAskedForAddress = useRef(false);
  useEffect(() => {
    if (!isFocused) return;
    // A customer who comes back from entering their address keeps what they had chosen.
    if (!isAskedForAddress.current) begin();
    return () => {
      isAskedForAddress.current =
        navigation.isReady() &&
        navigation.getRootState()?.routes.at(-1)?.name === 'geolocalization';
    };
  }, [isFocused, sku, inCart, isSoldOut]);

  const step = (units: 1 | -1) => () => {
    const now = useCartStore.getState().tempQuantity[sku] ?? quantity;
    choose(Math.max(now + units, 0));
  };
  return { quantity, inCart, more: step(1), less: step(-1) };
}
