import type { OutgoingHttpHeaders } from 'node:http';

import type { Store } from '../openStore';

/** One request to the store, and the store that it meets. */
export interface Call {
  store: Store;
  method: string;
  /** The address as the caller wrote it: its origin is one that reaches this server from there. */
  url: URL;
  /** What stands at the `:names` of the route's path. */
  params: Record<string, string>;
  cookies: Record<string, string>;
  /** The key that a request brings for services that know no customers; empty without one. */
  key: string;
  /** What the JSON or the form says; nothing without a body. */
  body: any;
  /** The goods that it wants to add stay out of the cart, with a message of this code. */
  leftOut?: string;
}

export interface Answer {
  status?: number;
  headers?: OutgoingHttpHeaders;
  setCookies?: string[];
  body?: string | Buffer;
}

export type Handler = (call: Call) => Answer | Promise<Answer>;

/** Handlers by method and path, such as "GET /api/orders/:id". */
export type Routes = Record<string, Handler>;
