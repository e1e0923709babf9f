import type { Clock } from '@/device/clock';
import { takeTurns } from '@/device/takeTurns';
import { watchForSignOut } from '@/framework/storage/sessionCookies';
import * as topToasts from '@/framework/toasts/topToasts';

import { activeSalesChannel } from '../store/activeSalesChannel';
import type { CartStoreAccess, CartStoreState } from './CartStoreState';
import { createPaymentDoubts, type OrdersSince } from './createPaymentDoubts';
import { chooseServicesAgain } from './describeLeftOut';
import type { lineNames } from './lines/lineNames';
import { linesForNewCart } from './lines/linesForNewCart';
import { coveredBy } from './lines/warrantiesOf';
import type { CartItem } from './types';

/** What one cart after another needs outside the store. */
export interface CartLifeDevice {
  clock: Clock;
  /** Gives the id of a new cart, or nothing. */
  openCart(): Promise<string | undefined>;
  /** Has the platform go on with an earlier one, and gives its id. */
  resumeCart(orderFormId: string): Promise<string>;
  ordersSince: OrdersSince;
}

/** What keeps the cart in step with the platform's, as far as its life needs that. */
interface InStep {
  names: ReturnType<typeof lineNames>;
  connected(): Promise<void>;
  /** Has the platform's cart emptied: nobody gets it any more. */
  emptyLeft(orderFormId: string): void;
  /** The customer gets less than they wished for, and must look before they pay. */
  onLoss(): void;
}

export const notInCheckout = { checkoutCart: undefined, checkoutSince: undefined };

/** All that belongs to one cart of the platform. */
export const emptyCart = {
  ...notInCheckout,
  shownCart: undefined,
  strayAddresses: [],
  items: [],
  queuedItems: [],
  unavailableChangedItems: [],
  isEmptying: false,
  note: undefined,
  isNoteWaiting: false,
  hasReadFailed: false,
} satisfies Partial<CartStoreState>;

export const isNew = ({ uniqueId }: CartItem) => !uniqueId || uniqueId.startsWith('temp-');

/** The lines that the platform has never had of a cart. Warranties are where their products are. */
const chosenSince = (items: CartItem[]): CartItem[] =>
  items.filter((line) => {
    const product = line.isWarranty ? coveredBy(line, items) : line;
    return !!product && isNew(product);
  });

/** Which cart of the platform the customer has: it is opened, moved, paid and left here. */
export function createCartLife(
  { clock, openCart, resumeCart, ordersSince }: CartLifeDevice,
  store: CartStoreAccess,
  { names, connected, emptyLeft, onLoss }: InStep,
) {
  const { get, set, restored } = store;
  const doubts = createPaymentDoubts(ordersSince, store, tellOfLostServices);
  let isCheckoutOpen = false;

  function enterCheckout(checkoutCart: string) {
    isCheckoutOpen = true;
    const { checkoutCart: before, checkoutSince } = get();
    // Who comes a second time may have paid at the first.
    const isFirst = before !== checkoutCart;
    const since = isFirst ? Date.now() : checkoutSince;
    // Who has emptied it before has seen what is in it now.
    set({ checkoutCart, checkoutSince: since, isEmptying: false });
    return () => {
      isCheckoutOpen = false;
    };
  }

  /** What the next cart begins with. */
  function takeAlong(items: CartItem[], note?: string) {
    const { ids, ...lines } = linesForNewCart(items);
    names.learn(ids);
    return { ...emptyCart, ...lines, note, isNoteWaiting: !!note };
  }

  /**
   * The platform has forgotten the cart. Its lines wait for the next one, unless it was in the checkout: then they may
   * be paid, and wait until somebody knows.
   */
  function leaveCart() {
    const { items, orderFormId, checkoutCart, note } = get();
    if (orderFormId !== checkoutCart) {
      set({ ...takeAlong(items, note), orderFormId: undefined });
      tellOfLostServices(items);
      return;
    }
    // The checkout goes by its id until the order is confirmed.
    if (!isCheckoutOpen) setAside();
  }

  function setAside() {
    const { items, orderFormId, checkoutSince = 0, note, perhapsPaid } = get();
    const chosen = chosenSince(items);
    const inDoubt = items.filter((line) => !isNew(line) && !line.isGift && !chosen.includes(line));
    const cart = { orderFormId: orderFormId!, since: checkoutSince, items: inDoubt, note };
    set({
      ...takeAlong(chosen),
      orderFormId: undefined,
      leftCart: orderFormId,
      perhapsPaid: inDoubt.length > 0 ? [...perhapsPaid, cart] : perhapsPaid,
    });
    onLoss();
    ensureCart();
    doubts.findPayment();
  }

  /** Nobody may pay believing that they still get them. */
  function tellOfLostServices(items: CartItem[]) {
    if (!items.some(({ selectedOffering }) => selectedOffering)) return;
    onLoss();
    topToasts.explain(`Tuvimos que renovar tu carrito. ${chooseServicesAgain}`);
  }

  function leavePaidCart(paid: string) {
    const { orderFormId, perhapsPaid } = get();
    if (perhapsPaid.some((cart) => cart.orderFormId === paid)) {
      set({ perhapsPaid: perhapsPaid.filter((cart) => cart.orderFormId !== paid) });
    }
    if (orderFormId !== paid) return;
    isCheckoutOpen = false;
    set({ ...emptyCart, tempQuantity: {}, orderFormId: undefined, leftCart: paid });
  }

  /** One after another: the platform goes by the cart that it has opened last. */
  const opensInTurn = takeTurns();
  let opening: Promise<void> | undefined;

  async function ensureCart() {
    await restored();
    if (get().orderFormId) return get().orderFormId;
    opening ??= opensInTurn(openFirst).finally(() => {
      opening = undefined;
    });
    await opening;
    return get().orderFormId;
  }

  async function openFirst() {
    // Another one can have come meanwhile.
    if (get().orderFormId) return;
    const opened = await forThisCustomer(openCart);
    if (opened && !get().orderFormId) get().saveOrderFormId(opened);
  }

  /** Nothing when they have signed out meanwhile: it is a cart of the store where they were. */
  async function forThisCustomer(open: () => Promise<string | undefined>) {
    const hasSignedOut = watchForSignOut();
    const orderFormId = await open();
    return hasSignedOut() ? undefined : orderFormId;
  }

  let nextTry: unknown;

  /** Has a cart opened for changes that have none, however often the platform must be asked. */
  async function openForChanges() {
    if (get().orderFormId || get().queuedItems.length === 0) return;
    await connected();
    if (await ensureCart()) return;
    clock.clearTimeout(nextTry);
    nextTry = clock.setTimeout(openForChanges, 10_000);
  }

  let departures = 0;

  function watchForLeaving() {
    const before = departures;
    return () => departures !== before;
  }

  const moveToStore = (salesChannel: number, open: () => Promise<string | undefined>) =>
    opensInTurn(async () => {
      await restored();
      const orderFormId = await forThisCustomer(open);
      if (!orderFormId) return false;
      departures++;
      set({ ...emptyCart, tempQuantity: {}, perhapsPaid: [], orderFormId, salesChannel });
      return true;
    });

  const moveToAccount = (email?: string) =>
    opensInTurn(async () => {
      await restored();
      const kept = keptFor(email);
      // They may be paying it by now, and the platform place the order any moment.
      const isBeingPaid = () => !!get().checkoutCart;
      if (isBeingPaid()) return false;
      const orderFormId = await forThisCustomer(
        kept ? () => resumeCart(kept.orderFormId) : openCart,
      );
      if (!orderFormId || isBeingPaid()) return false;
      const { items, note } = get();
      const marks = kept && { ...kept.marks, keptCart: undefined, leftCart: undefined };
      set({ ...takeAlong(items, note), ...marks, orderFormId });
      tellOfLostServices(items);
      if (kept) get().syncingOrderForm();
      else if (get().queuedItems.length > 0) get().syncQueue();
      return true;
    });

  /** The cart that waits for this customer. Somebody else's is forgotten. */
  function keptFor(email?: string): CartStoreState['keptCart'] {
    const { keptCart } = get();
    if (!keptCart || !email) return undefined;
    if (keptCart.email !== email) set({ keptCart: undefined });
    const isTheirs = keptCart.email === email && keptCart.salesChannel === activeSalesChannel();
    return isTheirs ? keptCart : undefined;
  }

  async function keepCart(email?: string) {
    await restored();
    const { orderFormId, checkoutCart, checkoutSince } = get();
    if (!orderFormId || !email) return;
    const marks = { checkoutCart, checkoutSince };
    set({ keptCart: { orderFormId, email, salesChannel: activeSalesChannel(), marks } });
  }

  async function forgetCustomer() {
    await restored();
    const { orderFormId, keptCart, checkoutCart } = get();
    const isLost = !!orderFormId && orderFormId !== keptCart?.orderFormId;
    departures++;
    set({
      ...emptyCart,
      tempQuantity: {},
      perhapsPaid: [],
      orderFormId: undefined,
      leftCart: orderFormId,
      salesChannel: undefined,
      isCustomers: false,
      user: undefined,
      // An earlier one isn't waited for any more by who signs out themselves.
      keptCart: isLost ? undefined : keptCart,
    });
    // One that was in the checkout may be about to become an order.
    if (isLost && orderFormId !== checkoutCart) emptyLeft(orderFormId);
  }

  return {
    actions: {
      ...doubts,
      ensureCart,
      moveToStore,
      moveToAccount,
      keepCart,
      forgetCustomer,
      watchForLeaving,
      enterCheckout,
      leavePaidCart,
    },
    leaveCart,
    openForChanges,
  };
}
