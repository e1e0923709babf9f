import { patience } from '@/framework/requests/ask';
import { atMost } from '@/framework/requests/atMost';

import type { NormalizedProduct } from '../catalog/types';
import { draftOf } from './CartItemDraft';
import { lineOf } from './productLine';
import { useCartStore } from './useCartStore';

/** A product that the cart is to have more of. */
export interface Wish {
  product: NormalizedProduct;
  /** How many units join what is there. */
  more: number;
}

/**
 * Adds units to what the cart has, and waits for the platform. False when some were refused, or the cart couldn't be
 * read first; nothing when the outcome isn't known yet. The caller tells the customer what there is less of.
 */
export async function raiseLines(wishes: Wish[]): Promise<boolean | undefined> {
  const { watchForDeparture, syncingOrderForm, addItem, settle } = useCartStore.getState();
  const hasLeft = watchForDeparture();
  const read = () => atMost(patience, syncingOrderForm().then(isRead), false);
  // The cart may have been changed elsewhere, and here while the products were looked up.
  if (!(await read()) || hasLeft()) return false;
  const inCart = (sku: string) => lineOf(sku, useCartStore.getState().items);
  const goods = wishes.map(({ product, more }) => {
    const draft = draftOf(product);
    return { ...draft, quantity: (inCart(draft.id)?.quantity ?? 0) + more };
  });
  await addItem(goods, { skipToast: true });
  const agreedTo = goods.flatMap(({ id }) => inCart(id)?.uniqueId ?? []);
  if (await atMost(2 * patience, settle({ agreedTo }), false)) return true;
  // Until the cart is read again, it also shows units that the platform has refused.
  return (await read()) ? false : undefined;
}

const isRead = () => !useCartStore.getState().hasReadFailed;
