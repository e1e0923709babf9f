/*
 * Turns one Set-Cookie header into a record: the first piece gives name and value, the others the
 * attributes.
 */
import type { CookieRecord } from './types';

/** The cookie that a Set-Cookie header sets; nothing when the header names none. */
export function parseSetCookie(header: string): CookieRecord | undefined {
  const [cookie = '', ...parts] = header.split(';');
  const [name, value] = nameAndValue(cookie);
  // A bare "a" and "a=" both give an empty value; only the second is a cookie.
  if (!name || !cookie.includes('=')) return undefined;
  // Phones refuse every request whose headers hold other characters.
  if (/[^ -~]/.test(cookie)) return undefined;

  const attributes = Object.fromEntries(
    parts.map(nameAndValue).map(([key, text]) => [key.toLowerCase(), text]),
  );
  // A whole number in Max-Age wins over Expires.
  const { path, domain, expires, 'max-age': maxAge = '' } = attributes;
  return {
    name,
    value,
    path: path?.startsWith('/') ? path : undefined,
    domain: domain || undefined,
    expires: /^-?\d+$/.test(maxAge) ? dateIn(Number(maxAge)) : expires,
    secure: 'secure' in attributes,
    httpOnly: 'httponly' in attributes,
  };
}

function nameAndValue(text: string): [name: string, value: string] {
  // Only the first equals sign divides: "checkout.vtex.com=__ofid=c1" has the value "__ofid=c1".
  const [name = '', ...value] = text.split('=');
  return [name.trim(), value.join('=').trim()];
}

function dateIn(seconds: number): string {
  const longest = 1e9;
  // Zero or less gives 1970, which is long past. The cap, about 31 years, keeps toISOString from
  // throwing on a date out of range.
  const time = seconds > 0 ? Date.now() + Math.min(seconds, longest) * 1000 : 0;
  return new Date(time).toISOString();
}
