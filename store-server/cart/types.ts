/** A line without units doesn't exist. */
export interface Line {
  uniqueId: string;
  /** The id of the SKU, of which a cart has one line. */
  sku: string;
  quantity: number;
}

/** A cart is never changed: each change makes a new one, so one that fails leaves nothing behind. */
export interface Cart {
  id: string;
  /** The store that it buys from: "1" the main one, "5" the express one. */
  salesChannel: string;
  lines: Line[];
}

/** A wish, as both of the platform's mutations take it: additions by SKU and seller, updates by line. */
export interface ItemInput {
  id: string;
  quantity: number;
  seller: string;
  uniqueId?: string | null;
}

/** Why somebody got less than they wished for. */
export interface Message {
  code: 'withoutStock' | 'itemQuantityNotAvailable';
  text: string;
  status: 'error' | 'warning';
}

export interface Change {
  cart: Cart;
  messages: Message[];
}
