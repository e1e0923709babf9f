import { takeTurns } from '@/device/takeTurns';

import type { PersistedMachineState, StateMachines } from '../documents';
import { storageHelper } from '../storage/storageHelper';
import { isRecord } from '../utilities/isRecord';
import { putCredentialsBack, setCredentialsAside } from './credentials';
import type { MachineState } from './types';

type Snapshot = PersistedMachineState[0];

const keyOf = (machine: string) => `${machine}-xstate`;

/** One piece of work at a time on each machine's snapshot. */
const queues = new Map<string, ReturnType<typeof takeTurns>>();

function inTurn<Result>(machine: string, work: () => Promise<Result>): Promise<Result> {
  const queue = queues.get(machine) ?? takeTurns();
  queues.set(machine, queue);
  return queue(work);
}

/** Machines of which something is stored that couldn't be read. */
const unreadable = new Set<string>();

/** Whether a machine started with all that an earlier run of the app has stored of it. */
export const isRestored = (machine: string): boolean => !unreadable.has(machine);

async function read(machine: string): Promise<Snapshot | undefined> {
  const stored = await storageHelper.getData(keyOf(machine));
  if (stored?.success === false) unreadable.add(machine);
  return isRecord(stored?.[0]?.context) ? stored[0] : undefined;
}

const write = (machine: string, snapshot: Snapshot) =>
  storageHelper.storeData(keyOf(machine), [snapshot]);

/** The newest state of each machine whose write hasn't begun. */
const unsaved = new Map<string, MachineState>();

/** Stores a machine's state. Changes that come before the write begins go into that one write. */
export function saveSnapshot(machine: string, state: MachineState): void {
  const isAwaited = unsaved.has(machine);
  unsaved.set(machine, state);
  if (isAwaited) return;
  inTurn(machine, async () => {
    const { value, context } = unsaved.get(machine)!;
    unsaved.delete(machine);
    const isCustomer = machine === 'authentication';
    await write(machine, {
      value,
      context: isCustomer ? await setCredentialsAside(context) : context,
    });
  });
}

/** Element 0 of a machine's stored snapshot, without the credentials; nothing when none is readable. */
export const readSnapshot = (machine: string): Promise<Snapshot | undefined> =>
  inTurn(machine, () => read(machine));

/** Replaces the context of a stored snapshot in one write; does nothing when none is stored. */
export const replaceSnapshotContext = (machine: string, context: object): Promise<void> =>
  inTurn(machine, async () => {
    const snapshot = await read(machine);
    if (snapshot) await write(machine, { ...snapshot, context: { ...context } });
  });

/**
 * Writes the stored states into the definitions, for all who hold them. A machine whose snapshot is gone, or
 * names a state that it no longer has, starts as it was shipped.
 */
export async function restoreMachines(definitions: StateMachines): Promise<void> {
  const { machine, machineActions, storedContexts } = definitions;
  await Promise.all(
    Object.entries(machine).map(async ([name, definition]) => {
      const config = machineActions[name] && definition?.config;
      const snapshot = config && (await readSnapshot(name));
      if (!snapshot || !Object.hasOwn(config.states, snapshot.value as string)) return;
      const readContext = storedContexts?.[name];
      const context = readContext ? readContext(snapshot.context) : snapshot.context;
      if (!context) return;
      config.context = name === 'authentication' ? await putCredentialsBack(context) : context;
      config.initial = snapshot.value as string;
    }),
  );
}
