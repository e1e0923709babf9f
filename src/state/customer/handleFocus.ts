import type { CompiledHooks } from '@/framework/documents';

import { mendSession } from '../session/mendSession';
import { isExpressKnown } from '../store/admitToExpress';
import { leaveClosedStore } from '../store/changeStore';
import { loadAppSettings } from '../store/loadAppSettings';

/** Has the customer in a store that is open, and the platform know which one that is. */
export async function handleFocus(hooks: CompiledHooks): Promise<void> {
  // Nobody waits for it: without it there is no express store to be in.
  if (!isExpressKnown()) loadAppSettings(hooks);
  await mendSession();
  await leaveClosedStore(hooks);
}
