import type { CompiledHooks } from '@/framework/documents';
import { tell } from '@/framework/toasts/topToasts';

import { addLacking, type WantedSku } from '../cart/addLacking';
import { describePurchase } from './describePurchase';

/** Puts one of each product of a list into the cart that has none of it, and tells the customer what stayed out. */
export async function buyList(hooks: CompiledHooks, skus: WantedSku[]): Promise<void> {
  const purchase = await addLacking(hooks, skus);
  if (!purchase) return;
  const notice = describePurchase(purchase);
  tell(notice.text2, notice);
}
