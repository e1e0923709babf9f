import type { CompiledHooks } from '@/framework/documents';
import { stateMachines } from '@/framework/machines/stateMachines';
import { watchForLeaving } from '@/framework/navigation/watchForLeaving';
import { ask, patience } from '@/framework/requests/ask';
import { askHook } from '@/framework/requests/askHook';
import { beginWithin } from '@/framework/requests/beginWithin';
import { watchForSignOut } from '@/framework/storage/sessionCookies';
import { beginTrace } from '@/framework/telemetry/beginTrace';
import * as topToasts from '@/framework/toasts/topToasts';

import { attachAddress } from '../address/attachAddress';
import { chosenAddress } from '../address/chosenAddress';
import { forgetCoverage } from '../address/validateVrumoCoverage';
import { openOrderForm } from '../cart/requests/createCartFetch';
import { useCartStore } from '../cart/useCartStore';
import { validateVrumoAvailability } from '../customer/validateVrumoAvailability';
import { pointOf } from '../places/pointOf';
import { createSessionFetch } from '../session/createSessionFetch';
import { mendSession, sessionChannels } from '../session/mendSession';
import { sessionInTurn } from '../session/sessionInTurn';
import { shoppingPlace } from '../session/shoppingPlace';
import { expressChannel, isExpressActive, mainChannel } from '../store/activeSalesChannel';
import {
  admitToExpress,
  isInCoverage,
  type Obstacle,
  reasonToClose,
  tellObstacle,
} from '../store/admitToExpress';

let last: { toExpress: boolean; outcome: Promise<boolean> } | undefined;

interface ChangeOptions {
  /** The app moves the customer by itself: they haven't given up what they may be paying. */
  unasked?: boolean;
}

/**
 * Moves the customer to the other store, with an empty cart: the one way to do so. The new cart stands before the
 * old one is left, and until then nothing has changed. Answers whether the customer is in that store now; if not,
 * they have been told why.
 */
export function changeStore(
  toExpress: boolean,
  hooks: CompiledHooks,
  options?: ChangeOptions,
): Promise<boolean> {
  if (last?.toExpress === toExpress) return last.outcome;
  const started = { toExpress, outcome: changeInTime(toExpress, hooks, options) };
  last = started;
  const end = () => {
    if (last === started) last = undefined;
  };
  started.outcome.then(end, end);
  return started.outcome;
}

/**
 * Why the customer can't go on in the express store, where they are in it. What the phone knows of where that comes can be
 * from another day, so it asks once more. No answer is no reason.
 */
export async function findReasonToLeave(): Promise<Obstacle | undefined> {
  if (!isExpressActive()) return undefined;
  const reason = reasonToClose();
  const point = pointOf(chosenAddress()?.geoCoordinates);
  if (reason || isInCoverage() || !point.length) return reason;
  const hasGone = watchForLeaving();
  forgetCoverage();
  const isKnown = await validateVrumoAvailability();
  // They may have gone on to the checkout by now, or chosen another address.
  return isKnown && !hasGone() && isExpressActive() && !isInCoverage() ? 'uncovered' : undefined;
}

/**
 * Brings a customer back to the main store when the express store has closed, was switched off, or no longer comes to
 * them. True when that has happened: the screen that asked belongs to a store that they aren't in. Who has found the
 * reason already says so: a second answer could be another one.
 */
export async function leaveClosedStore(hooks: CompiledHooks, found?: Obstacle): Promise<boolean> {
  const reason = found ?? (await findReasonToLeave());
  if (!reason || !(await changeStore(false, hooks, { unasked: true }))) return false;
  tellObstacle(reason, { hasLeft: true });
  return true;
}

/**
 * Changes the store, but doesn't wait for long: another change of session or cart may be waiting for a silent platform.
 */
async function changeInTime(
  toExpress: boolean,
  hooks: CompiledHooks,
  options?: ChangeOptions,
): Promise<boolean> {
  const hasSignedOut = watchForSignOut();
  const hasMoved = await beginWithin(
    patience,
    (begin) => sessionInTurn(() => change(toExpress, hooks, begin, options)),
    undefined,
  );
  if (hasMoved === undefined && !hasSignedOut()) {
    // Not awaited: the customer has waited for a weak signal already.
    mendSession();
    topToasts.explain(
      `No pudimos abrir la tienda ${toExpress ? 'Vrumo' : 'Norvanta'}. Tu carrito sigue igual: intenta de nuevo.`,
    );
  }
  return !!hasMoved;
}

/** Nothing when a request has failed, or when it is too late to begin. */
async function change(
  toExpress: boolean,
  hooks: CompiledHooks,
  begin: () => boolean,
  options?: ChangeOptions,
): Promise<boolean | undefined> {
  const stores = stateMachines.getData('settingsStore')?.context;
  const cart = useCartStore.getState();
  if (stores) cart.setContextStorage(stores);
  if (isExpressActive() === toExpress) return true;
  if (toExpress && !admitToExpress()) return false;

  const endTrace = beginTrace('changeStore', {
    norvanta: String(!toExpress),
    vrumo: String(toExpress),
  });
  const sc = toExpress ? expressChannel : mainChannel;
  const hasMoved = await cart
    .moveToStore(sc, async () => (begin() ? openCartIn(sc, hooks) : undefined), options)
    .catch((error) => {
      console.error('The store could not be changed', error);
      return false;
    });
  if (hasMoved) stateMachines.send('cartManager', 'CLEAR_CART', { keepsOrders: true });
  endTrace();
  return hasMoved || undefined;
}

/** A cart of that store for the address that the customer has chosen, with a session that sells from there. */
async function openCartIn(sc: number, hooks: CompiledHooks): Promise<string | undefined> {
  const hasSignedOut = watchForSignOut();
  const cart = await ask((signal) => openOrderForm(sc, signal), { twice: true });
  const { orderFormId, clientProfileData } = cart.came === 'answer' ? cart.answer : {};
  if (!orderFormId || hasSignedOut()) return undefined;

  const shopper = { email: clientProfileData?.email, ...shoppingPlace(sc) };
  await ask((signal) => createSessionFetch(shopper, signal), { twice: true });
  const channels = await sessionChannels();
  const isSessionThere = channels.length > 0 && channels.every((channel) => channel === sc);
  if (!isSessionThere || hasSignedOut()) return undefined;

  const address = chosenAddress();
  if (address) await attachAddress(orderFormId, sc, address, hooks);
  // Nobody waits for this: orders that must say where they come from are told so again before they are paid. It comes
  // last, since the address would wait for its answer: changes of one cart take turns.
  askHook(hooks, 'useCustomDataOrderForm', { env: { orderId: orderFormId } });
  return orderFormId;
}
