import { createActor, createMachine } from 'xstate';

import type { MachineAction, MachineDefinition } from '../documents';
import type { MachineState, RunningMachine, TransitionListener } from './types';

export interface StartedMachine extends RunningMachine {
  state(): MachineState;
}

/**
 * Runs a machine on a context of its own: its actions change that record in place, and the definition
 * stays as it is. Throws when the definition isn't one.
 */
export function startMachine(
  { config }: MachineDefinition,
  actions: Record<string, MachineAction>,
): StartedMachine {
  if (!config) throw new Error("Can't found config and options inside buildMachines");

  const machine = createMachine({
    ...config,
    context: JSON.parse(JSON.stringify(config.context)),
  }).provide({
    actions: Object.fromEntries(
      Object.entries(actions).map(([name, action]) => [
        name,
        // An action that throws would end its machine for the rest of the run.
        ({ context, event }) =>
          attempt(`Action ${name} of machine ${config.id}`, () => action(context, event)),
      ]),
    ),
  });
  const actor = createActor(machine);
  const { value, error } = actor.getSnapshot();
  if (typeof value !== 'string') throw error ?? new Error(`Machine ${config.id} has no states`);
  actor.start();

  const state = (): MachineState => {
    const snapshot = actor.getSnapshot();
    return { value: snapshot.value, context: snapshot.context };
  };

  const listeners = new Set<TransitionListener>();
  let changed = false;
  actor.system.inspect((step) => {
    // Each event brings first the transitions that it leads to, then the state after them.
    if (step.type === '@xstate.microstep') changed = step._transitions.length > 0;
    if (step.type !== '@xstate.snapshot') return;
    const reached = { ...state(), changed };
    for (const listener of [...listeners]) {
      attempt(`Listener of machine ${config.id}`, () => listener(reached, step.event));
    }
  });

  return {
    state,
    send(event) {
      // A payload may bring a `type` of its own. No state takes one that isn't a name.
      if (typeof event.type === 'string') actor.send(event);
    },
    onTransition(listener) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
}

function attempt(what: string, work: () => void) {
  try {
    work();
  } catch (error) {
    console.error(`${what} failed`, error);
  }
}
