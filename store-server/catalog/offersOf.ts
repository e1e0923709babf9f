import { sellerId } from './sellerId';
import type { Offer, SellerOffer, Sku } from './types';

/** Who sells a SKU, the chain first. */
export const offersOf = ({ offer, partner }: Sku): SellerOffer[] => [
  { sellerId, sellerName: 'Norvanta', offer },
  ...(partner ? [partner] : []),
];

/** The offer that a customer gets: the first with stock. */
export const bestOffer = (sku: Sku): Offer =>
  offersOf(sku).find(({ offer }) => offer.stock > 0)?.offer ?? sku.offer;
