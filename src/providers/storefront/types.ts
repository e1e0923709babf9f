import type { RefObject } from 'react';

/** What a storefront brings: who it is, and its operations as they are added. */
export interface StorefrontProvider {
  locale: string;
  /** Name of the cookie that holds the current cart's id. */
  cartCookie: string;
  /** Sends one request to the storefront's service. */
  fetcher?: (request: any) => Promise<any>;
}

export interface CoreCommerceContext {
  providerRef: RefObject<StorefrontProvider>;
  fetcherRef: RefObject<StorefrontProvider['fetcher']>;
  locale: string;
  cartCookie: string;
}
