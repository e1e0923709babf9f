import type { PersistStorage, StorageValue } from 'zustand/middleware';

import type { PlainStorage } from '@/device/storage';
import { takeTurns } from '@/device/takeTurns';
import type { JsonRecord } from '@/framework/documents';
import { isRecord } from '@/framework/utilities/isRecord';

import { dated } from './cartAge';
import type { CartStoreState, KeptCart } from './CartStoreState';
import type { CartItem, PerhapsPaidCart } from './types';

export type SavedCart = Pick<CartStoreState, 'items' | 'queuedItems'> &
  Partial<Pick<CartStoreState, (typeof savedFields)[number]>>;

const savedFields = [
  'items',
  'queuedItems',
  'orderFormId',
  'salesChannel',
  'isCustomers',
  'isEmptying',
  'checkoutCart',
  'checkoutSince',
  'shownCart',
  'openedAt',
  'bankCart',
  'perhapsPaid',
  'keptCarts',
  'note',
  'isNoteWaiting',
] as const;

/** What of the cart outlives a run of the app. */
export const savedPart = (cart: CartStoreState): SavedCart =>
  Object.fromEntries(savedFields.map((field) => [field, cart[field]])) as Pick<
    CartStoreState,
    (typeof savedFields)[number]
  >;

const queueKey = 'cart-queue-storage';

/** A line without a `uniqueId` can't be changed, and is dropped: the platform still has it. */
const isLine = (stored: unknown): stored is CartItem =>
  isRecord(stored) && typeof stored.uniqueId === 'string';

/** Without its lines a cart can't be found in the customer's orders, nor taken back. */
const isPerhapsPaid = (stored: unknown): stored is PerhapsPaidCart =>
  isRecord(stored) &&
  typeof stored.since === 'number' &&
  Array.isArray(stored.items) &&
  stored.items.every(isLine);

/** One of which a part can't be read can't be joined with another. */
function isKept(stored: unknown): stored is KeptCart {
  if (!isRecord(stored) || !isRecord(stored.known)) return false;
  const { items, queuedItems, unavailableChangedItems, perhapsPaid } = stored.known;
  const lines = [items, queuedItems, unavailableChangedItems];
  return (
    typeof stored.email === 'string' &&
    [...lines, perhapsPaid].every(Array.isArray) &&
    lines.flat().every(isLine) &&
    [perhapsPaid].flat().every(isPerhapsPaid)
  );
}

const listOf = (stored: unknown): unknown[] => (Array.isArray(stored) ? stored : []);

/** The carts beside the present one, without those that can't be read. */
const readOtherCarts = ({ perhapsPaid, keptCarts }: JsonRecord) => ({
  perhapsPaid: listOf(perhapsPaid).filter(isPerhapsPaid),
  keptCarts: listOf(keptCarts)
    .filter(isKept)
    .map((kept) => ({ ...kept, known: dated(kept.known) })),
});

/** Changes that can't be read are lost. The cart stays, as the platform has it. */
function readPending(queue: string | null): Pick<SavedCart, 'queuedItems'> {
  try {
    const pending = queue && JSON.parse(queue).state;
    if (Array.isArray(pending?.queuedItems)) return pending;
  } catch {}
  if (queue) console.warn('The pending changes of the cart could not be read');
  return { queuedItems: [] };
}

/**
 * Whether the cart that an earlier version of the app has stored is that of a customer who has signed out: only the
 * address machine forgot it there. The next customer would buy with their address.
 */
async function isSomebodyElses(storage: PlainStorage): Promise<boolean> {
  const snapshot = await storage.getItem('geoManager-xstate');
  return !!snapshot && !JSON.parse(snapshot)[0].context.idCart;
}

/**
 * The cart's place in the device's storage. Other code reads the lines under the store's own key, so the
 * pending changes lie under a second one; a single write holds both. Changes that come before it begins
 * share it, and those that touch neither cause none.
 */
export function cartStorage(storage: PlainStorage): PersistStorage<SavedCart> {
  const inTurn = takeTurns();
  let latest: StorageValue<SavedCart> | undefined;
  let nextWrite: Promise<void> | undefined;

  async function write(name: string): Promise<void> {
    nextWrite = undefined;
    const { state, version } = latest!;
    const { items, orderFormId, perhapsPaid, keptCarts, ...pending } = state;
    const cart = { items, orderFormId, perhapsPaid, keptCarts };
    await storage.setItems({
      [name]: JSON.stringify({ state: cart, version }),
      [queueKey]: JSON.stringify({ state: pending, version }),
    });
  }

  return {
    async getItem(name) {
      try {
        const [cart, queue] = await Promise.all([storage.getItem(name), storage.getItem(queueKey)]);
        if (!cart || (!queue && (await isSomebodyElses(storage)))) return null;
        const { state, version } = JSON.parse(cart);
        if (!Array.isArray(state.items)) throw new TypeError('No cart');
        const pending = readPending(queue);
        const items = state.items.filter(isLine);
        const queuedItems = pending.queuedItems.filter(isLine);
        const usable = { ...state, ...pending, items, queuedItems, ...readOtherCarts(state) };
        latest = { state: dated(usable), version };
        return latest;
      } catch (error) {
        // The platform has the cart too; one that can't be read mustn't keep the app from using that.
        console.warn('The stored cart could not be read', error);
        return null;
      }
    },

    setItem(name, value) {
      const before = latest?.state;
      const { items, orderFormId } = value.state;
      // The store can change before the stored cart has been read: an empty cart mustn't replace that.
      if (!before && !orderFormId && items.length === 0) return;
      const fields = Object.keys(value.state) as (keyof SavedCart)[];
      if (before && fields.every((field) => before[field] === value.state[field])) return;
      latest = value;
      nextWrite ??= inTurn(() => write(name)).catch((error) =>
        console.warn('The cart could not be stored', error),
      );
    },

    removeItem: (name) => storage.removeItem(name),
  };
}
