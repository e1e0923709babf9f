import type { CompiledHooks } from '@/framework/documents';

import { signedInUser } from '../session/signedInUser';
import { refreshTokenVtex } from '../token/refreshTokenVtex';
import { hasName } from './hasName';
import { loadProfile } from './loadProfile';

/** Loads the customer's profile. Where their name is missing it may be for the cookie, so they get a new one before. */
export async function repairCustomer(hooks: CompiledHooks): Promise<void> {
  if (!hasName(signedInUser())) await refreshTokenVtex(hooks);
  await loadProfile(hooks);
}
