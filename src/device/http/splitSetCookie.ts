/**
 * The Set-Cookie headers of an answer, which phones join with commas. The comma of an expiry date ("Wed,
 * 21 Oct 2026 07:28:00 GMT") has no name with "=" behind it.
 */
export const splitSetCookie = (joined: string | null): string[] =>
  joined ? joined.split(/,\s*(?=[^\s=;,]+\s*=)/) : [];
