import { storage } from '@/device/storage';
import type { CompiledHooks } from '@/framework/documents';
import { linkTo } from '@/framework/navigation/linkTo';

import { changeStore } from '../storeSwitch/changeStore';

const key = 'validateVrumo';

/** Moves a customer who hasn't signed in to the main store, once in the life of the installation. */
export async function checkVrumo(hooks: CompiledHooks): Promise<void> {
  try {
    if (await storage.getItem(key)) return;
    await storage.setItem(key, 'true');
    if (await changeStore(false, hooks, { unasked: true })) linkTo('/home');
  } catch (error) {
    console.error('Error en el focus effect:', error);
  }
}
