import type { HookInput, JsonRecord } from '@/framework/documents';

import { checkExpirationCookie } from './checkExpirationCookie';
import { hasDecided } from './hasDecided';
import { judgeRefresh } from './judgeRefresh';
import { setCookie } from './setCookie';
import { tokenStore } from './tokenStore';

/** Runs a hook of the screen; nothing when no answer came. */
export type Ask = (hook: string, input: HookInput) => Promise<JsonRecord | null | undefined>;

/**
 * Gets the customer a new cookie for their access token, and before that a new pair when the old one is
 * about to expire or has been refused. Writes nothing once the customer has gone. Rejects when the token
 * gives no cookie.
 */
export async function renewCookie(
  ask: Ask,
  isSameCustomer: () => Promise<boolean>,
  mustRefresh = false,
): Promise<'renewed' | 'refused' | 'undecided'> {
  console.log('Inicia refresh🟡');
  const refreshToken = await tokenStore.read('refreshToken');
  const isRefreshed = mustRefresh || checkExpirationCookie(refreshToken);
  if (isRefreshed) {
    const env = refreshToken ? { refreshToken } : {};
    const outcome = judgeRefresh(await ask('useRefreshTokenAuthTwo', { env }));
    if (!(await isSameCustomer())) return 'undecided';
    if (typeof outcome === 'string') return outcome;
    await tokenStore.write(outcome);
  }

  console.log('Inicia Cambio de cookie🟡');
  const accessToken = await tokenStore.read('accessToken');
  const exchanged = await ask('useExChangenTokenVtexAuthCero', {
    providerId: 'main',
    accessToken,
    duration: 120,
  });
  if (!(await isSameCustomer())) return 'undecided';
  const authToken = exchanged?.authToken;
  if (typeof authToken !== 'string' || !authToken) {
    // An access token can end long before the refresh token that came with it.
    if (hasDecided(exchanged) && !isRefreshed) return renewCookie(ask, isSameCustomer, true);
    throw new Error('No se pudo obtener el auth token de VTEX');
  }
  // Both begin at once, so that a sign-out from now on removes both.
  await Promise.all([
    setCookie('VtexIdclientAutCookie_norvanta', authToken),
    setCookie('VtexIdclientAutCookie', authToken),
  ]);
  console.log('cookie seteada 🟢');
  return 'renewed';
}
