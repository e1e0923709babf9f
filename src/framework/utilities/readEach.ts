/**
 * What can be read of a list. An entry that can't be costs no more than itself; a list without any that can be has
 * another form than it should.
 */
export function readEach<Entry, Known>(
  entries: readonly Entry[],
  read: (entry: Entry) => Known,
): Known[] {
  let failure: unknown;
  const known = entries.flatMap((entry) => {
    try {
      return [read(entry)];
    } catch (error) {
      console.warn('An entry of a list has another form than it should', error);
      failure = error;
      return [];
    }
  });
  if (failure && known.length === 0) throw failure;
  return known;
}
