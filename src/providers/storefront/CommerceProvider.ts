import { getCommerceProvider } from './getCommerceProvider';
import { shopifyProvider } from './shopifyProvider';

export { useCommerce } from './CoreCommerceProvider';
export { shopifyProvider };

/**
 * The storefront that the whole app lies in. No screen sells from it: the `useCart` that blocks import belongs to the
 * app's own cart.
 */
export const CommerceProvider = getCommerceProvider(shopifyProvider);
