import { Platform } from 'react-native';

import type { CookieRecord } from './types';

/**
 * A cookie as scripts set it. It lasts until the browser is closed. In a browser it names no domain: it is for the
 * page's own host anyway, and some browsers drop one for `localhost`.
 */
export const cookieText = ({ name, value, domain, path, secure }: CookieRecord): string =>
  [
    `${name}=${value}`,
    Platform.OS !== 'web' && domain && `domain=${domain}`,
    path && `path=${path}`,
    secure && 'secure',
  ]
    .filter(Boolean)
    .join('; ');
