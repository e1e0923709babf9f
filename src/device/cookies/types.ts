export interface CookieRecord {
  name: string;
  value: string;
  path?: string;
  /** The domain that the cookie is for; without one the host of the URL that it was set for. */
  domain?: string;
  version?: string;
  /** A date text; empty or absent: until the jar is emptied. */
  expires?: string;
  secure?: boolean;
  httpOnly?: boolean;
}

export type CookieMap = Record<string, CookieRecord>;

/**
 * The cookies of every host, kept by the app itself so that phones, browser and tests behave alike.
 * Every operation may reject when the storage behind it fails.
 */
export interface CookieJar {
  /** Whether the cookies of the last run could all be read; if not, a customer may seem signed out. */
  isWhole(): Promise<boolean>;
  /** The live cookies that would travel to this URL. */
  get(url: string): Promise<CookieMap>;
  set(url: string, cookie: CookieRecord): Promise<void>;
  remove(url: string, name: string): Promise<void>;
  removeAll(): Promise<void>;
  /** Tells at any later moment whether all cookies have been removed since this one. */
  watchForRemoval(): () => boolean;
  /** Takes the Set-Cookie headers of an answer, each a text of its own. */
  take(url: string, setCookieHeaders: string[]): Promise<void>;
}

/** The cookies that web pages inside the app see. No operation rejects. */
export interface WebViewCookies {
  set(url: string, cookie: CookieRecord): Promise<void>;
  remove(url: string, name: string): Promise<void>;
  removeAll(): Promise<void>;
}
