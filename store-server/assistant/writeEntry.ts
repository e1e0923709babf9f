import { variablesToShow } from '../control/hideSecrets';
import type { LogEntry, Store } from '../openStore';
import { assistantPath } from './assistantPath';

/** Writes into the log what happens on the assistant's line, by the name that faults know it by. */
export function writeEntry(store: Store, field: string, variables?: unknown) {
  const entry: LogEntry = {
    method: 'SOCKET',
    path: assistantPath,
    field,
    variables: variablesToShow(variables),
    status: null,
  };
  store.log.push(entry);
  return { entry, name: `${entry.method} ${entry.path} ${field}` };
}
