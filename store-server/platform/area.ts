import type { Call, Routes } from '../http/types';

/** One area of the platform, such as its catalogue: what it adds to the schema, and what it serves. */
export interface Area {
  schema?: string;
  /** What answers each query or mutation, by its name. */
  resolvers?: Record<string, (args: any, call: Call) => unknown>;
  routes?: Routes;
}
