import { CodeStep, type CodeStepNode } from './CodeStep';

/** The code of the chain's own sign-in. */
export const AuthTwoValidateOtp = ({ props }: CodeStepNode) => (
  <CodeStep props={props} way="code" />
);
