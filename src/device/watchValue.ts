/**
 * Gives a function that tells later whether a value is another one than `before`. Whoever waits for an answer learns with
 * it what has happened meanwhile, often by the value of a counter.
 */
export function watchValue(read: () => unknown, before = read()): () => boolean {
  return () => read() !== before;
}
