import { storageHelper } from '@/framework/storage/storageHelper';

const key = 'isPurchase';

/** For who opens the checkout: what is bought there is still to be reported. */
export const awaitPurchase = () => storageHelper.storeData(key, 'false');

/** Whether a purchase is still to be reported. */
export const isPurchaseAwaited = async (): Promise<boolean> =>
  (await storageHelper.getData(key)) === 'false';

export const notePurchaseReported = () => storageHelper.storeData(key, 'true');
