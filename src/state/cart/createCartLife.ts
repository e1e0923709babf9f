import type { Clock } from '@/device/clock';
import { takeTurns } from '@/device/takeTurns';
import { watchValue } from '@/device/watchValue';
import { watchForSignOut } from '@/framework/storage/sessionCookies';
import * as topToasts from '@/framework/toasts/topToasts';

import { isBought } from '../orders/isBought';
import type { CartStoreAccess, CartStoreState } from './CartStoreState';
import { isTooOld } from './cartAge';
import { createKeptCarts } from './createKeptCarts';
import { createPaymentDoubts, type OrdersSince } from './createPaymentDoubts';
import { chooseServicesAgain } from './describeLeftOut';
import { emptyCart } from './emptyCart';
import { isKeptFor, withoutBought } from './keptCarts';
import type { lineNames } from './lines/lineNames';
import { linesForNewCart } from './lines/linesForNewCart';
import { coveredBy } from './lines/warrantiesOf';
import type { CartItem } from './types';

/** What opening and changing carts needs from outside the store. */
export interface CartLifeDevice {
  clock: Clock;
  /** Gives the id of a new cart, or nothing. The cart `kept` waits for the customer in the other store. */
  openCart(kept?: string): Promise<string | undefined>;
  /** Has the platform go on with an earlier cart, and gives its id. */
  resumeCart(orderFormId: string): Promise<string>;
  /** Has the platform's web pages show that cart again, after another one was opened. */
  showCart(orderFormId: string): Promise<void>;
  ordersSince: OrdersSince;
}

/** What opening, changing and leaving carts needs of their synchronization. */
interface InStep {
  names: ReturnType<typeof lineNames>;
  connected(): Promise<void>;
  doubtCart(): void;
  /** Has the platform's cart emptied: nobody gets it any more. */
  emptyLeft(orderFormId: string): void;
  /** The customer gets something else than they have seen, and must look before they pay. */
  onLoss(): void;
}

export const isNew = ({ uniqueId }: CartItem) => !uniqueId || uniqueId.startsWith('temp-');

/** The lines of a cart that the platform has never had. A warranty counts with its product. */
const chosenSince = (items: CartItem[]): CartItem[] =>
  items.filter((line) => {
    const product = line.isWarranty ? coveredBy(line, items) : line;
    return !!product && isNew(product);
  });

const isInCheckout = ({ orderFormId, checkoutCart }: CartStoreState): boolean =>
  !!orderFormId && orderFormId === checkoutCart;

/** Which cart of the platform the customer has: it is opened, moved, paid and left here. */
export function createCartLife(
  { clock, openCart, resumeCart, showCart, ordersSince }: CartLifeDevice,
  store: CartStoreAccess,
  { names, connected, doubtCart, emptyLeft, onLoss }: InStep,
) {
  const { get, set, restored } = store;
  const doubts = createPaymentDoubts(ordersSince, store, tellOfLostServices);
  /** Carts are opened one after another: the platform uses the one that it has opened last. */
  const opensInTurn = takeTurns();
  const { keepCart, waitingFor, resume, resumeFor, resumeKept, bringBack, forgetKept } =
    createKeptCarts(store, {
      names,
      opensInTurn,
      openCart,
      resumeCart,
      moveTo,
      renew,
      onLoss,
    });
  let isCheckoutOpen = false;

  function enterCheckout(checkoutCart: string) {
    isCheckoutOpen = true;
    const { orderFormId, checkoutCart: before, checkoutSince } = get();
    // A page that stayed open can still be of a cart that was left meanwhile.
    if (checkoutCart === orderFormId) {
      // On a second visit the time of the first one counts: the customer may have paid then.
      const isFirst = before !== checkoutCart;
      const since = isFirst ? Date.now() : checkoutSince;
      // The customer sees in the checkout what the cart has now: nothing of it is removed any more.
      set({ checkoutCart, checkoutSince: since, isEmptying: false });
    }
    return () => {
      isCheckoutOpen = false;
      // Its page can part lines.
      doubtCart();
    };
  }

  function noteBank(bankCart: string) {
    const { orderFormId, bankCart: before } = get();
    if (bankCart !== orderFormId || bankCart === before) return () => {};
    set({ bankCart });
    return () => {
      if (get().bankCart === bankCart) set({ bankCart: undefined });
    };
  }

  function forgetShown() {
    const { shownCart } = get();
    if (shownCart) set({ shownCart: null });
    return () => {
      // Any other value was set since: the page has opened anew, or the customer has signed in.
      if (shownCart && get().shownCart === null) set({ shownCart });
    };
  }

  /** What the next cart begins with. */
  function takeAlong(items: CartItem[], note?: string) {
    const { ids, ...lines } = linesForNewCart(items);
    names.learn(ids);
    return { ...emptyCart, ...lines, note, isNoteWaiting: !!note };
  }

  /**
   * What the next cart begins with after this one, which nobody can have any more: its lines, unless it was in the
   * checkout. Then they may be paid, and wait until that is known.
   */
  function renew(cart: CartStoreState): Partial<CartStoreState> {
    const { items, note } = cart;
    if (isInCheckout(cart)) return { ...doubt(cart), ...takeAlong(chosenSince(items)) };
    tellOfLostServices(items);
    return takeAlong(items, note);
  }

  /** The platform has forgotten the cart. */
  function leaveCart() {
    const cart = get();
    const mayBePaid = isInCheckout(cart);
    // An open checkout needs the cart's id until the order is confirmed.
    if (mayBePaid && isCheckoutOpen && !isTooOld(cart)) return;
    set({ ...renew(cart), orderFormId: undefined });
    // The cookies name the former one until there is another.
    ensureCart();
    if (!mayBePaid) return;
    onLoss();
    doubts.findPayment();
  }

  /** Leaves a cart that may be somebody else's by now, before anything is sent there or shown from it. */
  function leaveOldCart() {
    if (get().orderFormId && isTooOld(get())) leaveCart();
  }

  /**
   * Leaves a cart that the platform still has. It isn't paid, so these `items` wait for the next one, also after it was in
   * the checkout. False while that is open, which needs the cart's id. The former cart stays as it is, for other devices
   * of the customer.
   */
  function moveOn(items = get().items): boolean {
    const { orderFormId, checkoutCart, note, keptCarts } = get();
    if (!orderFormId || (isCheckoutOpen && orderFormId === checkoutCart)) return false;
    set({
      ...takeAlong(items, note),
      orderFormId: undefined,
      // After a sign-out that was broken off the present cart is among the kept ones too.
      keptCarts: keptCarts.filter((cart) => cart.orderFormId !== orderFormId),
    });
    ensureCart();
    tellOfLostServices(items);
    return true;
  }

  /** Does so with a cart with which nobody can buy anything, and has it emptied. */
  function replaceCart(items?: CartItem[]): boolean {
    const { orderFormId } = get();
    const hasLeft = moveOn(items);
    // A payment that is still under way is refused then: its goods may be paid with the next cart.
    if (hasLeft) emptyLeft(orderFormId!);
    return hasLeft;
  }

  /**
   * Leaves a cart that the platform can't empty, if the customer has: only what they have chosen since comes along.
   * Some carts can't be loaded any more, such as one with a service that was taken out of the catalogue.
   */
  function leaveEmptied(): boolean {
    const { items } = get();
    const isEmptied = items.every((line) => isNew(line) || !isBought(line));
    return isEmptied && replaceCart(chosenSince(items));
  }

  /** The changes that put a cart from the checkout among the `perhapsPaid`, about which the customer is asked. */
  function doubt(cart: CartStoreState): Partial<CartStoreState> {
    if (!isInCheckout(cart)) return {};
    const { items, note, perhapsPaid, keptCarts, orderFormId, checkoutSince = 0 } = cart;
    const chosen = chosenSince(items);
    const inDoubt = items.filter((line) => !isNew(line) && !line.isGift && !chosen.includes(line));
    if (inDoubt.length === 0) return {};
    const doubtful = { orderFormId: orderFormId!, since: checkoutSince, items: inDoubt, note };
    return {
      perhapsPaid: [...perhapsPaid, doubtful],
      keptCarts: withoutBought(keptCarts, inDoubt),
    };
  }

  /** Says that the chosen services are gone with the old cart, so that nobody pays expecting them. */
  function tellOfLostServices(items: CartItem[]) {
    if (!items.some(({ selectedOffering }) => selectedOffering)) return;
    onLoss();
    topToasts.explain(`Tuvimos que renovar tu carrito. ${chooseServicesAgain}`);
  }

  function leavePaidCart(paid: string) {
    const { orderFormId, perhapsPaid, items } = get();
    const isOther = (cart: { orderFormId?: string }) => cart.orderFormId !== paid;
    if (!perhapsPaid.every(isOther)) set({ perhapsPaid: perhapsPaid.filter(isOther) });
    // A paid cart may also be among the kept ones: a sign-in can run out while its customer pays.
    const keptCarts = get().keptCarts.filter(isOther);
    set({ keptCarts });
    if (orderFormId !== paid) return;
    isCheckoutOpen = false;
    set({
      ...emptyCart,
      tempQuantity: {},
      orderFormId: undefined,
      keptCarts: withoutBought(keptCarts, items),
    });
  }

  let opening: Promise<void> | undefined;

  async function ensureCart() {
    await restored();
    leaveOldCart();
    if (get().orderFormId) return get().orderFormId;
    opening ??= opensInTurn(openFirst).finally(() => {
      opening = undefined;
    });
    await opening;
    return get().orderFormId;
  }

  async function openFirst() {
    // A cart may have come while this one waited for its turn.
    if (get().orderFormId) return;
    if (await bringBack()) return;
    const opened = await forThisCustomer(openCart);
    if (opened && !get().orderFormId) get().saveOrderFormId(opened);
  }

  /**
   * Opens a cart and gives its id; nothing when the customer has signed out meanwhile, as it is for the store they were
   * in.
   */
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

  /** How often the customer has left store or account. */
  let departures = 0;

  const moveToStore: CartStoreState['moveToStore'] = (salesChannel, open, { unasked } = {}) =>
    opensInTurn(async () => {
      await restored();
      const orderFormId = await forThisCustomer(open);
      if (!orderFormId) return false;
      departures++;
      const inDoubt = unasked ? doubt(get()) : { perhapsPaid: [] };
      const cart = { ...emptyCart, orderFormId, openedAt: Date.now(), salesChannel };
      set({ ...inDoubt, ...cart, tempQuantity: {} });
      resumeKept();
      return true;
    });

  /**
   * Moves to the cart that `open` gives, which has what `begin` says. False when it can't be had, and when the customer
   * may be paying the present one by now.
   */
  async function moveTo(
    open: () => Promise<string | undefined>,
    begin: () => Partial<CartStoreState> | undefined,
  ): Promise<boolean> {
    if (get().checkoutCart) return false;
    const orderFormId = await forThisCustomer(open);
    if (!orderFormId) return false;
    const { checkoutCart, items } = get();
    if (checkoutCart) {
      await showCart(checkoutCart);
      return false;
    }
    const next = begin();
    if (!next) return false;
    set({ ...next, orderFormId, openedAt: next.openedAt ?? Date.now() });
    tellOfLostServices(items);
    // While it was opened the session may have been mended, with the present cart of then.
    await showCart(orderFormId);
    return true;
  }

  const moveToAccount = (email?: string) =>
    opensInTurn(async () => {
      await restored();
      // After a sign-in the platform may send a cart to an address of the profile, which the customer hasn't chosen.
      set({ shownCart: undefined });
      const hasSignedOut = watchForSignOut();
      const kept = waitingFor(email);
      const hasMoved = await (kept ? resume(kept) : moveToNew(email));
      if (!hasSignedOut()) resumeFor(email);
      return hasMoved;
    });

  /** Moves to a new cart, with what the customer has chosen. */
  async function moveToNew(email?: string): Promise<boolean> {
    const elsewhere = get().keptCarts.find(
      (cart) => cart.orderFormId && isKeptFor(cart, email) && !isTooOld(cart.known),
    );
    const open = () => openCart(elsewhere?.orderFormId);
    const hasMoved = await moveTo(open, () => takeAlong(get().items, get().note));
    if (hasMoved && get().queuedItems.length > 0) get().syncQueue();
    return hasMoved;
  }

  async function forgetCustomer() {
    await restored();
    const cart = get();
    const { orderFormId, keptCarts } = cart;
    const isLost = !!orderFormId && !keptCarts.some((kept) => kept.orderFormId === orderFormId);
    departures++;
    set({
      ...emptyCart,
      tempQuantity: {},
      perhapsPaid: [],
      orderFormId: undefined,
      salesChannel: undefined,
      isCustomers: false,
      user: undefined,
    });
    forgetKept();
    // One that was in the checkout may be about to become an order, and a very old one may be somebody else's.
    if (isLost && !isInCheckout(cart) && !isTooOld(cart)) emptyLeft(orderFormId);
  }

  return {
    actions: {
      ...doubts,
      ensureCart,
      moveToStore,
      moveToAccount,
      resumeFor,
      keepCart,
      forgetCustomer,
      watchForDeparture: () => watchValue(() => departures),
      enterCheckout,
      noteShown: (shownCart: string) => set({ shownCart, bankCart: undefined }),
      noteBank,
      forgetShown,
      leavePaidCart,
    },
    leaveCart,
    leaveOldCart,
    moveOn,
    replaceCart,
    leaveEmptied,
    openForChanges,
    resumeKept,
  };
}
