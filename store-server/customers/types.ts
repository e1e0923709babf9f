import type { Address, Cart } from '../cart/types';

export interface Customer {
  id: string;
  /** In lower case, as everywhere in the store. */
  email: string;
  /** Whether the checkout knew them before they had an account. Their profile is the guest's, which has no id. */
  wasGuest: boolean;
  /** Salted and hashed. Nobody has one before they set it. */
  password?: string;
  /** What they said of themselves: names, identity document, phone … */
  profile: Record<string, unknown>;
  addresses: Address[];
  /** Whether they hold the loyalty card. */
  isMember: boolean;
  /** Where the loyalty programme writes to, if not to the address that they sign in with. */
  contactEmail?: string;
  /** What they have paid elsewhere with the programme's points, the newest last. */
  redemptions: Redemption[];
  /** The code of an employee of the chain. */
  employeeCode?: string;
  /** The cards that they have paid with. */
  cards: Payment[];
  /** Whose document they say to be theirs, since they signed in. */
  claim?: { holder: Holder; wrongTries: number; isProven?: boolean };
}

export interface Redemption {
  date: Date;
  points: number;
  /** What the till asks for. */
  code: string;
}

/** Somebody whom the loyalty programme knows from its shops, with an account or without one. */
export interface Holder {
  document: string;
  documentType: string;
  /** Where codes for the holder go. */
  email: string;
  isMember: boolean;
  /** Names, phone, birth date …, under the names that a profile has for them. */
  [fact: string]: unknown;
}

/** How an order was paid, in the platform's own names. */
export interface Payment {
  paymentSystem: string;
  paymentSystemName: string;
  group: 'cash' | 'creditCard' | 'debitCard' | 'PSE' | 'promissory';
  installments: number;
  /** The last digits of a card. */
  lastDigits?: string;
}

/** Where the chain says that an order comes from. */
export type Origin =
  | 'App Norvanta'
  | 'Vrumo Norvanta'
  | 'norvanta.example'
  | 'Tienda'
  | 'Telefónico'
  | 'Whatsapp'
  | 'Kiosko';

export interface Seller {
  id: string;
  name: string;
}

export interface Message {
  isCustomers: boolean;
  text: string;
  date: Date;
}

export interface Order {
  /** Names the purchase, which has one order for each seller. */
  group: string;
  /** The group, and the order's number in it. */
  id: string;
  sequence: number;
  /** Whose it is. Guests buy with nothing but an address, and can read it once they have an account. */
  email: string;
  /** Who had signed in. */
  customer?: Customer;
  origin: Origin;
  /** Nothing for goods that cost nothing, such as those that replace damaged ones. */
  payment?: Payment;
  seller: Seller;
  /** The cart as it was when it was bought, with this seller's goods alone. */
  cart: Cart;
  address: Address;
  date: Date;
  /** When its first part comes, where that isn't the usual time. */
  comes?: Date;
  /** Opens the pages on which it can be followed: who has their addresses may see them. */
  key: string;
  /** Whether the shop could still stop it, and when the customer learns that. */
  cancellation?: { decided: Date; isAccepted: boolean };
  /** What its customer wrote to those who bring it, and what these answered. */
  talk?: Message[];
}

/** A payment that waits for the customer's bank. */
export interface BankPayment {
  id: string;
  /** The number that the orders will have. */
  group: string;
  cart: Cart;
  email: string;
  customer?: Customer;
  /** In cents. */
  amount: number;
  /** The origin of the page that waits for them. */
  store: string;
  decision?: 'approved' | 'refused';
}

/** A record that an app keeps for a customer, such as a list of favourites. */
export interface Document {
  id: string;
  /** Names its kind. */
  acronym: string;
  /** The id of the one customer who may read and change it. */
  owner: string;
  /** Its fields as they were written each time, the newest last. */
  versions: {
    /** In milliseconds since 1970. */
    since: number;
    fields: Record<string, unknown>;
  }[];
}

/** One attempt to sign in or up, from its start until it succeeds. */
export interface Transaction {
  /** When the store gave its token, by the store's own clock, in milliseconds since 1970. Other services give none. */
  started?: number;
  /** Whom the last code went to. */
  email?: string;
  code?: string;
  /** When the last code was sent, in milliseconds since 1970. */
  sent?: number;
  /** The wrong tries of the last code, where a service counts them. */
  wrongTries?: number;
}

export interface WrongTries {
  /** How many wrong tries there were in a row. */
  count: number;
  /** When the last one was, in milliseconds since 1970. */
  last: number;
}

/** What the store sent instead of a real e-mail. */
export interface Mail {
  to: string;
  code: string;
}
