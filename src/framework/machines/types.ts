import type { MachineEvent } from '../documents';

export interface MachineState {
  /** The state's name. */
  value: any;
  /** The machine's live record: read it, never write it. */
  context: any;
}

/** Calls back after every event with the new state; `changed` says whether the event was taken. */
export type TransitionListener = (
  state: MachineState & { changed: boolean },
  event: MachineEvent,
) => void;

export interface RunningMachine {
  send(event: MachineEvent): void;
  /** Gives back what ends the subscription. */
  onTransition(listener: TransitionListener): () => void;
}

export interface GlobalStateEntry {
  interpreted: RunningMachine;
  actor: [MachineState, ((event: MachineEvent) => void)?];
}

/** One entry for each machine, by name. */
export type GlobalState = Record<string, GlobalStateEntry>;
