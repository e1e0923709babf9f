import type { Area } from './area';

/** What customers have bought. */
export const orders: Area = {};
