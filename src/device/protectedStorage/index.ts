import type { KeyValueStorage } from '../storage/types';

/** The phone's encrypted credential storage. Values of any length. */
export declare const protectedStorage: KeyValueStorage;
