/**
 * A table that gets each entry when it is read. As modules run when something of them is first used, the
 * entries that nobody reads cost a start nothing.
 */
export function whenRead<Getters extends Record<string, () => unknown>>(getters: Getters) {
  const table = {};
  for (const [name, get] of Object.entries(getters)) {
    Object.defineProperty(table, name, { enumerable: true, get });
  }
  return table as { [Name in keyof Getters]: ReturnType<Getters[Name]> };
}
