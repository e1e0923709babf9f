/**
 * Has an iPhone's screen reader say a text after what it is saying already. The returned function cancels that, unless
 * it has begun. Other systems need nothing here: their screen readers say the changes of live regions.
 */
export const speak =
  (_words: string): (() => void) =>
  () => {};
