import type { CompiledHooks } from '@/framework/documents';
import { stateMachines } from '@/framework/machines/stateMachines';
import { askHook } from '@/framework/requests/askHook';
import { askOnce } from '@/framework/requests/askOnce';

const askForSettings = askOnce((name, hooks: CompiledHooks) => askHook(hooks, name));

/**
 * Fetches how the express store sells, and hands it to the stores' machine, which else keeps what it knows. All
 * screens of a start want it, and the first that gets an answer gets it for all.
 */
export async function loadAppSettings(hooks: CompiledHooks): Promise<void> {
  const reply = await askForSettings('useAppSettings', hooks);
  if (reply.came !== 'answer') return;
  const { appSettings } = reply.answer;
  stateMachines.send('settingsStore', 'ADD_SETTINGS', { appSettings });
}
