import type { JsonRecord, MachineEvent } from '../documents';

export interface MachineState {
  /** The state's name. */
  value: any;
  /** The machine's live record: read it, never write it. */
  context: any;
  /** Whether the last event was taken. */
  changed?: boolean;
}

export interface RunningMachine {
  send(event: MachineEvent): void;
  /** Calls back after every event with the new state. Gives back what ends the subscription. */
  onTransition(
    listener: (state: MachineState & { changed: boolean }, event: MachineEvent) => void,
  ): () => void;
}

export interface GlobalStateEntry {
  interpreted: RunningMachine;
  actor: [MachineState, ((event: MachineEvent) => void)?];
}

/** One entry for each machine, by name. */
export type GlobalState = Record<string, GlobalStateEntry>;

export type { JsonRecord };
