import type { takeTurns } from '@/device/takeTurns';
import * as topToasts from '@/framework/toasts/topToasts';

import { activeSalesChannel } from '../store/activeSalesChannel';
import { isTooOld } from './cartAge';
import type { CartStoreAccess, CartStoreState, KeptCart } from './CartStoreState';
import { isKeptFor, joinKept, keep } from './keptCarts';
import type { lineNames } from './lines/lineNames';

/** What kept carts need of the one that the customer has. */
interface PresentCart {
  names: ReturnType<typeof lineNames>;
  opensInTurn: ReturnType<typeof takeTurns>;
  openCart(): Promise<string | undefined>;
  /** Has the platform go on with an earlier cart, and gives its id. */
  resumeCart(orderFormId: string): Promise<string>;
  /** Moves to the cart that `open` gives, which has what `begin` says. False when it can't be had. */
  moveTo(
    open: () => Promise<string | undefined>,
    begin: () => Partial<CartStoreState> | undefined,
  ): Promise<boolean>;
  /** What a new cart begins with in the place of this one. */
  renew(cart: CartStoreState): Partial<CartStoreState>;
  /** The customer gets something else than they have seen, and must look before they pay. */
  onLoss(): void;
}

/** Keeps the carts of customers whose sign-in has run out, and gives them back when they have signed in again. */
export function createKeptCarts(
  { get, set, restored }: CartStoreAccess,
  { names, opensInTurn, openCart, resumeCart, moveTo, renew, onLoss }: PresentCart,
) {
  /** The e-mail address of the customer who gets their kept carts back. */
  let returned: string | undefined;

  const here = () => get().salesChannel ?? activeSalesChannel();

  async function keepCart(email?: string) {
    await restored();
    returned = undefined;
    const { orderFormId, keptCarts, items, perhapsPaid } = get();
    // The platform may just have lost the cart: then its goods wait for the next one.
    if (!email || !(orderFormId || items.length > 0 || perhapsPaid.length > 0)) return;
    const others = keptCarts.filter((cart) => !orderFormId || cart.orderFormId !== orderFormId);
    const kept = { orderFormId, email, salesChannel: here(), known: keep(get()) };
    set({ keptCarts: [kept, ...others] });
  }

  /** The kept cart that a customer can have back in the store where they are. */
  const waitingFor = (email?: string) =>
    get().keptCarts.find(
      (cart) =>
        isKeptFor(cart, email) &&
        cart.salesChannel === here() &&
        // A kept cart can still be the present one, when the app was closed before the sign-out.
        (!cart.orderFormId || cart.orderFormId !== get().orderFormId),
    );

  /**
   * Goes back to a kept cart, and adds to it what the customer has chosen since. Where the platform has none that is
   * surely theirs, all that goes into a new one.
   */
  async function resume({ orderFormId, email, salesChannel, known }: KeptCart): Promise<boolean> {
    const earlier = isTooOld(known) ? undefined : orderFormId;
    function begin() {
      const { keptCarts } = get();
      const kept = keptCarts.find(
        (cart) =>
          cart.orderFormId === orderFormId &&
          cart.salesChannel === salesChannel &&
          isKeptFor(cart, email),
      );
      // It was paid meanwhile.
      if (!kept) return undefined;
      const { ids, ...cart } = joinKept(kept, get());
      names.learn(ids);
      onLoss();
      const next = { ...cart, keptCarts: keptCarts.filter((cart) => cart !== kept) };
      return earlier ? next : { ...next, ...renew({ ...get(), ...next, orderFormId }) };
    }
    if (!(await moveTo(earlier ? () => resumeCart(earlier) : openCart, begin))) return false;
    get().syncingOrderForm();
    return true;
  }

  function resumeFor(email?: string) {
    returned = email;
    resumeKept();
  }

  /**
   * Gives the customer a kept cart back, if one can be had now: no other one is in the checkout, and they are in its
   * store.
   */
  function resumeKept() {
    if (waitingFor(returned)) opensInTurn(bringBack);
  }

  /**
   * Gives the customer a kept cart back, and tells them of what was in it, as they may have forgotten it. False when
   * none waits for them.
   */
  async function bringBack(): Promise<boolean> {
    const kept = waitingFor(returned);
    if (!kept) return false;
    const hasResumed = await resume(kept);
    if (hasResumed && kept.known.items.length > 0) {
      topToasts.tell('Recuperamos tu carrito anterior. Revísalo antes de pagar.', {
        type: 'success',
        visibilityTime: 5000,
      });
    }
    return true;
  }

  /** Customers who sign out themselves lose their kept carts. */
  function forgetKept() {
    set({ keptCarts: get().keptCarts.filter((cart) => !isKeptFor(cart, returned)) });
    returned = undefined;
  }

  return { keepCart, waitingFor, resume, resumeFor, resumeKept, bringBack, forgetKept };
}
