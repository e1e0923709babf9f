import type { CookieRecord } from './types';

/** A cookie as scripts set it. It lasts until the browser is closed. */
export const cookieText = ({ name, value, domain, path, secure }: CookieRecord): string =>
  [`${name}=${value}`, domain && `domain=${domain}`, path && `path=${path}`, secure && 'secure']
    .filter(Boolean)
    .join('; ');
