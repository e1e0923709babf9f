import type { Conversation } from './assistant/types';
import { assortmentsOf } from './catalog/assortmentsOf';
import { buildCatalog } from './catalog/buildCatalog';
import { sellWarranties } from './catalog/sellWarranties';
import type { Assortments, Catalog, Warranty } from './catalog/types';
import type { Cart } from './cart/types';
import { type ExpressRules, usualRules } from './content/expressRules';
import type { Fault } from './control/faults';
import type {
  BankPayment,
  Customer,
  Document,
  Holder,
  Mail,
  Order,
  Transaction,
  WrongTries,
} from './customers/types';

/** Everything that one store knows, from its opening until it starts afresh. */
export interface Store {
  catalog: Catalog;
  assortments: Assortments;
  warranties: Warranty[];
  /** The chain's shops that are open. The first one sends all that it has, the others appliances alone. */
  shops: string[];
  /** What customers get for nothing, by the SKU that it comes with. */
  gifts: Record<string, string>;
  /** The carts by their ids. */
  carts: Map<string, Cart>;
  /** What customers said of themselves, such as their postal code, by the tokens of their sessions. */
  sessions: Map<string, Record<string, unknown>>;
  /** The customers by their e-mail addresses. */
  customers: Map<string, Customer>;
  holders: Holder[];
  documents: Document[];
  /** All orders, the newest last. */
  orders: Order[];
  /** How many groups of orders have a number, paid or not. */
  purchases: number;
  /** The payments that wait for a bank, by their ids. */
  bankPayments: Map<string, BankPayment>;
  /** The attempts to sign in, by the tokens that each began with. */
  transactions: Map<string, Transaction>;
  /** The wrong tries of each e-mail address. */
  wrongTries: Map<string, WrongTries>;
  /** The e-mail addresses of those who signed in, by the tokens that prove it. */
  signIns: Map<string, string>;
  /** What was sent by e-mail, the newest last. */
  mails: Mail[];
  onMail?: (mail: Mail) => void;
  /** What customers talk of with the shopping assistant, by their ids. */
  conversations: Map<string, Conversation>;
  /** What the content team has changed in the configuration of the app. */
  content: Record<string, unknown>;
  express: ExpressRules;
  /** How far the clock by which orders are brought has been turned. */
  minutesAhead: number;
  /** How many minutes later than planned the orders come. */
  minutesLate: number;
  /** Whether an order that is being picked can still be cancelled. */
  stopsPicking: boolean;
  /** The framework document that somebody has given in place of the store's own. */
  framework?: Record<string, unknown>;
  faults: Fault[];
  log: LogEntry[];
  /** Views and taps of sponsored products, which advertisers pay for. */
  adEvents: object[];
  /** What the app told outside services while it ran in a browser. */
  events: unknown[];
}

export interface LogEntry {
  method: string;
  path: string;
  /** The first field that a GraphQL document asks for. */
  field?: string;
  /** What was said with it: the variables of a GraphQL document, or the whole body. */
  variables?: unknown;
  /** Nothing for a request that got no answer, or none yet. */
  status: number | null;
}

export function openStore(seed: number): Store {
  const catalog = buildCatalog(seed);
  const warranties = sellWarranties(catalog);
  return {
    catalog,
    assortments: assortmentsOf(catalog, warranties.products),
    warranties: warranties.table,
    shops: ['norvantaswl1013', 'norvantaswl1020'],
    gifts: {},
    carts: new Map(),
    sessions: new Map(),
    customers: new Map(),
    holders: [],
    documents: [],
    orders: [],
    purchases: 0,
    bankPayments: new Map(),
    transactions: new Map(),
    wrongTries: new Map(),
    signIns: new Map(),
    mails: [],
    conversations: new Map(),
    content: {},
    express: usualRules,
    minutesAhead: 0,
    minutesLate: 0,
    stopsPicking: true,
    faults: [],
    log: [],
    adEvents: [],
    events: [],
  };
}
