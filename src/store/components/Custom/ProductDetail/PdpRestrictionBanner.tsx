import type { RestrictedMessages } from '../ProductList/types';

interface PdpRestrictionBannerProps {
  categories?: string[];
  restrictedMessages?: RestrictedMessages;
  restrictedMessagesCart?: { message?: string };
  restrictedProductsInCart?: boolean;
}

/** What the law says about goods that not everybody may buy. */
export function PdpRestrictionBanner(_: PdpRestrictionBannerProps) {
  return null;
}
