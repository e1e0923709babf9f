import type { CartItem } from './types';
import { useCartStore } from './useCartStore';

/**
 * Takes out of the cart what can't be had of these lines. How many units there are only the platform knows: a line that
 * asks for its quantity once more keeps as many.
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
  // A cart with more units than its store allows isn't changed: what it lacks must be told again.
  if (areTaken.includes(false)) await cart.syncingOrderForm();
}
