/**
 * Has an iPhone's screen reader say something that has just come, in its turn. The function that it gives back takes
 * it back for as long as it hasn't begun. Other systems say by themselves what changes in a live region.
 */
export const speak =
  (_words: string): (() => void) =>
  () => {};
