/*
 * Prepares the request from a template and the caller's input, then hands both to the chain of
 * steps. The compiler is remembered per `tools` object, so compiled hooks stay the same between
 * renders.
 */
import { useMemo } from 'react';

import type { HookCompiler, MutationHandler } from '../commerce/types';
import { createCompiler } from './createCompiler';
import { prepareRequest } from './prepareRequest';
import { runChain } from './runChain';

export { useOmniHook as default } from '../commerce/useOmniHook';

/** Runs hook templates; the app's commerce provider lists it as its hook `useOmniHook`. */
export const handler = {
  fetchOptions: { query: '' },

  async fetcher(call) {
    const { input = {} } = call;
    const request = prepareRequest(call, input.env);
    // Must follow prepareRequest, which is given `env`.
    delete input.env;
    return runChain(call, input, request);
  },

  useHook(tools) {
    return useMemo(() => createCompiler(tools), [tools]);
  },
} satisfies MutationHandler<HookCompiler>;
