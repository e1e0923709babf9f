import type { IncomingHttpHeaders, OutgoingHttpHeaders } from 'node:http';

/**
 * The headers in which the app's own cookies travel from a browser: it lets no script write `Cookie` or read
 * `Set-Cookie`.
 */
export const cookieHeaders = { request: 'X-Store-Cookie', response: 'X-Store-Set-Cookie' };

export function readCookies(headers: IncomingHttpHeaders): Record<string, string> {
  const text = String(headers[cookieHeaders.request.toLowerCase()] ?? headers.cookie ?? '');
  const pairs = text.split(';').filter((pair) => pair.includes('='));
  return Object.fromEntries(
    pairs.map((pair) => {
      const [name = '', ...value] = pair.split('=');
      return [name.trim(), value.join('=').trim()];
    }),
  );
}

export function writeCookies(cookies: string[]): OutgoingHttpHeaders {
  const ascii = JSON.stringify(cookies).replace(
    /[^ -~]/g,
    (character) => `\\u${character.charCodeAt(0).toString(16).padStart(4, '0')}`,
  );
  return { 'Set-Cookie': cookies, [cookieHeaders.response]: ascii };
}
