import type { HookTemplate, OmniHook } from '../documents';
import type { HookCompiler } from './types';
import { useHook } from './useHook';
import { useMutationHook } from './useMutationHook';

export { mutationFetcher as fetcher } from '@/providers/core/mutationFetcher';

const emptyTemplate = {} as HookTemplate;

/**
 * Gives the function that turns templates into callables. One call serves a whole screen, however many
 * templates its block imports, so the number of React hooks doesn't depend on a document. The function
 * and what it compiles stay the same while the screen is mounted.
 */
export function useHookCompiler(): HookCompiler {
  return useMutationHook(useHook((provider) => provider.hooks.useOmniHook));
}

/** The callable of one template. */
export function useOmniHook(template: HookTemplate = emptyTemplate): OmniHook {
  return useHookCompiler()(template);
}
