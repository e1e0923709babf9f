import type { ShownProduct } from '../catalog/types';
import type { CartItem } from './types';

/** The SKU by which the cart knows a product. That of a related product isn't its `id`. */
export const skuOf = ({ id, price }: Pick<ShownProduct, 'id' | 'price'>): string =>
  price?.itemId || id;

/** The line that the customer has bought: a gift or a warranty can have the same SKU. */
export const lineOf = (sku: string, items: CartItem[]): CartItem | undefined =>
  items.find(({ id, isGift, isWarranty }) => id === sku && !isGift && !isWarranty);

/** Whether the store can't deliver a line any more. */
export const isUnavailable = ({ availability }: CartItem): boolean =>
  !!availability && availability !== 'available';

/** The one SKU that is sold without a page of its own. */
export const skuWithoutPage = '2322141';
