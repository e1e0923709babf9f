import type { SalesChannel } from '../catalog/types';

/** A line of a cart. One without units doesn't exist. */
export interface Line {
  uniqueId: string;
  /**
   * The id of the SKU, of which a cart has one line for each seller, another for the units that an offer makes cheaper,
   * and perhaps one that is a gift.
   */
  sku: string;
  seller: string;
  quantity: number;
  /** The ids of the product's services that the customer takes too. */
  services: string[];
  /** The store gives it away with the rest of an order. */
  isGift?: boolean;
  /** An offer for several units makes these cheaper. */
  isCheaper?: boolean;
}

/** A cart is never changed: each change makes a new one, so one that fails leaves nothing behind. */
export interface Cart {
  id: string;
  /** The store that it buys from. */
  salesChannel: SalesChannel;
  lines: Line[];
  buyer?: Buyer;
  /** Every address that was named for it. The order goes to the first. */
  addresses: Address[];
  /** What the customer asks of whoever packs the order. */
  note: string;
  /** What apps keep with the cart: their fields by the ids of the apps. */
  customData: Record<string, Record<string, string>>;
}

/** What the customer said so far. */
export type Buyer = Partial<
  Record<'email' | 'firstName' | 'lastName' | 'document' | 'documentType' | 'phone', string | null>
>;

export interface Address {
  addressId: string;
  addressName?: string | null;
  addressType?: string | null;
  receiverName?: string | null;
  street?: string | null;
  number?: string | null;
  complement?: string | null;
  neighborhood?: string | null;
  reference?: string | null;
  postalCode?: string | null;
  city?: string | null;
  state?: string | null;
  country?: string | null;
  /** Longitude, latitude. */
  geoCoordinates?: number[] | null;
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
  code: string;
  text: string;
  status: 'error' | 'warning';
}

export interface Change {
  cart: Cart;
  messages: Message[];
}
