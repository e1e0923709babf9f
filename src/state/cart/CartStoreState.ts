import type { SettingsStoreContext } from '../store/types';
import type {
  CartItem,
  CartLines,
  CartProduct,
  OfferingRequest,
  PerhapsPaidCart,
  SelectableGifts,
} from './types';

/** What the phone knows of one cart of the platform, and of earlier ones of the same customer. */
export interface KnownCart extends CartLines {
  /** The customer has emptied the cart and the platform hasn't: other lines that turn up there are removed too. */
  isEmptying?: boolean;
  /** The platform's cart that went to the checkout, until the customer has left or emptied it. */
  checkoutCart?: string;
  /** When `checkoutCart` first went there. */
  checkoutSince?: number;
  /**
   * The platform's cart whose page the customer has seen in the checkout, until they sign in or the app gives it
   * another address, when it is null. If the cart goes to another address than the app says, they have chosen that on the
   * page.
   */
  shownCart?: string | null;
  /**
   * The platform's cart whose customer went on from the checkout to a page of others or to another app, or is in one now.
   * They may have paid there, until they are told to look.
   */
  bankCart?: string;
  /** Carts that the platform has forgotten after they were in the checkout, until it is known whether they are paid. */
  perhapsPaid: PerhapsPaidCart[];
  /** When the platform has opened the cart, in milliseconds since 1970. */
  openedAt?: number;
  /** What the customer says about the order. */
  note?: string;
  /** The platform hasn't got `note` yet. */
  isNoteWaiting?: boolean;
  /** The lines that the last full read found unavailable. */
  unavailableChangedItems: CartItem[];
  /** The last full read has failed: the cart needn't be empty when it shows no lines. */
  hasReadFailed?: boolean;
}

export interface KeptCart {
  /** Missing where the sign-in has run out while the goods waited for the next cart. */
  orderFormId?: string;
  email: string;
  salesChannel: number;
  /** What the phone knew of this cart. */
  known: KnownCart;
}

/** What came of adding products. */
export interface Addition {
  /** What the cart has of these products now. */
  taken: CartProduct[];
  /** The products that the customer isn't old enough for. */
  forbidden: CartProduct[];
}

export interface CartStoreState extends KnownCart {
  /** The platform's cart that this one is kept in step with. */
  orderFormId?: string;
  /** The store that the customer has last moved to, by its sales channel. What is in the cart is from there. */
  salesChannel?: number;
  /** Whether the cart belongs to a customer who has signed in: nobody else may get it. */
  isCustomers?: boolean;
  /** The customer's orders are being read, to find out what of `perhapsPaid` is paid. */
  isFindingPayment?: boolean;
  /** The carts of a customer whose sign-in has run out, kept for their next sign-in. The latest is the first. */
  keptCarts: KeptCart[];
  /** What quantity selectors stand at before their products are put into the cart, by SKU. */
  tempQuantity: Record<string, number>;
  /** Gifts of which the customer may choose one. Nothing sets them yet. */
  selectableGifts?: SelectableGifts[];
  /** The timer that starts the next synchronization. */
  globalTimer?: unknown;
  /** The platform's cart is being read or changed. */
  isSyncing: boolean;
  /** The stores' settings as the last store switch handed them over. */
  contextStorage?: SettingsStoreContext;
  /** The signed-in customer, for error reports. */
  user?: Record<string, any> | null;

  /** Resolves once the cart is what an earlier run of the app has left. */
  restored(): Promise<void>;
  saveUser(user: CartStoreState['user']): void;
  /**
   * Changes which cart of the platform this is. Another one than before starts empty: lines of one are never
   * sent to another. The address machine hears of it too.
   */
  saveOrderFormId(orderFormId: string | undefined): void;
  /** The id of the customer's cart, which is opened if there is none. Nothing when the platform gives none. */
  ensureCart(): Promise<string | undefined>;
  /**
   * Leaves the cart for a new one in another store, whose id `open` gives. Without an id nothing changes, and the
   * answer is false. Goods that may be paid are forgotten, unless the customer is moved `unasked`.
   */
  moveToStore(
    salesChannel: number,
    open: () => Promise<string | undefined>,
    options?: { unasked?: boolean },
  ): Promise<boolean>;
  /**
   * Moves what somebody has chosen as a guest into a new cart, or into the one that was kept for them, right after they
   * signed in. False when the platform gives none, and when the present one is in the checkout and may be paid: then it
   * stays, and a kept one waits until it is paid, emptied or lost.
   */
  moveToAccount(email?: string): Promise<boolean>;
  /**
   * Gives the customer with that e-mail address their kept carts, each as soon as they are in its store and have no
   * other one in the checkout. Without an address all stay kept.
   */
  resumeFor(email?: string): void;
  /** Keeps the cart for the customer's next sign-in, before a sign-out that they haven't asked for. */
  keepCart(email?: string): Promise<void>;
  /** Clears the cart after a sign-out: what the customer had in it is for nobody else. */
  forgetCustomer(): Promise<void>;
  /** Gives a function that tells later whether the customer has left store or account since this call. */
  watchForDeparture(): () => boolean;
  setContextStorage(context: SettingsStoreContext): void;
  setUnavailableChangedItems(lines: CartItem[]): void;
  /** Stores the quantity, or the product's limit where it is lower, and gives what it stored. */
  setTempQuantity(id: string, quantity: number, product?: CartProduct): number;

  /**
   * Adds products; one that the cart has already takes the new quantity. With `skipToast` the caller tells the customer
   * what was added and what their age forbids. Any other refusal they hear of in any case.
   */
  addItem(
    products: CartProduct | CartProduct[],
    options?: { skipToast?: boolean },
  ): Promise<Addition>;
  /** The key is a line's `uniqueId` or its SKU. */
  removeItem(key: string): boolean;
  /** Adds a unit to a line, up to the `stock` that a card knows of: lines from the platform don't tell theirs. */
  incrementQuantity(uniqueId: string, stock?: number): Promise<boolean>;
  /** Takes a unit from a line, down to the last one. */
  decrementQuantity(uniqueId: string): boolean;
  /** Heeds the store's limit alone; `updateCartItem` heeds the product's too. */
  updateQuantity(key: string, quantity: number): Promise<boolean>;
  /** False when the product is refused. 0 units remove it. */
  updateCartItem(product: CartProduct, quantity?: number): Promise<boolean>;
  clearCart(): void;
  /**
   * Notes that the customer can pay this cart from now on, if it is still the present one. The platform forgets a paid
   * one, and its goods mustn't go into the next. Gives what to call when the customer leaves the checkout; the order can
   * be placed after that, too.
   */
  enterCheckout(orderFormId: string): () => void;
  /**
   * Notes that the customer sees this cart's page in the checkout, where they can choose another address. They have been
   * told of an earlier visit to their bank then.
   */
  noteShown(orderFormId: string): void;
  /**
   * Notes that the customer goes on from this cart's checkout to where they may pay, if it is still the present one. Gives
   * what to call when they haven't. A note from before stays.
   */
  noteBank(orderFormId: string): () => void;
  /**
   * Is called before the app sends the cart another address, which isn't taken for one that was chosen on the page then.
   * Gives what to call when the platform refuses that address.
   */
  forgetShown(): () => void;
  /**
   * Clears the cart once an order has been placed with it, also of changes that weren't sent yet. What the customer
   * chooses from now on waits for the next cart.
   */
  leavePaidCart(orderFormId: string): void;
  /** Takes out of `perhapsPaid` what the customer's orders have paid for. */
  findPayment(): Promise<void>;
  /**
   * Puts the goods of the first cart in `perhapsPaid` back into this one. False when it doesn't take them; the customer
   * has heard why.
   */
  takeBack(): Promise<boolean>;
  /** Forgets the first cart in `perhapsPaid`: the customer says that it is paid. */
  confirmPaid(): void;
  /** The platform may have changed the cart: the next change reads it first, so that nothing is bought twice. */
  doubtCart(): void;
  /**
   * Sends the waiting changes at once. True when the platform has the cart that the customer sees; false after a
   * failure, or with fewer units than they wished for, which they must see before they pay. Of the lines `agreedTo`
   * fewer units are fine. With `isReadLater` a read of the cart isn't waited for: the caller settles once more at the
   * end. A read that is under way is enough then, if nobody has changed the cart since it began.
   */
  settle(options?: { agreedTo?: string[]; isReadLater?: boolean }): Promise<boolean>;
  /**
   * Gives a function that tells later whether the customer has got less than they wished for since this call. They have
   * heard of it, and must look before they pay.
   */
  watchForLoss(): () => boolean;
  /**
   * Gives a function that tells later whether the platform turned out to have other units than the customer saw since
   * this call, or to lack a service: a change was carried out late, or the cart was changed elsewhere. Nobody has told
   * them.
   */
  watchForChange(): () => boolean;
  /**
   * Has a line sold with this one of its `offerings`, or with none, as soon as the platform has the line. True when
   * that is so: a refusal leaves what was chosen before. Screens call the function `chooseOffering` of the module of
   * that name.
   */
  chooseOffering(
    uniqueId: string,
    offeringId: string | undefined,
    request: OfferingRequest,
  ): Promise<boolean>;

  getTotalPrice(): string;
  getTotalQuantity(): number;
  /** Finds a line by its `uniqueId`, also by one that it had before. */
  getLineById(uniqueId: string): CartItem | undefined;
  getQuantityById(uniqueId: string): number;

  /** Has the changes sent once no other has come for two seconds. */
  syncQueue(): void;
  syncWithBackend(): Promise<void>;
  /** Reads the whole cart anew from the platform. */
  syncingOrderForm(): Promise<void>;
}

/** What the store's actions are made with: its state, and word of when that is restored. */
export interface CartStoreAccess {
  get(): CartStoreState;
  set(change: Partial<CartStoreState>): void;
  /** Resolves once the store has what an earlier run left. */
  restored(): Promise<void>;
}
