import type { CompiledHooks } from '@/framework/documents';

import { mendSession } from '../session/mendSession';
import { forgetCodeScreen } from '../signIn/codeScreen';
import { forgetLeftSignIn } from '../signIn/forgetHalfSignIn';
import { isExpressKnown } from '../store/admitToExpress';
import { loadAppSettings } from '../store/loadAppSettings';
import { leaveClosedStore } from '../storeSwitch/changeStore';

/** Brings a customer whose store has closed to the other one, and tells the platform where they are. */
export async function handleFocus(hooks: CompiledHooks): Promise<void> {
  // Not waited for: until these settings are known the customer can't be in the express store.
  if (!isExpressKnown()) loadAppSettings(hooks);
  forgetCodeScreen();
  await forgetLeftSignIn();
  await mendSession();
  await leaveClosedStore(hooks);
}
