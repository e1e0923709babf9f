import type { JsonRecord } from '@/framework/documents';

import type { TokenPair } from './tokenStore';

/** A refused refresh token ends the sign-in; an undecided one is tried again at the next check. */
export type RefreshOutcome = 'refused' | 'undecided' | TokenPair;

const refusals = [
  'Error interno del servidor: invalid signature',
  'Error interno del servidor: jwt malformed',
  'Token inválido.',
];

/** What the answer to a refresh means; nothing stands for no answer. */
export function judgeRefresh(answer: JsonRecord | null | undefined): RefreshOutcome {
  const { error, refused, message, accessToken, refreshToken } = answer ?? {};
  if (refusals.includes(String(error))) return 'refused';
  // An error status in other words can come from a service that is down.
  if (!answer || refused) return 'undecided';
  if (message !== 'Token refrescado exitosamente.') {
    console.error('Refresh exitoso pero no se recibió access_token');
    return 'refused';
  }
  if (typeof accessToken !== 'string' || typeof refreshToken !== 'string') return 'undecided';
  return { accessToken, refreshToken };
}
