import { CodeStep, type CodeStepNode } from './CodeStep';

/** The code of the outside identity provider, for who has an account. */
export const CustomFormOtpAuthCero = ({ props }: CodeStepNode) => (
  <CodeStep props={props} way="provider" />
);
