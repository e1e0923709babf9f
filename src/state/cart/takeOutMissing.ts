import type { CartItem } from './types';
import { useCartStore } from './useCartStore';

/**
 * Takes out of the cart what can't be had of these lines. Only the platform knows how many units there are: when a
 * line's quantity is sent once more, it keeps as many as can be had.
 */
export async function takeOutMissing(lines: CartItem[]): Promise<void> {
  const cart = useCartStore.getState();
  cart.setUnavailableChangedItems([]);
  const changes = lines.map(({ uniqueId, availability }) =>
    availability === 'withoutStock'
      ? cart.updateQuantity(uniqueId, cart.getQuantityById(uniqueId))
      : cart.removeItem(uniqueId),
  );
  const areTaken = await Promise.all(changes);
  await cart.settle({ agreedTo: lines.map(({ uniqueId }) => uniqueId) });
  // Changes are refused while a cart has more units than its store allows. A read then shows again what is missing.
  if (areTaken.includes(false)) await cart.syncingOrderForm();
}
