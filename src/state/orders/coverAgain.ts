import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';
import { patience } from '@/framework/requests/ask';
import { atMost } from '@/framework/requests/atMost';

import { leftOut, type Purchase } from '../cart/describeLeftOut';
import { warrantiesOf } from '../cart/lines/warrantiesOf';
import { lineOf } from '../cart/productLine';
import type { CartProduct } from '../cart/types';
import { useCartStore } from '../cart/useCartStore';
import type { NormalizedProduct } from '../catalog/types';
import { isExpressActive } from '../store/activeSalesChannel';
import { canHaveWarranty, findWarrantyOffer } from '../warranty/findWarrantyOffer';
import type { OrderedWarranty, SortedOrder } from './sortOrder';

type Wish = Omit<OrderedWarranty, 'product'> & { product: NormalizedProduct };

/**
 * Adds the extended warranties of an order for those of its SKUs that have gone into the cart. Says how many units were
 * added, and which products have stayed without: their warranty may no longer be offered. Gives nothing when the
 * customer has left the store or the account meanwhile.
 */
export async function coverAgain(
  { warranties, findings }: Pick<SortedOrder, 'warranties' | 'findings'>,
  skus: string[],
): Promise<{ added: number; uncovered: Purchase['left']['uncovered'] } | undefined> {
  const cart = useCartStore.getState();
  const hasLeft = cart.watchForDeparture();
  const wishes = warranties.flatMap((warranty): Wish[] => {
    const product = findings[warranty.product];
    const isThere = typeof product === 'object' && skus.includes(warranty.product);
    return isThere ? [{ ...warranty, product }] : [];
  });
  const before = wishes.map(coveredUnits);
  const offers = await Promise.all(wishes.map(findOffer));
  const drafts = offers.flatMap((offer, place): CartProduct[] =>
    offer ? [{ ...offer, quantity: before[place]! + wishes[place]!.quantity }] : [],
  );
  if (drafts.length > 0 && !hasLeft()) {
    await cart.addItem(drafts, { skipToast: true });
    const isSettled = await atMost(2 * patience, cart.settle(), false);
    // Until the cart is read again it also shows warranties that the platform hasn't taken.
    if (!isSettled) await atMost(patience, cart.syncingOrderForm(), undefined);
  }
  if (hasLeft()) return undefined;
  const gains = wishes.map((wish, place) => coveredUnits(wish) - before[place]!);
  return {
    added: gains.reduce((sum, gained) => sum + gained, 0),
    uncovered: wishes.flatMap(({ product }, place) => (gains[place] ? [] : leftOut(product))),
  };
}

function coveredUnits({ product, id }: Wish): number {
  const { items } = useCartStore.getState();
  const line = lineOf(product.id, items);
  const warranty = line && warrantiesOf(line, items).find((covering) => covering.id === id);
  return warranty?.quantity ?? 0;
}

async function findOffer({ product, id }: Wish): Promise<CartProduct | undefined> {
  const { id: sku, categories, price } = product;
  const { context } = useCmsConfigStore.getState();
  const isSold = context?.configExtendedWarranty?.isActive && !isExpressActive();
  if (!isSold || !canHaveWarranty(categories)) return undefined;
  const offer = await findWarrantyOffer({ plu: sku, price: price?.value, parentItemId: sku });
  return offer?.warrantyPlu === id ? offer.productWarranty : undefined;
}
