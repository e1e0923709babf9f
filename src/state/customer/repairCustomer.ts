import type { CompiledHooks } from '@/framework/documents';

import { signedInUser } from '../session/signedInUser';
import { refreshTokenVtex } from '../token/refreshTokenVtex';
import { hasName } from './hasName';
import { loadProfile } from './loadProfile';

/** Loads the customer's profile. If their name is missing, the cookie may be the cause, so it is renewed before. */
export async function repairCustomer(hooks: CompiledHooks): Promise<void> {
  if (!hasName(signedInUser())) await refreshTokenVtex(hooks);
  await loadProfile(hooks);
}
