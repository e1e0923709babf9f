import { parseJwt } from './parseJwt';

/** Whether a refresh token is missing or has at most a calendar month left. Throws when it can't be read. */
export function checkExpirationCookie(refreshToken?: string | null): boolean {
  if (!refreshToken) return true;
  const { exp } = parseJwt(refreshToken);
  if (typeof exp !== 'number') return false;
  const renewal = new Date(exp * 1000);
  renewal.setMonth(renewal.getMonth() - 1);
  return Date.now() >= renewal.getTime();
}
