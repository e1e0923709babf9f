import type { CommerceContext } from './types';

/** The nearest commerce context; an empty record outside any. */
export declare function useCommerce(): Partial<CommerceContext>;
