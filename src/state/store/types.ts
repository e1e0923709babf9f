/** One of the two stores, as the `settingsStore` machine keeps it: entry 0 the main one, entry 1 the express one. */
export interface StoreSetting {
  /** The sales channel. */
  sc: number;
  name: string;
  /** The express store's sellers. */
  wl: { whiteLabel: string }[];
  /** How many units a cart of the express store may hold; without a number, as many as one likes. */
  limitProducts?: number | null;
  /** Whether the customer is shopping there. */
  active: boolean;
}

export interface SettingsStoreContext {
  settings: StoreSetting[];
  /** Whether the express store serves the customer's address. */
  availableVrumo: boolean;
}
