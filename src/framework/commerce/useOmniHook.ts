import type { HookTemplate, OmniHook } from '../documents';

/**
 * Gives the function that turns templates into callables. One call serves a whole screen, however many
 * templates its block imports, so the number of React hooks doesn't depend on a document. The function
 * and what it compiles stay the same while the screen is mounted.
 */
export declare function useHookCompiler(): (template: HookTemplate) => OmniHook;
/** The callable of one template. */
export declare function useOmniHook(template?: HookTemplate): OmniHook;
