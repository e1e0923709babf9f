import type { PlainStorage } from '@/device/storage';

/** What a phone keeps while the app is closed. */
export class Disk {
  private readonly texts = new Map<string, string>();
  /** Called after each write. */
  onWrite = () => {};

  /** A part of it with keys of its own. */
  storage(part: string): PlainStorage {
    const { texts } = this;
    const write = (change: () => void) => {
      change();
      this.onWrite();
    };
    return {
      getItem: async (key) => texts.get(part + key) ?? null,
      setItem: async (key, text) => write(() => texts.set(part + key, text)),
      removeItem: async (key) => write(() => texts.delete(part + key)),
      setItems: async (changes) =>
        write(() => {
          for (const [key, text] of Object.entries(changes)) texts.set(part + key, text);
        }),
    };
  }
}
