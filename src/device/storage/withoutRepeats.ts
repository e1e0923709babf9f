import type { PlainStorage } from './types';

/** The same storage, spared the writes of what it holds already: nearly all of a start's. Nobody else may write to it. */
export function withoutRepeats(storage: PlainStorage): PlainStorage {
  /** What keys hold. One that is being written isn't here, nor one whose last write has failed. */
  const held = new Map<string, string | null>();
  const lastChanges = new Map<string, object>();

  async function change(
    texts: Record<string, string | null>,
    work: () => Promise<void>,
  ): Promise<void> {
    const thisChange = {};
    for (const key in texts) {
      held.delete(key);
      lastChanges.set(key, thisChange);
    }
    await work();
    for (const key in texts) {
      if (lastChanges.get(key) === thisChange) held.set(key, texts[key]!);
    }
  }

  return {
    async getItem(key) {
      const lastChange = lastChanges.get(key);
      const text = await storage.getItem(key);
      if (lastChanges.get(key) === lastChange) held.set(key, text);
      return text;
    },

    async setItem(key, text) {
      if (held.get(key) !== text) await change({ [key]: text }, () => storage.setItem(key, text));
    },

    removeItem: (key) => change({ [key]: null }, () => storage.removeItem(key)),

    async setItems(texts) {
      const changes = Object.entries(texts).filter(([key, text]) => held.get(key) !== text);
      if (changes.length === 0) return;
      const changed = Object.fromEntries(changes);
      await change(changed, () => storage.setItems(changed));
    },
  };
}
