/*
 * Sets up SendCodeStep for a forgotten password, with `blocked` under the refusal for a temporary
 * block and the screen that takes the code as the next one.
 */
import { blocked } from '@/state/signIn/waysIn';

import { type SendCodeNode, SendCodeStep } from './SendCodeStep';

const refusals = { 'El usuario está bloqueado temporalmente.': blocked };

/** Gets a code to who has forgotten their password. */
export const AuthTwoRecoveryPasswordEmail = ({ props }: SendCodeNode) => (
  <SendCodeStep
    props={props}
    rule="account"
    hook="useAuthVtexRecoveryPassword"
    refusals={refusals}
    next="/auth/recover/vtex-auth-password-validate-otp"
  />
);
