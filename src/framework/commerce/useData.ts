import { QueryClient, skipToken, useQuery } from '@tanstack/react-query';

import { CommerceError } from './errors';
import { SWRFetcher } from './SWRFetcher';
import type { DataHandler, DataInput, Fetcher } from './types';

const cache = new QueryClient();

/** The handler's answer for the input, kept for every reader; nothing is fetched without `fetchOptions`. */
export function useData(
  { fetchOptions, fetcher = SWRFetcher }: DataHandler<unknown>,
  input: DataInput,
  fetch: Fetcher,
  cacheOptions?: object,
) {
  const pairs = Array.isArray(input) ? input : Object.entries(input);
  const { url, query, method } = fetchOptions ?? {};

  const load = async () => {
    try {
      const options = { url, query, method };
      return (await fetcher({ options, input: Object.fromEntries(pairs), fetch })) ?? null;
    } catch (error) {
      if (!(error instanceof CommerceError)) console.error(error);
      throw error;
    }
  };

  return useQuery(
    {
      ...cacheOptions,
      queryKey: [url, query, method, ...pairs.map(([, value]) => value)],
      queryFn: fetchOptions ? load : skipToken,
    },
    cache,
  );
}
