import type { JsonRecord, StateMachines } from '../documents';
import { startMachine, type StartedMachine } from './startMachine';
import type { MachineReader, MachineState } from './types';

/** The machine of which readers see the content configuration of its latest definition. */
export const contentMachine = 'cmsManager';

export interface MachineHost extends MachineReader {
  machines: ReadonlyMap<string, StartedMachine>;
  /** Gives the machine's state as readers see it now, if this changes it. */
  showContent(context: JsonRecord | undefined): MachineState | undefined;
  /** Calls back after every change of what readers see. Gives back what ends the subscription. */
  onChange(listener: () => void): () => void;
}

/** Starts every machine that has actions. One that can't run is left out, and the others do. */
export function createMachineHost({ machine, machineActions }: StateMachines): MachineHost {
  const machines = new Map<string, StartedMachine>();
  const states = new Map<string, MachineState>();
  const listeners = new Set<() => void>();
  let content = machine[contentMachine]?.config?.context;

  const update = (name: string, { value, context }: MachineState) => {
    states.set(name, { value, context: name === contentMachine ? content : context });
    if (__DEV__) console.log('Machine', value, name);
    for (const listener of listeners) listener();
  };

  for (const [name, definition] of Object.entries(machine)) {
    const actions = machineActions[name];
    if (!actions) {
      if (__DEV__) console.log(`ERROR ${name}`);
      continue;
    }
    try {
      const started = startMachine(definition, actions);
      machines.set(name, started);
      update(name, started.state());
      started.onTransition((state) => {
        if (state.changed) update(name, state);
      });
    } catch (error) {
      if (__DEV__) console.error(`Machine ${name} can't run:`, error);
    }
  }

  return {
    machines,
    machine: (name) => machines.get(name),
    read: (name) => states.get(name),
    send(name, event) {
      machines.get(name)?.send(event);
      return machines.has(name);
    },
    showContent(context) {
      const running = machines.get(contentMachine);
      if (!running || !context || context === content) return undefined;
      content = context;
      update(contentMachine, running.state());
      return states.get(contentMachine);
    },
    onChange(listener) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
}
