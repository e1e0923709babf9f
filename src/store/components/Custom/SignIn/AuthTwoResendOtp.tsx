import { type ResendNode, ResendStep } from './ResendStep';

const refusals = { ProxyTimeout: 'El código se venció, por favor reenvía otro.' };

/** Has another code mailed to who signs in. */
export const AuthTwoResendOtp = ({ props }: ResendNode) => (
  <ResendStep props={props} hook="useAuthVtexReSendCodeOtp" refusals={refusals} />
);
