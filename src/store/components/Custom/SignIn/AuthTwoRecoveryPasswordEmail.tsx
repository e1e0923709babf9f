import { blocked } from '@/state/signIn/waysIn';

import type { EmailStepSettings } from './EmailStep';
import { SendCodeStep } from './SendCodeStep';

const refusals = { 'El usuario está bloqueado temporalmente.': blocked };

/** Gets a code to who has forgotten their password. */
export const AuthTwoRecoveryPasswordEmail = ({ props }: { props: EmailStepSettings }) => (
  <SendCodeStep
    props={props}
    rule="account"
    hook="useAuthVtexRecoveryPassword"
    refusals={refusals}
    next="/auth/recover/vtex-auth-password-validate-otp"
  />
);
