import type { StateMachines } from '../documents';
import { linkTo } from '../navigation/linkTo';
import { createMachineHost, type MachineHost } from './createMachineHost';
import { stateMachineAccess } from './stateMachineAccess';

type Listener = (machines: MachineHost) => void;

let running: MachineHost | undefined;
const listeners = new Set<Listener>();

/** Starts the app's machines. Who starts others, as tests do, puts them in the place of these. */
export function startMachines(definitions: StateMachines): MachineHost {
  running = createMachineHost(definitions);
  for (const listener of listeners) listener(running);
  return running;
}

/**
 * Calls back once there are machines: they wait for what an earlier run has stored. Gives back what ends the
 * subscription.
 */
export function onMachinesStart(listener: Listener): () => void {
  listeners.add(listener);
  if (running) listener(running);
  return () => void listeners.delete(listener);
}

/** Resolves once the machines run, and with them what an earlier run of the app has stored. */
export const machinesStarted = (): Promise<void> =>
  running ? Promise.resolve() : new Promise((resolve) => void onMachinesStart(() => resolve()));

/**
 * The app's machines, for code that is no component. A component reads them through `useCommons`, which has it
 * drawn again when they change.
 */
export const stateMachines = stateMachineAccess(
  {
    machine: (name) => running?.machine(name),
    read: (name) => running?.read(name),
    send: (name, event) => running?.send(name, event) ?? false,
  },
  linkTo,
);
