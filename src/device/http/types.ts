export interface HttpInit {
  method?: string;
  /** A `Cookie` header given here travels as it is. */
  headers?: Record<string, string>;
  body?: string;
  signal?: AbortSignal;
  /**
   * "jar" (the default): the jar's cookies for the URL travel, and the answer's are kept.
   * "omit": neither; the caller writes its own `Cookie` header, or none.
   */
  cookies?: 'jar' | 'omit';
  /**
   * Whether the request changes nothing, so that it can be sent once more when a weak signal loses it. By default only
   * a GET does.
   */
  reads?: boolean;
}

export interface HttpAnswer {
  ok: boolean;
  status: number;
  statusText: string;
  /** The final URL's headers by lower-case name, without the cookies. */
  header(name: string): string | null;
  /** The answer's Set-Cookie headers, each a text of its own. */
  setCookie: string[];
  text(): Promise<string>;
  /** Without the fields and entries that are null. */
  json(): Promise<any>;
}

/** Rejects when no answer came (no network, aborted); an error status is an answer. */
export type HttpRequest = (url: string, init?: HttpInit) => Promise<HttpAnswer>;

/** What differs between the requests of a phone and of a browser. */
export interface Wire {
  cookieHeader: string;
  receivedCookies(headers: Headers): string[];
  /** Sent with every request. */
  headers: Record<string, string>;
  /** Who follows redirects: "manual" leaves them to the caller. */
  redirect: 'manual' | 'follow';
}
