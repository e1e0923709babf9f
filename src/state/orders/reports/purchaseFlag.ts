import { storage } from '@/device/storage';

const key = 'isPurchase';
/** Holds the purchase that was reported last, by the group of its orders. */
const lastKey = 'reportedPurchase';

/** A full storage is only logged: a report must not make a purchase fail. */
const write = (notes: Record<string, string>) =>
  storage.setItems(notes).catch((error) => console.warn('No room for a note', error));

/** Notes that the customer is led to the checkout: what they buy there is still to be reported. */
export const awaitPurchase = () => write({ [key]: 'false' });

/**
 * Whether a purchase is still to be reported. The last one reported isn't, even if another checkout was opened since.
 */
export async function isPurchaseAwaited(orderGroup: string): Promise<boolean> {
  const read = (name: string) => storage.getItem(name).catch(() => null);
  return (await read(key)) === 'false' && (await read(lastKey)) !== orderGroup;
}

export const notePurchaseReported = (orderGroup: string) =>
  write({ [key]: 'true', [lastKey]: orderGroup });
