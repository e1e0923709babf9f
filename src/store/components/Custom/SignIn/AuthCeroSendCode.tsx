import { providerRequest } from './providerRequest';
import { type SendCodeNode, SendCodeStep } from './SendCodeStep';

/** Gets the customer a code from the outside identity provider. */
export const AuthCeroSendCode = ({ props }: SendCodeNode) => (
  <SendCodeStep
    props={props}
    rule="webStore"
    {...providerRequest}
    next="/auth/signin/auth-cero/otp/validate"
  />
);
