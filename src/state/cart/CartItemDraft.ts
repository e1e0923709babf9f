import type { ShownProduct } from '../catalog/types';
import { unitPriceText } from '../catalog/unitPrice';
import { skuOf } from './productLine';
import type { CartProduct } from './types';

/** What can be put into the cart: products of lists, of their pages and of the chat. */
export type AddedProduct = ShownProduct &
  Pick<CartProduct, 'availableQuantity' | 'payXGetYFlag'> & { skuSpecifications?: unknown[] };

/** What the customer has chosen on the product's page. */
export interface SkuChoice {
  selectedSku?: CartProduct['selectedSku'];
  selectedSkuImage?: string;
  /** Whether the product's own SKU is meant, as on cards. */
  defaultMode?: boolean;
}

/** One unit of a product on its way into the cart. */
export type CartItemDraft = CartProduct;

export const draftOf = (product: AddedProduct, choice: SkuChoice = {}): CartItemDraft => ({
  id: skuOf(product),
  name: product.name,
  price: product.price && { ...product.price },
  brand: product.brand,
  images: product.images,
  availableQuantity: product.availableQuantity,
  payXGetYFlag: product.payXGetYFlag,
  path: product.slug,
  categories: product.categories,
  pum: unitPriceText(product),
  maximum_units_to_sell: product.maximum_units_to_sell,
  quantity: 1,
  selectedSku:
    (choice.defaultMode && product.skuSpecifications?.length ? defaultSku(product) : undefined) ??
    choice.selectedSku,
  selectedSkuImage: choice.selectedSkuImage,
  isFractional: false,
});

/** The options of the SKU whose price is shown, such as its size. Nothing when none of its variants has that SKU. */
export const defaultSku = ({
  price,
  variants,
}: Pick<ShownProduct, 'price' | 'variants'>): CartProduct['selectedSku'] =>
  variants
    .find(({ id }) => id === price?.itemId)
    ?.options.map(({ displayName, values }) => ({ displayName, value: values[0]?.label ?? '' }))
    .reverse();
