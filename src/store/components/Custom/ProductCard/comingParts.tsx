import type { Sheet } from '@/framework/documents';
import type { CartItem } from '@/state/cart/types';

/**
 * Buttons of the customer's lists and the cart. Cards hand them what they need; they draw nothing until their
 * features are built. What stands at the foot of a card then raises `shelfCardHeight`.
 */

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
/** Offers the services that a product can be installed with. */
export const ToastInstallationMessage = (_: CartLineProps) => null;
