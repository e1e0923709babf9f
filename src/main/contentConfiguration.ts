import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';
import type { JsonRecord, MachineDefinition } from '@/framework/documents';
import { isUsableDefinition } from '@/framework/machines/isUsableDefinition';
import { readSnapshot, replaceSnapshotContext, saveSnapshot } from '@/framework/machines/snapshots';
import { storageHelper } from '@/framework/storage/storageHelper';
import { isRecord } from '@/framework/utilities/isRecord';
import { valueAt } from '@/framework/utilities/valueAt';
import { shippedContent } from '@/state/machines/cmsManager/content/shippedContent';
import { cmsManager } from '@/state/machines/cmsManager/definition';
import { withSoundSections } from '@/state/machines/cmsManager/withSoundSections';

/** Holds true while the device's content configuration is one that came with the app. */
const shippedKey = 'cms-config-shipped';

/** A phone writes out the many words of a configuration when it has shown the home, not before. */
const logPause = 5000;

/**
 * Begins with the content configuration that the platform's last document brought. Without one, the
 * app's own serves, and not what an earlier version of the app had shipped.
 */
export async function restoreContent(): Promise<void> {
  const content = (await rememberedContent()) ?? { ...shippedContent };
  // The machine starts from what is stored.
  saveSnapshot('cmsManager', { value: 'default', context: content });
  showContent(content);
}

async function rememberedContent(): Promise<JsonRecord | undefined> {
  if ((await storageHelper.getData(shippedKey)) === true) return undefined;
  const known = (await readSnapshot('cmsManager'))?.context;
  // The first versions shipped an empty one.
  if (known && Object.keys(known).length > 0) return withSoundSections(known);
  await storageHelper.storeData(shippedKey, true);
  return undefined;
}

/**
 * Goes on with the configuration of the machine that a document brings. Gives that machine; it has the
 * shipped states where its own can't run, and there is none without a configuration.
 */
export async function adoptContent(candidate: unknown): Promise<MachineDefinition | undefined> {
  const brought = valueAt(candidate, 'config.context');
  if (!isRecord(brought)) return undefined;
  const context = withSoundSections(brought);
  const { config } = isUsableDefinition(candidate) ? candidate : cmsManager;
  storageHelper.removeValue(shippedKey);
  await replaceSnapshotContext('cmsManager', context);
  showContent(context);
  return { config: { ...config, context } };
}

function showContent(context: JsonRecord) {
  useCmsConfigStore.getState().setContext(context);
  setTimeout(() => console.log('Machine Configuration (JSON):', context), logPause);
}
