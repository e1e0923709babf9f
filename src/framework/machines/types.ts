import type { MachineEvent } from '../documents';

/**
 * What each of the app's machines knows, by its name. The framework runs whatever machines it is given; who
 * defines them says here what they hold.
 */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type -- they are added by `declare module`
export interface MachineContexts {}
export type MachineName = keyof MachineContexts;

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

export interface MachineReader {
  /** The machine, or nothing when none has that name. */
  machine(name: string): RunningMachine | undefined;
  /** The machine's state now: the same record until it changes, then another. */
  read(name: string): MachineState | undefined;
  /** Sends an event to the machine. False when none has that name. */
  send(name: string, event: MachineEvent): boolean;
}

export interface GlobalStateEntry {
  interpreted: RunningMachine;
  actor: [MachineState, ((event: MachineEvent) => void)?];
}

/** The running machines, by name. */
export type GlobalState = Record<string, GlobalStateEntry>;
