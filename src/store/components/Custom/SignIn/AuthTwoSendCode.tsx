/*
 * Sets up SendCodeStep for signing in with a code: two refusals in Spanish, keyed by their exact
 * wording, stand for the shared texts `wrongCode` and `blocked`.
 */
import { blocked, wrongCode } from '@/state/signIn/waysIn';

import { type SendCodeNode, SendCodeStep } from './SendCodeStep';

const refusals = {
  'El correo o la contraseña es incorrecta.': wrongCode,
  'El usuario está bloqueado temporalmente.': blocked,
};

/** Gets the customer a code from the chain's own service. */
export const AuthTwoSendCode = ({ props }: SendCodeNode) => (
  <SendCodeStep
    props={props}
    rule="account"
    hook="useAuthVtexSendCodeOtp"
    refusals={refusals}
    next="/auth/signin/vtex-auth-otp-code-validate"
  />
);
