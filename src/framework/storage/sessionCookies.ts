import type { CookieRecord } from '@/device/cookies';

/**
 * The platform's session and segment cookies stand in two places: in the jar, and as records of their
 * own that requests prefer to the jar's. This module is the one writer of both.
 */

/** The recorded values of "vtex_session" and "vtex_segment", where there are any. */
export declare function recordedSessionValues(): Promise<Record<string, string>>;
/** Sets a cookie of the URL; a session or segment cookie is recorded as well. */
export declare function writeCookie(url: string, cookie: CookieRecord): Promise<void>;
/** Forgets the records, so that the next customer's requests can't carry them. */
export declare function forgetSessionRecords(): Promise<void>;
