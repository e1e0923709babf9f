import type { Clock } from '@/device/clock';
import { takeTurns } from '@/device/takeTurns';
import { watchForSignOut } from '@/framework/storage/sessionCookies';
import * as topToasts from '@/framework/toasts/topToasts';

import { activeSalesChannel } from '../store/activeSalesChannel';
import type { CartStoreAccess, CartStoreState, KeptCart } from './CartStoreState';
import { createPaymentDoubts, type OrdersSince } from './createPaymentDoubts';
import { chooseServicesAgain } from './describeLeftOut';
import { joinLines, withoutBought } from './lines/keptLines';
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
  /** The customer gets something else than they have seen, and must look before they pay. */
  onLoss(): void;
}

export const notInCheckout = { checkoutCart: undefined, checkoutSince: undefined };

/** All that belongs to one cart of the platform. */
export const emptyCart = {
  ...notInCheckout,
  shownCart: undefined,
  items: [],
  queuedItems: [],
  unavailableChangedItems: [],
  isEmptying: false,
  note: undefined,
  isNoteWaiting: false,
  hasReadFailed: false,
} satisfies Partial<CartStoreState>;

const contentOf = (cart: CartStoreState): Partial<CartStoreState> =>
  Object.fromEntries(
    Object.keys(emptyCart).map((field) => [field, cart[field as keyof CartStoreState]]),
  );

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
    const { items, orderFormId } = get();
    set({
      ...doubt(),
      ...takeAlong(chosenSince(items)),
      orderFormId: undefined,
      leftCart: orderFormId,
    });
    onLoss();
    ensureCart();
    doubts.findPayment();
  }

  /** Has the customer asked about the goods of a cart that went to the checkout. */
  function doubt(): Partial<CartStoreState> {
    const { items, orderFormId, checkoutCart, checkoutSince = 0, note, perhapsPaid } = get();
    if (!orderFormId || orderFormId !== checkoutCart) return {};
    const chosen = chosenSince(items);
    const inDoubt = items.filter((line) => !isNew(line) && !line.isGift && !chosen.includes(line));
    if (inDoubt.length === 0) return {};
    const cart = { orderFormId, since: checkoutSince, items: inDoubt, note };
    return { perhapsPaid: [...perhapsPaid, cart], keptCart: keptWithout(inDoubt) };
  }

  /** The cart that waits, without what its customer has bought meanwhile. A guest is taken for them. */
  function keptWithout(bought: CartItem[]): KeptCart | undefined {
    const { keptCart } = get();
    if (!keptCart) return undefined;
    const lines = withoutBought({ ...emptyCart, ...keptCart.marks }, bought);
    return { ...keptCart, marks: { ...keptCart.marks, ...lines } };
  }

  /** Nobody may pay believing that they still get them. */
  function tellOfLostServices(items: CartItem[]) {
    if (!items.some(({ selectedOffering }) => selectedOffering)) return;
    onLoss();
    topToasts.explain(`Tuvimos que renovar tu carrito. ${chooseServicesAgain}`);
  }

  function leavePaidCart(paid: string) {
    const { orderFormId, perhapsPaid, items } = get();
    if (perhapsPaid.some((cart) => cart.orderFormId === paid)) {
      set({ perhapsPaid: perhapsPaid.filter((cart) => cart.orderFormId !== paid) });
    }
    // The sign-in ran out while they were paying.
    if (get().keptCart?.orderFormId === paid) set({ keptCart: undefined });
    if (orderFormId !== paid) return;
    isCheckoutOpen = false;
    const keptCart = keptWithout(items);
    set({ ...emptyCart, tempQuantity: {}, orderFormId: undefined, leftCart: paid, keptCart });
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
    if (dueCart()) {
      await moveOn();
      return;
    }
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

  const moveToStore: CartStoreState['moveToStore'] = (salesChannel, open, { unasked } = {}) =>
    opensInTurn(async () => {
      await restored();
      const orderFormId = await forThisCustomer(open);
      if (!orderFormId) return false;
      departures++;
      const inDoubt = unasked ? doubt() : { perhapsPaid: [] };
      set({ ...inDoubt, ...emptyCart, tempQuantity: {}, orderFormId, salesChannel });
      resumeKept();
      return true;
    });

  const moveToAccount = (email?: string) =>
    opensInTurn(async () => {
      await restored();
      const { keptCart } = get();
      // The platform may send the cart of a customer whom it knows to an address of their profile.
      set({ shownCart: undefined });
      if (keptCart) set({ keptCart: { ...keptCart, isDue: keptCart.email === email } });
      return moveOn();
    });

  /** The cart that waits for this customer. */
  function dueCart(): KeptCart | undefined {
    const { keptCart, salesChannel } = get();
    if (!keptCart?.isDue) return undefined;
    return keptCart.salesChannel === (salesChannel ?? activeSalesChannel()) ? keptCart : undefined;
  }

  /** Takes what the customer has chosen along into the cart that waits for them, or else into a new one. */
  async function moveOn(): Promise<boolean> {
    // They may be paying it by now, and the platform place the order any moment.
    const isBeingPaid = () => !!get().checkoutCart;
    if (isBeingPaid()) return false;
    const kept = dueCart();
    const orderFormId = await forThisCustomer(kept ? () => resumeCart(kept.orderFormId) : openCart);
    if (!orderFormId || isBeingPaid()) return false;
    const { items, note, keptCart = kept } = get();
    set({ ...(kept ? joinKept(keptCart!) : takeAlong(items, note)), orderFormId });
    tellOfLostServices(items);
    if (kept) {
      onLoss();
      get().syncingOrderForm();
    } else if (get().queuedItems.length > 0) get().syncQueue();
    return true;
  }

  function joinKept({ marks }: KeptCart): Partial<CartStoreState> {
    const { items, note, perhapsPaid } = get();
    const cart = { ...emptyCart, keptCart: undefined, leftCart: undefined, ...marks };
    const { ids, ...lines } = joinLines(cart, items);
    names.learn(ids);
    return {
      ...cart,
      ...lines,
      // It has been given the address that the app shows now.
      shownCart: undefined,
      perhapsPaid: [...(marks.perhapsPaid ?? []), ...perhapsPaid],
      ...(note && { note, isNoteWaiting: true }),
    };
  }

  /** Gives a customer the cart that waits for them, once they have emptied the other one or come to its store. */
  function resumeKept() {
    if (dueCart()) opensInTurn(async () => !!dueCart() && moveOn());
  }

  async function keepCart(email?: string) {
    await restored();
    const { orderFormId, keptCart, perhapsPaid } = get();
    if (!email) return;
    if (!orderFormId) {
      set({ keptCart: keptCart && { ...keptCart, isDue: false } });
      return;
    }
    // It still waits for them behind this one.
    const next = keptCart?.isDue ? keptCart : undefined;
    const marks = { ...contentOf(get()), perhapsPaid, keptCart: next };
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
      // Who signs out themselves doesn't wait for it any more.
      keptCart: keptCart?.isDue ? undefined : keptCart,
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
    resumeKept,
  };
}
