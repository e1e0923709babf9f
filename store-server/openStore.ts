import { buildCatalog } from './catalog/buildCatalog';
import type { Catalog } from './catalog/types';
import type { Fault } from './control/faults';

/** Everything that one store knows, from its opening until it starts afresh. */
export interface Store {
  catalog: Catalog;
  /** The newer framework document, once somebody has given one. */
  framework?: Record<string, unknown>;
  faults: Fault[];
  log: LogEntry[];
  /** What the app told outside services while it ran in a browser. */
  events: unknown[];
}

export interface LogEntry {
  method: string;
  path: string;
  /** The first field that a GraphQL document asks for. */
  field?: string;
  variables?: unknown;
  /** Nothing for a request that got no answer, or none yet. */
  status: number | null;
}

export const openStore = (seed: number): Store => ({
  catalog: buildCatalog(seed),
  faults: [],
  log: [],
  events: [],
});
