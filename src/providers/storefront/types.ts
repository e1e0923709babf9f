import type { RefObject } from 'react';

import type { HookHandler } from '../core/types';
import type { CachedData, CacheOptions } from '../core/useData';
import type * as handlers from './handlers';

/** What a storefront brings: who it is, how it asks its service, and its operations. */
export interface StorefrontProvider extends Handlers {
  locale: string;
  /** Name of the cookie that holds the current cart's id. */
  cartCookie: string;
  /** Sends one request to the storefront's service. */
  fetcher: (request: any) => Promise<any>;
}
type Handlers = typeof handlers;

export interface CoreCommerceContext {
  providerRef: RefObject<StorefrontProvider>;
  fetcherRef: RefObject<StorefrontProvider['fetcher']>;
  locale: string;
  cartCookie: string;
}

export interface MutationTools {
  /** Runs the handler's fetcher for one input. */
  fetch(request?: { input?: any }): Promise<any>;
}
export type MutationHandler<Body> = HookHandler<MutationTools, Body>;

interface QueryTools {
  /** What the handler's fetcher gives for an input, kept for every reader. */
  useData<Data>(options?: {
    input?: [string, unknown][];
    cacheOptions?: CacheOptions;
  }): CachedData<Data>;
}
export type QueryHandler<Body> = HookHandler<QueryTools, Body>;
