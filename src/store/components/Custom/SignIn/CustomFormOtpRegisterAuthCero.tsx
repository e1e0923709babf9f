import { CodeStep, type CodeStepNode } from './CodeStep';

/** The code of the outside identity provider, which opens an account. */
export const CustomFormOtpRegisterAuthCero = ({ props }: CodeStepNode) => (
  <CodeStep props={props} way="providerRegister" />
);
