import type { JsonRecord } from '../documents';
import type { LinkTo } from '../navigation/linkTo';
import type { MachineContexts, MachineName, MachineReader, RunningMachine } from './types';

/** How components, data hooks and all other code reach the app's state machines. */
export interface StateMachineAccess {
  /** Sends an event to a machine. False, and nothing sent, when none has that name. */
  send(machine: MachineName, type: string, payload?: JsonRecord): boolean;
  /** The state of a machine; null when none has that name. Called while a component draws, it subscribes it. */
  getData<Name extends MachineName>(
    machine: Name,
  ): { value: string; context: MachineContexts[Name] } | null;
  /**
   * Calls one of these functions from now on whenever the machine enters the state by the event that `waitFor` names.
   * Asking for the same again replaces the earlier listener.
   */
  listener(
    machine: MachineName,
    state: string,
    action: { function: string; params?: unknown[] },
    options?: { waitFor?: string },
  ): boolean;
}

/** What ends each machine's listeners, by what they wait for and do. */
const listeners = new WeakMap<RunningMachine, Map<string, () => void>>();

function replaceListener(machine: RunningMachine, key: string, start: () => () => void): void {
  const running = listeners.get(machine) ?? new Map<string, () => void>();
  listeners.set(machine, running);
  running.get(key)?.();
  running.set(key, start());
}

export function stateMachineAccess(machines: MachineReader, linkTo: LinkTo): StateMachineAccess {
  const access: StateMachineAccess = {
    send(machine, type, payload) {
      console.log('Send:', machine, type);
      return machines.send(machine, { type, ...payload, utils: { Navigation: { linkTo } } });
    },

    getData(machine) {
      const state = machines.read(machine);
      return state ? { value: state.value, context: state.context } : null;
    },

    listener(name, state, action, options) {
      const machine = machines.machine(name);
      if (!machine) return false;
      replaceListener(machine, JSON.stringify([state, action, options]), () =>
        machine.onTransition((next, event) => {
          if (!next.changed || next.value !== state || event.type !== options?.waitFor) return;
          const call: (...params: any[]) => unknown =
            access[action.function as keyof StateMachineAccess];
          call(...(action.params ?? []));
        }),
      );
      return true;
    },
  };
  return access;
}
