/**
 * Remembers which ids the platform has given to lines. Whoever drew a line under its earlier id may go on
 * using that: a tap can come while the platform answers.
 */
export function lineNames() {
  const latest = new Map<string, string>();
  return {
    learn(ids: Map<string, string>): void {
      for (const [before, now] of ids) {
        for (const [older, id] of latest) if (id === before) latest.set(older, now);
        latest.set(before, now);
      }
    },
    now: (uniqueId: string): string => latest.get(uniqueId) ?? uniqueId,
  };
}
