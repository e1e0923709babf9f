/** What the platform's session says about the customer's store and region. */
export interface Segment {
  /** Sales channel: 1 the main store, 5 the express store. */
  channel?: string | number;
  regionId?: string;
}

/** Reads a segment token: base64 of a JSON text in UTF-8. Throws when it is anything else. */
export function parseJwt(token: string): Segment {
  const bytes = Uint8Array.from(atob(token), (character) => character.charCodeAt(0));
  return JSON.parse(new TextDecoder('utf-8', { fatal: true }).decode(bytes));
}
