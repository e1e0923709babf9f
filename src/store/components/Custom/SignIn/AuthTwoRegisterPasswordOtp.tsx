import { type NewPasswordNode, NewPasswordStep } from './NewPasswordStep';

/** The code and the password of who opens an account. */
export const AuthTwoRegisterPasswordOtp = ({ props }: NewPasswordNode) => (
  <NewPasswordStep props={props} way="register" first="/auth/signup/vtex-auth/step-first" />
);
