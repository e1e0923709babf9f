import type { FetchCall } from './types';

/** Sends the options as they are; for data hooks without a fetcher of their own. */
export function queryFetcher({ options = {}, fetch }: FetchCall) {
  return fetch(options);
}
