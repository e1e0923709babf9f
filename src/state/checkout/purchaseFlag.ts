import { storage } from '@/device/storage';

const key = 'isPurchase';

/** Nothing that a customer does may fail because of a report. */
const write = (isReported: 'true' | 'false') =>
  storage.setItem(key, isReported).catch((error) => console.warn('No room for a note', error));

/** For who leads a customer to the checkout: what they buy there is still to be reported. */
export const awaitPurchase = () => write('false');

/** Whether a purchase is still to be reported. */
export const isPurchaseAwaited = async (): Promise<boolean> =>
  (await storage.getItem(key).catch(() => null)) === 'false';

export const notePurchaseReported = () => write('true');
