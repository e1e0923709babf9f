import type { CompiledHooks } from '@/framework/documents';
import type { StateMachineAccess } from '@/framework/machines/stateMachineAccess';
import { askHook } from '@/framework/requests/askHook';

/** Fetches how the express store sells, and hands it to the stores' machine, which else keeps what it knows. */
export async function loadAppSettings(
  hooks: CompiledHooks,
  StateMachine: StateMachineAccess,
): Promise<void> {
  const reply = await askHook(hooks, 'useAppSettings');
  if (reply.came !== 'answer') return;
  const { appSettings } = reply.answer;
  StateMachine.send('settingsStore', 'ADD_SETTINGS', { appSettings });
}
