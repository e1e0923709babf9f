import { type NewPasswordNode, NewPasswordStep } from './NewPasswordStep';

/** The code and the new password of who has forgotten theirs. */
export const AuthTwoRecoveryPasswordOtp = ({ props }: NewPasswordNode) => (
  <NewPasswordStep props={props} way="recovery" first="/auth/recover/vtex-auth-password" />
);
