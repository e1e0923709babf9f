import type { CompiledHooks } from '@/framework/documents';
import { linkTo } from '@/framework/navigation/linkTo';
import { watchForLeaving } from '@/framework/navigation/watchForLeaving';
import { patience } from '@/framework/requests/ask';
import { askHookInTime, askHookTwice } from '@/framework/requests/askHook';
import { atMost } from '@/framework/requests/atMost';
import { shareRun } from '@/framework/requests/shareRun';
import { toastHost } from '@/framework/toasts/toastHost';
import { explain } from '@/framework/toasts/topToasts';

import { isMissingGoods } from '../cart/lines/isMissingGoods';
import { useCartStore } from '../cart/useCartStore';
import { awaitPurchase } from '../orders/reports/purchaseFlag';
import { isSignedIn } from '../session/isSignedIn';
import { mendSession, sessionChannels } from '../session/mendSession';
import { isSaid } from '../session/normalizeUser';
import { signedInUser } from '../session/signedInUser';
import { activeSalesChannel, isExpressActive } from '../store/activeSalesChannel';
import { findReasonToLeave, leaveClosedStore } from '../storeSwitch/changeStore';
import { refreshTokenVtex } from '../token/refreshTokenVtex';
import { ageUnknown, checkAge } from './age/checkAge';
import { setCustomDataValidationAge } from './age/setCustomDataValidationAge';
import { ownProof, useAgeNoted } from './age/useAgeNoted';
import { canBePaid } from './canBePaid';
import { hasLastCraving } from './lastCraving/useLastCraving';
import { cartHasChanged, openCheckout } from './openCheckout';
import type { CartRestrictions, LastCravingSettings } from './types';

/** What happens between "Ir a pagar" and the checkout, in this order. Each step lets the customer go on, or is the last. */
const steps: Step[] = [
  sendChanges,
  askForAge,
  leaveExpressWhenClosed,
  renewSignIn,
  prepareOrder,
  askGuestForEmail,
  expectPurchase,
  verifyDataUser,
  showLastOffer,
];

type Step = (press: Press) => Promise<Outcome> | Outcome;

/** What the cart's summary knows when its button is pressed. */
interface Press {
  hooks: CompiledHooks;
  /** A published screen can do without any. */
  restrictions?: CartRestrictions;
  offer?: LastCravingSettings;
}

const goOn = 'go on';

/** How a press ends: with a notice, a path to open or a dialog. The next press begins anew. */
interface End {
  notice?: string;
  path?: string;
  dialog?: Dialog;
}

type Outcome = typeof goOn | End;

/** What can open over the cart on the way. From "email" and "offer" the customer goes on to the checkout. */
export type Dialog = 'age' | 'email' | 'offer';

/**
 * Brings the customer to the checkout, or as far as they can go now. Gives the dialog that is to open. Whoever is on
 * another screen by then stays there.
 */
export const pay = shareRun(async (press: Press): Promise<Dialog | undefined> => {
  const hasLeft = watchForLeaving();
  const { watchForLoss, watchForChange } = useCartStore.getState();
  const hasLost = watchForLoss();
  const hasChanged = watchForChange();
  // The notice of an earlier press may no longer be true.
  toastHost.hide();
  for (const step of steps) {
    const outcome = await take(step, press, hasLost, hasChanged);
    if (hasLeft()) return undefined;
    if (outcome === goOn) continue;
    const { notice, path, dialog } = outcome;
    if (notice) explain(notice);
    if (path) linkTo(path);
    return dialog;
  }
  await openCheckout(() => !hasLost(), hasChanged);
  return undefined;
});

async function take(
  step: Step,
  press: Press,
  hasLost: () => boolean,
  hasChanged: () => boolean,
): Promise<Outcome> {
  try {
    const outcome = await step(press);
    if (outcome === goOn || !outcome.dialog) return outcome;
    // If something has just sold out, the cart says so, and no dialog opens at the same time.
    await atMost(patience, useCartStore.getState().settle(), false);
    if (hasLost() || isMissingGoods(useCartStore.getState())) return {};
    return hasChanged() ? { notice: cartHasChanged } : outcome;
  } catch (error) {
    console.error('The way to the checkout broke off', error);
    return { notice: 'Algo salió mal. Intenta de nuevo.' };
  }
}

/**
 * Has the platform take the changes of the cart before the steps that depend on what is in it. The checkout does so
 * again at the end; here the customer hears of trouble before they answer any question.
 */
async function sendChanges(): Promise<Outcome> {
  // The cart is read while the next steps run: before a dialog opens they look at what has sold out.
  return (await canBePaid({ isReadLater: true })) ? goOn : {};
}

/** Asks for the customer's age, once for the goods for adults alone that are in the cart. */
async function askForAge({ hooks, restrictions }: Press): Promise<Outcome> {
  useAgeNoted.setState({ restrictions: restrictions ?? {} });
  const age = await checkAge(hooks, restrictions);
  if (age.came !== 'answer') return { notice: ageUnknown };
  if (age.answer) return goOn;
  const proof = ownProof();
  if (!proof) return { dialog: 'age' };
  const outcome = await setCustomDataValidationAge(proof, hooks);
  return outcome === 'failed' ? { notice: ageUnknown } : goOn;
}

async function leaveExpressWhenClosed({ hooks }: Press): Promise<Outcome> {
  const reason = await findReasonToLeave();
  if (!reason) return goOn;
  // Whether this succeeds or not, the customer is told.
  return (await leaveClosedStore(hooks, reason)) ? { path: '/home' } : {};
}

async function renewSignIn({ hooks }: Press): Promise<Outcome> {
  if (!isSignedIn() || (await refreshTokenVtex(hooks))) return goOn;
  return { notice: 'No pudimos confirmar tu sesión. Intenta de nuevo o vuelve a ingresar.' };
}

/**
 * The session must sell from the customer's store: after a failed change of store it can still be in the other one.
 * Orders of the express store also say that they come from the app.
 */
async function prepareOrder({ hooks }: Press): Promise<Outcome> {
  const isExpress = isExpressActive();
  const env = { orderId: useCartStore.getState().orderFormId };
  const [isSellingThere] = await Promise.all([
    validateChannelId(),
    // An order can be placed without this.
    isExpress && askHookTwice(hooks, 'useCustomDataOrderForm', { env }),
  ]);
  if (isSellingThere) return goOn;
  const place = isExpress ? ' en Vrumo' : '';
  return { notice: `No pudimos preparar tu pedido${place}. Intenta de nuevo.` };
}

/** Whether the session sells from the store where the customer is, after it was mended where it didn't. */
async function validateChannelId(): Promise<boolean> {
  await atMost(2 * patience, mendSession(), undefined);
  const sc = activeSalesChannel();
  return (await sessionChannels()).every((channel) => channel === sc);
}

function askGuestForEmail(): Outcome {
  return isSignedIn() ? goOn : { dialog: 'email' };
}

/** Notes that what the customer buys now is still to be reported. */
async function expectPurchase(): Promise<Outcome> {
  await awaitPurchase();
  return goOn;
}

/** An order needs the customer's document. */
async function verifyDataUser({ hooks }: Press): Promise<Outcome> {
  const toTheirData = {
    notice: 'Debes completar tus datos para continuar',
    path: '/my-account/customer',
  };
  // The platform has refused what they said of themselves in their sign-up.
  if (signedInUser()?.register === 'refused') return toTheirData;
  const hasDocument = () => isSaid(signedInUser()?.document);
  if (hasDocument()) return goOn;
  // Not every sign-in brings the profile, and it can have been completed elsewhere.
  const profile = await askHookInTime(hooks, 'useCustomer');
  if (profile.came !== 'answer') return { notice: 'No pudimos leer tus datos. Intenta de nuevo.' };
  return hasDocument() ? goOn : toTheirData;
}

function showLastOffer({ offer }: Press): Outcome {
  return hasLastCraving(offer) ? { dialog: 'offer' } : goOn;
}
