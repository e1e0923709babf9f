import type { CookieJar } from './types';

export type { CookieJar, CookieMap, CookieRecord } from './types';

export declare const cookieJar: CookieJar;
