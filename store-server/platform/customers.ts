import type { Area } from './area';

/** What the store knows of its customers: profiles, addresses and their own documents. */
export const customers: Area = {};
