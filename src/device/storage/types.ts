/** Texts under keys that outlive the app's run. Every operation may reject. */
export interface KeyValueStorage {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, text: string): Promise<void>;
  removeItem(key: string): Promise<void>;
}

export interface PlainStorage extends KeyValueStorage {
  /** Stores several texts in one write: either all of them are there afterwards or none. */
  setItems(texts: Record<string, string>): Promise<void>;
}
