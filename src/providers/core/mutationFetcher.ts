import type { FetchCall } from './types';

/** Sends the input as the request's body; for handlers without a fetcher of their own. */
export function mutationFetcher({ input, options, fetch }: FetchCall) {
  return fetch({ ...options, body: input });
}
