import type { PersistedMachineState, StateMachines } from '../documents';

/** Element 0 of a machine's stored snapshot, without the credentials; nothing when none is readable. */
export declare function readSnapshot(
  machine: string,
): Promise<PersistedMachineState[0] | undefined>;
/** Replaces the context of a stored snapshot in one write; does nothing when none is stored. */
export declare function replaceSnapshotContext(machine: string, context: object): Promise<void>;
/** Writes the stored states into the definitions, one machine after another. */
export declare function restoreMachines(stateMachines: StateMachines): Promise<void>;
