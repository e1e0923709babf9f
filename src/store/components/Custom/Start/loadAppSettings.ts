import type { StateMachineAccess } from '@/framework/machines/stateMachineAccess';
import type { CompiledHooks } from '@/framework/documents';

/** Fetches how the express store sells, and hands it to the stores' machine. */
export async function loadAppSettings(
  hooks: CompiledHooks,
  StateMachine: StateMachineAccess,
): Promise<void> {
  const answer = await hooks.useAppSettings?.({ hooks });
  StateMachine.send('settingsStore', 'ADD_SETTINGS', {
    appSettings: answer?.useAppSettings?.appSettings,
  });
}
