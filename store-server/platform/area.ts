import type { Call, Routes } from '../http/types';

/** One area of the platform, such as its catalogue: what it adds to the schema, and what it serves. */
export interface Area {
  schema?: string;
  /** By the name of the query or mutation. */
  resolvers?: Record<string, (args: any, call: Call) => unknown>;
  routes?: Routes;
}
