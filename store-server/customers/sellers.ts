import type { Product } from '../catalog/types';
import type { Store } from '../openStore';
import { getsAppliancesAlone } from './getsAppliancesAlone';
import { isAppliance } from './isSentTo';

/** Each shop is a second seller too, which sends appliances, and nothing else, to all places. */
const asSender = (shop: string) => `${shop}sfs`;

/** The sellers that serve a postal code now. */
export const sellersFor = ({ shops }: Store, postalCode: string): string[] => [
  ...(getsAppliancesAlone(postalCode) ? [] : shops.slice(0, 1)),
  ...shops.map(asSender),
];

/** What these sellers have. Those of shops that have closed have nothing. */
export function goodsOf(sellers: string[], { shops }: Store, products: Product[]): Product[] {
  if (sellers.includes(shops[0]!)) return products;
  return shops.some((shop) => sellers.includes(asSender(shop))) ? products.filter(isAppliance) : [];
}
