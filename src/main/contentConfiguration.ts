import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';
import type { JsonRecord } from '@/framework/documents';
import { readSnapshot, saveSnapshot } from '@/framework/machines/snapshots';
import { storageHelper } from '@/framework/storage/storageHelper';
import { shippedContent } from '@/state/machines/cmsManager/content/shippedContent';

/** Holds true while the device's content configuration is one that came with the app. */
const shippedKey = 'cms-config-shipped';

/**
 * Begins with the content configuration that the platform's last document brought. Without one, the
 * app's own serves, and not what an earlier version of the app had shipped.
 */
export async function restoreContent(): Promise<void> {
  const isShipped = (await storageHelper.getData(shippedKey)) === true;
  if (!isShipped) {
    const known = (await readSnapshot('cmsManager'))?.context;
    // The first versions shipped an empty one.
    if (known && Object.keys(known).length > 0) return showContent(known);
    await storageHelper.storeData(shippedKey, true);
  }
  // The machine starts from what is stored.
  saveSnapshot('cmsManager', { value: 'default', context: shippedContent });
  showContent({ ...shippedContent });
}

/** Goes on with the configuration of a document that has come. */
export function adoptContent(context: JsonRecord): void {
  storageHelper.removeValue(shippedKey);
  showContent(context);
}

function showContent(context: JsonRecord) {
  useCmsConfigStore.getState().setContext(context);
  console.log('Machine Configuration (JSON):', context);
}
