import type { ComponentProps } from 'react';

import type { BlockNode } from '@/framework/documents';
import type { NotedRequest } from '@/state/signIn/mailedCode';
import { providerCode } from '@/state/signIn/providerClient';
import { FormEmailValidate } from './FormEmailValidate';

import { CodeStep, type CodeStepNode } from './CodeStep';
import { type ResendNode, ResendStep } from './ResendStep';
import { type SendCodeNode, SendCodeStep } from './SendCodeStep';
import { SignUpDataStep } from './SignUpDataStep';

/** The steps into an account by codes of the outside identity provider, which mails them to anybody. */

const request: NotedRequest = {
  service: 'provider',
  hook: 'useAuthCeroSendCode',
  input: providerCode,
};
/** Mails another code, from the screens that take one. */
const anotherRequest = { ...request, hook: 'useAuthCeroResentSendCode' };

export const AuthCeroSendCode = ({ props }: SendCodeNode) => (
  <SendCodeStep
    props={props}
    rule="webStore"
    {...request}
    next="/auth/signin/auth-cero/otp/validate"
  />
);

export const CustomFormOtpAuthCero = ({ props }: CodeStepNode) => (
  <CodeStep props={props} way="provider" first="/auth/signin/otp/auth-cero" />
);

export const RegisterStepFirstAuth = ({ props }: ComponentProps<typeof FormEmailValidate>) => (
  <FormEmailValidate props={props} signUp="/auth/signup/auth-cero-second-step" />
);

export const RegisterDataAuthCero = (node: BlockNode) => (
  <SignUpDataStep
    node={node}
    request={request}
    first="/auth/signup/auth-cero-first-step"
    next="/auth/signup/auth-cero-third-step"
  />
);

export const CustomFormOtpRegisterAuthCero = ({ props }: CodeStepNode) => (
  <CodeStep
    props={props}
    way="providerRegister"
    first="/auth/signup/auth-cero-first-step"
    request={anotherRequest}
  />
);

/** Mails another code, both for a sign-in and for a sign-up. */
export const ResentOtpAuthCero = ({ props }: ResendNode) => (
  <ResendStep props={props} {...anotherRequest} />
);
