import type { RunningMachine } from '../machines/types';
import type { StateMachineReader } from '../machines/useStateMachines';
import type { NavigationAccess, StateMachineAccess } from './types';

/** What ends each machine's listeners, by what they wait for and do. */
const listeners = new WeakMap<RunningMachine, Map<string, () => void>>();

function replaceListener(machine: RunningMachine, key: string, start: () => () => void): void {
  const running = listeners.get(machine) ?? new Map<string, () => void>();
  listeners.set(machine, running);
  running.get(key)?.();
  running.set(key, start());
}

export function stateMachineAccess(
  machines: StateMachineReader,
  linkTo: NavigationAccess['linkTo'],
): StateMachineAccess {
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
