import type { Clock } from '@/device/clock';
import { watchValue } from '@/device/watchValue';

import type { CartStoreAccess } from './CartStoreState';
import { notInCheckout } from './emptyCart';

/** What emptying needs of the cart's synchronization. */
interface InStep {
  exclusively(work: () => Promise<void>): Promise<void>;
  /** Has the platform remove all lines of a cart, and shows what it has then. */
  removeAll(orderFormId: string): Promise<void>;
  tellOfFailure(): void;
}

/** Has the platform's cart emptied once the customer has emptied theirs, also of what the device doesn't know. */
export function createEmptying(
  clock: Clock,
  { get, set }: Pick<CartStoreAccess, 'get' | 'set'>,
  { exclusively, removeAll, tellOfFailure }: InStep,
) {
  /** How often the customer has emptied the cart. */
  let emptyings = 0;
  let quietCheck: unknown;

  function emptyPlatform() {
    emptyings++;
    set({ isEmptying: true });
    emptyOnceQuiet();
  }

  /** Waits until all changes are sent, or they would fill the emptied cart again. */
  function emptyOnceQuiet() {
    clock.clearTimeout(quietCheck);
    quietCheck = clock.setTimeout(() => {
      const { orderFormId, isEmptying, isSyncing, queuedItems } = get();
      if (!orderFormId || !isEmptying) return;
      if (isSyncing || queuedItems.length > 0) emptyOnceQuiet();
      else exclusively(() => empty(orderFormId)).then(() => get().syncQueue());
    }, 500);
  }

  async function empty(orderFormId: string) {
    if (get().orderFormId !== orderFormId) return;
    set({ isEmptying: false });
    // Products that were added meanwhile stay, and the cart no longer counts as being in the checkout.
    if (get().items.length > 0) return set(notInCheckout);
    try {
      await removeAll(orderFormId);
    } catch (error) {
      console.warn('[queue] removeAllItemsToCart failed', error);
      if (get().orderFormId === orderFormId) tellOfFailure();
    }
  }

  return { emptyPlatform, emptyOnceQuiet, watchForEmptying: () => watchValue(() => emptyings) };
}
