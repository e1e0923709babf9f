import { useMemo } from 'react';

import { mutationFetcher } from '@/providers/core/mutationFetcher';

import type { HookTemplate } from '../documents';
import type { MutationHandler, MutationTools } from './types';
import { useCommerce } from './useCommerce';
import { useCommons } from './useCommons';
import { useFetcher } from './useFetcher';

/** Builds a handler's function, which runs the handler's fetcher whenever it is called. */
export function useMutationHook<Body>(hook: MutationHandler<Body>): Body {
  const { fetcher = mutationFetcher, fetchOptions } = hook;
  const fetch = useFetcher();
  const utils = useCommons();
  const { config } = useCommerce();

  const tools = useMemo<MutationTools>(
    () => ({
      utils,
      fetch: ({ input, template = {} as HookTemplate } = {}) =>
        fetcher({ input, options: fetchOptions, fetch, utils, template, ...config }),
    }),
    [fetcher, fetchOptions, fetch, utils, config],
  );
  return hook.useHook(tools);
}
