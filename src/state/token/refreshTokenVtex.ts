import type { CompiledHooks } from '@/framework/documents';
import { patience } from '@/framework/requests/ask';
import { atMost } from '@/framework/requests/atMost';

import { hasDecided } from './hasDecided';
import { readSignIn, type SignIn } from './readSignIn';
import { renewCookie } from './renewCookie';
import { tokenStore } from './tokenStore';

/**
 * Renews the cookie of a customer who is about to pay, so that it lasts until they have. If that fails, the present one
 * is used. False when the platform has refused that one too.
 */
export async function refreshTokenVtex(hooks: CompiledHooks): Promise<boolean> {
  const signIn = await readSignIn(hooks);
  if (await atMost(patience, isRenewed(signIn), false)) return true;
  const { cookie: token } = signIn;
  const checking = signIn.ask('useValidateCredentialVtex', { token });
  const credential = await atMost(patience, checking, undefined);
  return !hasDecided(credential) || credential.authStatus === 'Success';
}

async function isRenewed(signIn: SignIn): Promise<boolean> {
  try {
    // Without a cookie nobody knows whose tokens these are. Who signed in with a code or a password has none.
    if (!signIn.cookie || !(await tokenStore.read('accessToken'))) return false;
    return (await renewCookie(signIn, { withNewPair: true })) === 'renewed';
  } catch (error) {
    console.error('The sign-in could not be renewed', error);
    return false;
  }
}
