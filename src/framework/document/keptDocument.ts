import { onAppStateChange } from '@/device/appState';
import { deviceInfo } from '@/device/deviceInfo';
import { storage } from '@/device/storage';

import type { FrameworkPayload } from '../documents';
import { statusOf } from '../storage/status';
import { storageHelper } from '../storage/storageHelper';
import { withoutBadParts } from './withoutBadParts';

const key = 'framework-document';

/** The one that was taken from the storage, until it or a newer one is kept. */
let taken: FrameworkPayload | undefined;

/**
 * The document whose screens this version of the app ran on last. It is gone from the storage until one is kept again or
 * the customer leaves the app, so that one that ends the app does so once.
 */
export async function takeKeptDocument(): Promise<FrameworkPayload | undefined> {
  const kept = await storageHelper.getData(key);
  if (kept?.version !== deviceInfo.appVersion) return undefined;
  const { success } = await storageHelper.removeValue(key);
  if (!success) return undefined;
  taken = withoutBadParts({ content: kept.content });
  const stop = onAppStateChange((state) => {
    if (state !== 'background') return;
    stop();
    if (taken) keepDocument(taken);
  });
  return taken;
}

/** Keeps the screens of a document, or that the app runs on its own. The content configuration is kept by its machine. */
export const keepDocument = (document: FrameworkPayload = {}) =>
  statusOf(async () => {
    taken = undefined;
    const text = JSON.stringify({ version: deviceInfo.appVersion, content: document.content });
    const kept = await storage.getItem(key).catch(() => null);
    if (kept !== text) await storage.setItem(key, text);
  });
