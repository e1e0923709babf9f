/*
 * Posts a GraphQL document to the storefront and gives back its data. The address and token come
 * from the build's settings, and `handleFetchResponse` turns refusals into errors.
 */
import { httpRequest } from '@/device/http';
import { isQuery } from '@/device/http/isQuery';

import { CommerceError } from '../core/errors';
import { API_TOKEN, API_URL } from './constants';
import { handleFetchResponse } from './handleFetchResponse';

export interface StorefrontRequest {
  /** The GraphQL document. */
  query: string;
  /**
   * A `locale` among them is taken out and travels as the `Accept-Language` header instead.
   */
  variables?: Record<string, unknown>;
  url?: string;
  method?: string;
}

/** Sends a document to the storefront's service and gives the `data` of the answer. */
export async function fetcher({
  query,
  variables: { locale, ...variables } = {},
  url = API_URL,
  method = 'POST',
}: StorefrontRequest): Promise<any> {
  // `API_URL` is empty where no host is set, so such a build fails here, before any request.
  if (!url || !API_TOKEN) {
    throw new CommerceError({ message: 'This build has no storefront' });
  }
  const answer = await httpRequest(url, {
    method,
    headers: {
      'X-Shopify-Storefront-Access-Token': API_TOKEN,
      'Content-Type': 'application/json',
      ...(locale ? { 'Accept-Language': String(locale) } : {}),
    },
    body: JSON.stringify({ query, variables }),
    cookies: 'omit',
    reads: isQuery(query),
  });
  return handleFetchResponse(answer);
}
