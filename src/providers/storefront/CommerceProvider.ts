import { getCommerceProvider } from './getCommerceProvider';
import { shopifyProvider } from './shopifyProvider';

export { useCommerce } from './CoreCommerceProvider';
export { shopifyProvider };

/** The storefront that the whole app lies in. */
export const CommerceProvider = getCommerceProvider(shopifyProvider);
