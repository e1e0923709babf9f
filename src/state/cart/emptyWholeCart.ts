import type { CompiledHooks } from '@/framework/documents';

import { writeNote } from './orderNote';
import { useCartStore } from './useCartStore';

/** Takes out all that is in the cart, on the phone at once and then on the platform, and the customer's note. */
export function emptyWholeCart(hooks: CompiledHooks): void {
  useCartStore.getState().clearCart();
  writeNote('', hooks);
}
