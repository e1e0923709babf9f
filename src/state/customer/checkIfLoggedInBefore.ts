import { storage } from '@/device/storage';
import type { CompiledHooks } from '@/framework/documents';

const key = 'hasLoggedInBefore4';

/** Signs a customer out, once: an earlier version of the app, which kept sessions differently, may have signed them in. */
export async function checkIfLoggedInBefore(hooks: CompiledHooks): Promise<void> {
  try {
    if (await storage.getItem(key)) return;
    await storage.setItems({ [key]: 'true', clearCookies: 'false' });
    await hooks.useLogout?.({ hooks });
  } catch (error) {
    console.error('Error al leer AsyncStorage', error);
  }
}
