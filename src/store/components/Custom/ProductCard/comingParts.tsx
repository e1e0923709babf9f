import type { CartItem } from '@/state/cart/types';

import type { NormalizedProduct } from '../ProductSearch/types';
import type { WarrantyCartItem } from '../Warranty/types';
import type { CardSettings } from './types';
import type { Sheet } from '@/framework/documents';

/**
 * The buttons of the cart, the express store and the customer's lists. Cards hand them what they need; they
 * draw nothing until their features are built. What stands at the foot of a card then raises
 * `shelfCardHeight`.
 */

interface AddToCartProps extends Pick<
  CardSettings,
  | 'style'
  | 'analyticsTagAdd'
  | 'collection'
  | 'resolvedBidId'
  | 'parsedPathState'
  | 'isMostPopular'
  | 'isActiveShowAnalytics'
  | 'isLastCraving'
> {
  product: NormalizedProduct;
  /** The SKU of the warranty that is added together with the product, and its line. */
  warrantyPlu?: string;
  productWarranty?: WarrantyCartItem;
}
export const AddToCartOrSelector = (_: AddToCartProps) => null;

interface ExpressButtonProps {
  Style: Sheet;
  variant?: string;
  product: NormalizedProduct;
}
export const ButtonPLPVrumo = (_: ExpressButtonProps) => null;

/** Tells whether the express store is open now. */
export const useValidateVrumoByTime = () => () => false;

interface SaveToListProps {
  style: Sheet;
  /** The SKU. */
  itemId?: string;
}
/** For signed-in customers: the button that saves a product, below its card, and the sheet with their lists. */
export const SaveToList = (_: SaveToListProps) => null;

interface CartLineProps {
  style?: string;
  product: CartItem;
}

interface LineChangeProps extends CartLineProps, Pick<CardSettings, 'loading' | 'setLoading'> {}
export const RemoveButton = (_: LineChangeProps) => null;

interface QuantitySelectorProps extends LineChangeProps, Pick<CardSettings, 'showToastSuccess'> {
  variant: 'cart';
}
export const QuantitySelector = (_: QuantitySelectorProps) => null;

/** Offers the services that a product can be installed with. */
export const ToastInstallationMessage = (_: CartLineProps) => null;
