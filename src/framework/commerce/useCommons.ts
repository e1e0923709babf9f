import type { HookCommons } from './types';

/** The registry's helpers together with modals, state machines and navigation. */
export declare function useCommons(): HookCommons;
