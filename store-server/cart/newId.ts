import { randomBytes } from 'node:crypto';

/**
 * An id of 32 hexadecimal digits. They are random, so that what an app remembers of an earlier store names nothing in
 * this one.
 */
export const newId = (): string => randomBytes(16).toString('hex');
