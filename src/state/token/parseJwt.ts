import { parseJwt as parseSegment } from '@/state/session/parseJwt';

/** What a token says of itself; it can say more. */
interface TokenClaims {
  /** When it ends, in seconds since 1970. */
  exp?: unknown;
}

/** Reads the middle part of a token, without checking who signed it. Throws when there is none to read. */
export function parseJwt(token: string): TokenClaims {
  const payload = token.split('.')[1];
  try {
    return parseSegment(payload!.replace(/-/g, '+').replace(/_/g, '/')) as TokenClaims;
  } catch {
    // The original message can quote the token.
    throw new Error('The token has no readable payload');
  }
}
