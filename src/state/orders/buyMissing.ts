import type { CompiledHooks } from '@/framework/documents';

import { addLacking } from '../cart/addLacking';
import { describeLeftOut } from '../cart/describeLeftOut';
import type { BoughtOrder } from './buyOrder';
import { compareWithCart } from './compareWithCart';
import type { OrderItem } from './types';

/** Puts what the cart lacks of an order into it, while what is there stays as it is. Else it is like `buyOrder`. */
export async function buyMissing(
  hooks: CompiledHooks,
  items: OrderItem[],
): Promise<Omit<BoughtOrder, 'taken'> | undefined> {
  const compared = await compareWithCart(hooks, items);
  if (!compared) return undefined;
  const { updatedProducts, missingProducts } = compared;
  const purchase = await addLacking(
    hooks,
    missingProducts.map(({ id, quantity }) => ({ skuId: id, quantity })),
  );
  if (!purchase) return undefined;
  const had = purchase.had + updatedProducts.length;
  return {
    isInCart: purchase.added + had > 0,
    notice: describeLeftOut({ ...purchase, had }, 'No pudimos agregar tu pedido'),
  };
}
