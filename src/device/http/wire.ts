import { splitSetCookie } from './splitSetCookie';
import type { Wire } from './types';

export const wire: Wire = {
  cookieHeader: 'Cookie',
  receivedCookies: (headers) => splitSetCookie(headers.get('Set-Cookie')),
  // Phones keep the answers to some requests, and know this wish only as a header.
  headers: { 'Cache-Control': 'no-store' },
  // Left to the phone, a redirect would take the cookies of one host to another.
  redirect: 'manual',
};
