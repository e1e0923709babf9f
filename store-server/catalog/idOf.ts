import { hash } from './hash';

/** Nine digits that stay the same when other goods come or go. */
export const idOf = (name: string): string => String(100_000_000 + (hash(name) % 900_000_000));
