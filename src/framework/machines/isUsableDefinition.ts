import type { MachineDefinition } from '../documents';
import { isRecord } from '../utilities/isRecord';
import { startMachine } from './startMachine';

/** Whether a definition that came from outside gives a machine that runs and a context to read. */
export function isUsableDefinition(candidate: any): candidate is MachineDefinition {
  try {
    startMachine(candidate, {});
    return isRecord(candidate.config.context);
  } catch {
    return false;
  }
}
