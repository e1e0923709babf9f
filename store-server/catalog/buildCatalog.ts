import type { Catalog } from './types';

/** The same seed gives the same store each time. */
export declare function buildCatalog(seed: number): Catalog;
