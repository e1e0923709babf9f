import type { JsonRecord } from '@/framework/documents';

import { hasDecided } from './hasDecided';
import type { TokenPair } from './tokenStore';

/** A refused refresh token ends the sign-in; an undecided one is tried again at the next check. */
type RefreshOutcome = 'refused' | 'undecided' | TokenPair;

const refusals = [
  'Error interno del servidor: invalid signature',
  'Error interno del servidor: jwt malformed',
  'Token inválido.',
];

/** What the answer to a refresh means; nothing stands for no answer. */
export function judgeRefresh(answer: JsonRecord | null | undefined): RefreshOutcome {
  // Some of these refusals come with the status of a server failure.
  if (refusals.includes(String(answer?.error))) return 'refused';
  if (!hasDecided(answer)) return 'undecided';
  const { message, accessToken, refreshToken } = answer;
  if (message !== 'Token refrescado exitosamente.') {
    console.error('Refresh exitoso pero no se recibió access_token');
    return 'refused';
  }
  if (typeof accessToken !== 'string' || typeof refreshToken !== 'string') return 'undecided';
  return { accessToken, refreshToken };
}
