import { registerCode } from './registerCode';
import { type ResendNode, ResendStep } from './ResendStep';

/** Has another code mailed to who signs up. */
export const AuthTwoRegisterResendOtp = ({ props }: ResendNode) => (
  <ResendStep props={props} {...registerCode} />
);
