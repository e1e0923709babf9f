import type { EmailStepSettings } from './EmailStep';
import { providerRequest } from './providerRequest';
import { SendCodeStep } from './SendCodeStep';

interface AuthCeroSendCodeNode {
  props: EmailStepSettings & {
    /** A hook of the screen that is told the address before a code goes there. */
    contextSendOTP?: string;
  };
}

/** Gets the customer a code from the outside identity provider. */
export const AuthCeroSendCode = ({ props }: AuthCeroSendCodeNode) => (
  <SendCodeStep
    props={props}
    rule="webStore"
    before={props.contextSendOTP}
    {...providerRequest}
    next="/auth/signin/auth-cero/otp/validate"
  />
);
