import { type ResendNode, ResendStep } from './ResendStep';

/** Has another code mailed to who has forgotten their password. */
export const AuthTwoRecoveryResendOtp = ({ props }: ResendNode) => (
  <ResendStep props={props} hook="useAuthVtexRecoveryResendOtp" />
);
