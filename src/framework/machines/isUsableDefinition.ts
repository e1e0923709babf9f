import type { MachineDefinition } from '../documents';
import { isRecord } from '../utilities/isRecord';
import { startMachine } from './startMachine';

/**
 * Whether a definition that came from outside gives a machine that runs and a context to read. Its
 * states may only wait for events: those that lead on by themselves can go round for ever, and then
 * so would the attempt to start them.
 */
export function isUsableDefinition(candidate: any): candidate is MachineDefinition {
  try {
    const { config } = candidate;
    const states = Object.values<any>(config.states);
    const transitions = states.flatMap(({ on }) => Object.values(on ?? {}));
    const onlyWaits =
      hasOnly(config, 'id', 'initial', 'context', 'states') &&
      states.every((state) => hasOnly(state, 'on')) &&
      transitions.every((transition) => hasOnly(transition, 'target', 'actions'));
    if (!onlyWaits) return false;
    startMachine(candidate, {});
    return isRecord(config.context);
  } catch {
    return false;
  }
}

const hasOnly = (value: unknown, ...keys: string[]) =>
  isRecord(value) && Object.keys(value).every((key) => keys.includes(key));
