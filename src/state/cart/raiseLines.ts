import type { CompiledHooks, HookInput } from '@/framework/documents';
import { askHookInTime } from '@/framework/requests/askHook';

import type { NormalizedProduct } from '../catalog/types';
import { activeSalesChannel } from '../store/activeSalesChannel';
import { draftOf } from './CartItemDraft';
import { normalizeProducts } from './requests/normalizeProducts';
import { useCartStore } from './useCartStore';

/** A product that the cart is to have more of. */
export interface Wish {
  product: NormalizedProduct;
  /** All units that there will be of it. */
  quantity: number;
  /** The line that grows; none for what the cart lacks. */
  uniqueId?: string;
}

/**
 * Has the platform's cart change past the cart store, which reads it afterwards. False when some of it was refused, or
 * not answered.
 */
export async function raiseLines(hooks: CompiledHooks, wishes: Wish[]): Promise<boolean> {
  const { orderFormId, doubtCart, syncingOrderForm } = useCartStore.getState();
  const lines = normalizeProducts(
    wishes.map(({ product, quantity, uniqueId }) => ({ ...draftOf(product), quantity, uniqueId })),
  );
  const orderItems = lines.filter(({ uniqueId }) => uniqueId);
  const items = lines.flatMap(({ uniqueId, ...line }) => (uniqueId ? [] : line));
  const hasDone = async (hook: string, input: HookInput) =>
    (await askHookInTime(hooks, hook, { orderFormId, ...input })).came === 'answer';

  // A change of the store's own that is made meanwhile must not rely on what it knows.
  doubtCart();
  let isDone = true;
  if (orderItems.length > 0) isDone = await hasDone('useUpdateItemToCart', { orderItems });
  if (isDone && items.length > 0) {
    const salesChannel = String(activeSalesChannel());
    isDone = await hasDone('useAddToCart', { env: { sc: 1 }, items, salesChannel });
  }
  doubtCart();
  await syncingOrderForm();
  return isDone;
}
