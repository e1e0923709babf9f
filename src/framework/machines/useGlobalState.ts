import type { GlobalState } from './types';

/**
 * The machines, by name. Reading an entry's `actor` while drawing subscribes the component to that
 * machine and to no other. An empty record outside the provider.
 */
export declare function useGlobalState(): GlobalState;
