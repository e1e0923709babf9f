import type { MachineEvent } from '../documents';
import type { MachineState, RunningMachine } from './types';

export interface StateMachineReader {
  /** The machine, or nothing when none has that name. */
  machine(name: string): RunningMachine | undefined;
  /** Its state now; called while the component draws, it subscribes the component to that machine. */
  read(name: string): MachineState | undefined;
  send(name: string, event: MachineEvent): boolean;
}

/** The same reader for as long as the component is mounted. */
export declare function useStateMachines(): StateMachineReader;
