import { hash } from './hash';

/** An id of nine digits, which stays the same when other goods come or go. */
export const idOf = (name: string): string => String(100_000_000 + (hash(name) % 900_000_000));
