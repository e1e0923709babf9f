import type { PlainStorage } from './types';

/** Spares a storage the writes of what it holds already: nearly all of a start's. Nobody else may write to it. */
export function withoutRepeats(storage: PlainStorage): PlainStorage {
  /** What keys hold. One whose last write has failed isn't here. */
  const held = new Map<string, string | null>();
  const lastTurns = new Map<string, Promise<unknown>>();

  /** What concerns a key happens in the order in which it was asked for: a write also waits for what a read will tell. */
  function inTurn<Result>(keys: string[], work: () => Promise<Result>): Promise<Result> {
    const turn = Promise.all(keys.map((key) => lastTurns.get(key))).then(work);
    const end = turn.catch(() => {});
    for (const key of keys) lastTurns.set(key, end);
    return turn;
  }

  const setItems = (texts: Record<string, string>) =>
    inTurn(Object.keys(texts), async () => {
      const changes = Object.entries(texts).filter(([key, text]) => held.get(key) !== text);
      if (changes.length === 0) return;
      for (const [key] of changes) held.delete(key);
      await storage.setItems(Object.fromEntries(changes));
      for (const [key, text] of changes) held.set(key, text);
    });

  return {
    getItem: (key) =>
      inTurn([key], async () => {
        const text = await storage.getItem(key);
        held.set(key, text);
        return text;
      }),
    setItem: (key, text) => setItems({ [key]: text }),
    setItems,
    removeItem: (key) =>
      inTurn([key], () => {
        held.delete(key);
        return storage.removeItem(key);
      }),
  };
}
