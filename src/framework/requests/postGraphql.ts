import { httpRequest } from '@/device/http';
import { isQuery } from '@/device/http/isQuery';
import { commerceConfig } from '@/framework/config/commerceConfig';

/** The workspace of the platform that answers all requests but the geocoder's. */
export const master = '?workspace=master';

/** Sends a GraphQL document to the commerce platform. Rejects only when no answer came. */
export function postGraphql(query: string, variables: object, search = '', signal?: AbortSignal) {
  return httpRequest(`${commerceConfig.variables.domain}/_v/private/graphql/v1${search}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', Accept: 'application/json' },
    body: JSON.stringify({ query, variables }),
    signal,
    reads: isQuery(query),
  });
}
