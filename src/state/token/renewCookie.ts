import { tokensInDoubt } from '@/device/cookies';
import { storage } from '@/device/storage';
import { shareRun } from '@/framework/requests/shareRun';

import { signedInUser } from '../session/signedInUser';
import { checkExpirationCookie } from './checkExpirationCookie';
import { exchangeOf } from './exchangeOf';
import { hasDecided } from './hasDecided';
import { judgeRefresh } from './judgeRefresh';
import type { SignIn } from './readSignIn';
import { setCookie } from './setCookie';
import { tokenStore } from './tokenStore';

interface Options {
  /** Gets a new pair though the old one lasts. If that fails the old one serves. */
  withNewPair?: boolean;
}

type Renewal = 'renewed' | 'refused' | 'undecided';

/** The refresh token that was sent last without an answer. It may be used up, so a refusal says nothing of its customer. */
let unanswered: string | null;

/**
 * Gets the customer a new cookie for their access token, and before that a new pair when the old one is
 * about to expire or has been refused. Writes nothing once the customer has gone. Rejects when the token
 * gives no cookie. Two renewals at once could use up each other's tokens, so there is only ever one.
 */
export const renewCookie = shareRun((signIn: SignIn, options?: Options) => renew(signIn, options));

async function renew(
  signIn: SignIn,
  { withNewPair = false, mustRefresh = false }: Options & { mustRefresh?: boolean } = {},
): Promise<Renewal> {
  const { ask, isSameCustomer } = signIn;
  console.log('Inicia refresh🟡');
  const refreshToken = await tokenStore.read('refreshToken');
  const isDue = mustRefresh || checkExpirationCookie(refreshToken);
  let isUsedUp = false;
  if (isDue || withNewPair) {
    const env = refreshToken ? { refreshToken } : {};
    const outcome = judgeRefresh(await ask('useRefreshTokenAuthTwo', { env }));
    if (!(await isSameCustomer())) return 'undecided';
    if (typeof outcome !== 'string') await tokenStore.write(outcome);
    else {
      isUsedUp = outcome === 'refused' && !!refreshToken && refreshToken === unanswered;
      if (outcome === 'undecided') unanswered = refreshToken;
      if (isDue && !isUsedUp) return outcome;
    }
  }

  console.log('Inicia Cambio de cookie🟡');
  const accessToken = await tokenStore.read('accessToken');
  const isInDoubt = !!(await storage.getItem(tokensInDoubt));
  const exchanged = await ask('useExChangenTokenVtexAuthCero', exchangeOf(accessToken));
  if (!(await isSameCustomer())) return 'undecided';
  const authToken = exchanged?.authToken;
  if (typeof authToken !== 'string' || !authToken) {
    if (hasDecided(exchanged) && isUsedUp) return 'refused';
    // An access token can end long before the refresh token that came with it.
    if (hasDecided(exchanged) && !isDue) return renew(signIn, { mustRefresh: true });
    throw new Error('No se pudo obtener el auth token de VTEX');
  }
  if (isInDoubt) {
    const credential = await ask('useValidateCredentialVtex', { token: authToken });
    if (!hasDecided(credential) || !(await isSameCustomer())) return 'undecided';
    if (String(credential.user).toLowerCase() !== signedInUser()?.email?.toLowerCase()) {
      await tokenStore.clear();
      return 'refused';
    }
  }
  // Both begin at once, as soon as it is known that the customer is still here: a sign-out from now on removes both.
  await Promise.all([
    setCookie('VtexIdclientAutCookie_norvanta', authToken),
    setCookie('VtexIdclientAutCookie', authToken),
  ]);
  if (isInDoubt) await storage.removeItem(tokensInDoubt);
  console.log('cookie seteada 🟢');
  return 'renewed';
}
