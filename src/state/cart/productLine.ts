import type { ShownProduct } from '../catalog/types';
import type { CartItem } from './types';

/** What the cart knows a product by. Related products have an id that isn't a SKU. */
export const skuOf = ({ id, price }: Pick<ShownProduct, 'id' | 'price'>): string =>
  price?.itemId || id;

/** The line that the customer has bought: a gift or a warranty can have the same SKU. */
export const lineOf = (sku: string, items: CartItem[]): CartItem | undefined =>
  items.find(({ id, isGift, isWarranty }) => id === sku && !isGift && !isWarranty);

/** The store can't deliver it any more. */
export const isUnavailable = ({ availability }: CartItem): boolean =>
  !!availability && availability !== 'available';

/** This one is sold without a page of its own. */
export const skuWithoutPage = '2322141';
