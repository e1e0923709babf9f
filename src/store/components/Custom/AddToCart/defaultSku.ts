import type { CartProduct } from '@/state/cart/types';

import type { ShownProduct } from '../ProductSearch/types';

/** What makes the product's SKU the one it is, such as its size. Nothing when none of its variants has that SKU. */
export const defaultSku = ({
  price,
  variants,
}: Pick<ShownProduct, 'price' | 'variants'>): CartProduct['selectedSku'] =>
  variants
    .find(({ id }) => id === price?.itemId)
    ?.options.map(({ displayName, values }) => ({ displayName, value: values[0]?.label ?? '' }))
    .reverse();
