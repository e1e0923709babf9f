import type { ComponentProps } from 'react';

import type { BlockNode } from '@/framework/documents';
import type { NotedRequest } from '@/state/signIn/mailedCode';
import { blocked, wrongCode } from '@/state/signIn/waysIn';
import { FormEmailValidate } from './FormEmailValidate';

import { CodeStep, type CodeStepNode } from './CodeStep';
import { type NewPasswordNode, NewPasswordStep } from './NewPasswordStep';
import { type ResendNode, ResendStep } from './ResendStep';
import { type SendCodeNode, SendCodeStep } from './SendCodeStep';
import { SignUpDataStep } from './SignUpDataStep';

/** The steps into an account by codes of the chain's own service: signing in, a forgotten password, signing up. */

export const AuthTwoSendCode = ({ props }: SendCodeNode) => (
  <SendCodeStep
    props={props}
    rule="account"
    hook="useAuthVtexSendCodeOtp"
    refusals={{ 'El correo o la contraseña es incorrecta.': wrongCode }}
    next="/auth/signin/vtex-auth-otp-code-validate"
    guestHook="useStartSigninWithOtp"
  />
);

export const AuthTwoValidateOtp = ({ props }: CodeStepNode) => (
  <CodeStep props={props} way="code" first="/auth/signin/vtex-auth/with-otp" />
);

export const AuthTwoResendOtp = ({ props }: ResendNode) => (
  <ResendStep
    props={props}
    service="chain"
    hook="useAuthVtexReSendCodeOtp"
    refusals={{ ProxyTimeout: 'El código se venció, por favor reenvía otro.' }}
  />
);

export const AuthTwoRecoveryPasswordEmail = ({ props }: SendCodeNode) => (
  <SendCodeStep
    props={props}
    rule="account"
    hook="useAuthVtexRecoveryPassword"
    refusals={{ 'El correo o la contraseña es incorrecta.': wrongCode }}
    otherRefusal={blocked}
    next="/auth/recover/vtex-auth-password-validate-otp"
    guestHook="useStartSigninWithOtp"
  />
);

export const AuthTwoRecoveryPasswordOtp = ({ props }: NewPasswordNode) => (
  <NewPasswordStep props={props} way="recovery" first="/auth/recover/vtex-auth-password" />
);

export const AuthTwoRecoveryResendOtp = ({ props }: ResendNode) => (
  <ResendStep props={props} service="chain" hook="useAuthVtexRecoveryResendOtp" />
);

/** Mails the first code of a sign-up, and the others. */
const signUpRequest: NotedRequest = {
  service: 'chain',
  hook: 'useAuthVtexResendAccessRegister',
  input: { locale: 'es-CO', parentAppI: 'vtex.login@2.66.0' },
};

export const AuthTwoRegisterEmail = ({ props }: ComponentProps<typeof FormEmailValidate>) => (
  <FormEmailValidate props={props} rule="account" signUp="/auth/signup/vtex-auth-step-second" />
);

export const AuthTwoRegisterData = (node: BlockNode) => (
  <SignUpDataStep
    node={node}
    request={signUpRequest}
    first="/auth/signup/vtex-auth/step-first"
    next="/auth/signup/vtex-auth-third-step"
  />
);

export const AuthTwoRegisterPasswordOtp = ({ props }: NewPasswordNode) => (
  <NewPasswordStep
    props={props}
    way="register"
    first="/auth/signup/vtex-auth/step-first"
    request={signUpRequest}
  />
);

export const AuthTwoRegisterResendOtp = ({ props }: ResendNode) => (
  <ResendStep props={props} {...signUpRequest} />
);
