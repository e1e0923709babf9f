import { randomBytes } from 'node:crypto';

/** 32 hexadecimal digits. Random, so that what an app remembers of an earlier store names nothing in this one. */
export const newId = (): string => randomBytes(16).toString('hex');
