import type { HookCommons } from '@/framework/commerce/types';
import { hasLastCraving } from '@/state/checkout/lastCraving/useLastCraving';
import { openCheckout } from '@/state/checkout/openCheckout';
import type { LastCravingSettings } from '@/state/checkout/types';
import { forgetLeftSignIn } from '@/state/signIn/forgetHalfSignIn';
import type { CheckedEmail } from './EmailStep';

/** What the way from the cart to the checkout needs. */
export interface GuestSteps {
  /** Has the customer sign in instead. */
  setEmailExist: (exists: boolean) => void;
  setShowModalGuestEmail: (isShown: boolean) => void;
  /** Opens or closes the last offer. */
  setModalLastCraving: (isShown: boolean) => void;
  modalLastCravingProps?: LastCravingSettings;
  /** The collection that the cart's goods belong to; empty for others. */
  modalProductListQuery: number | '';
}

interface Arrival extends CheckedEmail, Pick<HookCommons, 'StateMachine' | 'Navigation'> {
  steps: Partial<GuestSteps>;
  /** Where a sign-up goes on. */
  signUp: string;
  /** The customer has come back from there, and gives another address. */
  isCorrection: boolean;
}

export const alreadyRegistered = 'El correo electrónico ya se encuentra\n registrado en Norvanta.';

/** Where an e-mail address leads once it is known whether it has an account. */
export const emailRoutes = {
  register({ email, isRegistered, isCorrection, StateMachine, Navigation, signUp }: Arrival) {
    if (isRegistered) return;
    const said = StateMachine.getData('authentication')?.context.user;
    // What was entered before is kept for the same person, and not for another one on the same phone.
    const isTheirs = said?.register && (isCorrection || said.email === email);
    const user = { ...(isTheirs && said), mailedCodes: said?.mailedCodes, email };
    StateMachine.send('authentication', 'LOGIN', { user });
    Navigation.linkTo(signUp);
  },

  async cartSummary({ email, isRegistered, isWanted, StateMachine, steps }: Arrival) {
    await forgetLeftSignIn();
    if (!isWanted()) return;
    StateMachine.send('authentication', 'EMAIL_GUEST', { email });
    if (isRegistered) {
      steps.setEmailExist?.(true);
      return;
    }
    const hasOffer = !!steps.modalProductListQuery && hasLastCraving(steps.modalLastCravingProps);
    if (!hasOffer) await openCheckout(isWanted);
    if (!isWanted()) return;
    steps.setModalLastCraving?.(hasOffer);
    steps.setShowModalGuestEmail?.(false);
  },
};
