import type { Wire } from './types';

/**
 * A browser lets no script write `Cookie` or read `Set-Cookie`. The local store server understands these
 * headers in their place.
 */
export const wire: Wire = {
  cookieHeader: 'X-Store-Cookie',
  receivedCookies: (headers) => JSON.parse(headers.get('X-Store-Set-Cookie') ?? '[]'),
  headers: {},
  redirect: 'follow',
};
