import type { CompiledHooks } from '@/framework/documents';
import { stateMachines } from '@/framework/machines/stateMachines';

import { leaveClosedStore } from '../store/changeStore';
import { loadAppSettings } from '../store/loadAppSettings';
import { mendSession } from '../store/mendSession';

/** Has the customer in a store that is open, and the platform know which one that is. */
export async function handleFocus(hooks: CompiledHooks): Promise<void> {
  const { settings } = stateMachines.getData('settingsStore')?.context ?? {};
  // Nobody waits for it: without it there is no express store to be in.
  if (!settings?.[1]) loadAppSettings(hooks, stateMachines);
  await mendSession();
  await leaveClosedStore(hooks);
}
