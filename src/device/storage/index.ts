import { asyncStorage } from './asyncStorage';
import type { PlainStorage } from './types';
import { withoutRepeats } from './withoutRepeats';

export type { KeyValueStorage, PlainStorage } from './types';

/** The phone's plain storage: anybody who holds the unlocked device can read it. No secrets here. */
export const storage: PlainStorage = withoutRepeats(asyncStorage);
