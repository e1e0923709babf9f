import { getRandomValues } from 'expo-crypto';

const range = 2 ** 32;

/** A whole number from 0 to `limit` - 1, each as likely as the others, from a secure source. */
export function secureRandomInt(limit: number): number {
  // Numbers beyond the last whole multiple of the limit would favour the small results.
  const usable = range - (range % limit);
  const drawn = getRandomValues(new Uint32Array(1))[0]!;
  return drawn < usable ? drawn % limit : secureRandomInt(limit);
}
