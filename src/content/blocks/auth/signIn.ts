/*
 * Builds two pairs of screens for entering with a mailed code, one pair for each service. Two
 * local builders hold the texts and the layout, so the pairs differ just in their components and
 * hooks.
 */
import type { HookName } from '../../hooks';
import type { ContentNode } from '../types';
import { codeFields, codeText, askForEmail, link, step } from './page';

/** Signing in with a code instead of a password. The chain's own service mails one, and the outside identity provider. */

type Component = ContentNode['componentName'];

/**
 * Checks that the account exists besides sending the code, and offers the way back to the
 * password.
 */
const emailStep = (componentName: Component, sendCode: HookName) =>
  step({
    title: 'Código por correo',
    text: 'Te enviamos un código a tu correo para que entres sin contraseña.',
    importContext: ['useValidateExistAccount', sendCode],
    children: [askForEmail(componentName), link('Entrar con contraseña', '/auth/signin/vtex-auth')],
  });

/**
 * The hooks come last as rest arguments: the one that validates, then the one that sends again.
 */
const codeStep = (componentName: Component, resend: Component, ...importContext: HookName[]) =>
  step({
    title: 'Código por correo',
    text: codeText,
    importContext,
    children: codeFields(componentName, resend, 'Entrar'),
  });

export const signInByCode = emailStep('auth-two-send-code', 'useAuthVtexSendCodeOtp');
export const signInCode = codeStep(
  'auth-two-validate-otp',
  'auth-two-resend-otp',
  'useValidateOtpAuthTwo',
  'useAuthVtexReSendCodeOtp',
);

export const signInByProvider = emailStep('auth-cero-send-code', 'useAuthCeroSendCode');
export const signInProviderCode = codeStep(
  'form-otp-auth-cero',
  'resent-otp-auth-cero',
  'useValidateOtpAuthCero',
  'useAuthCeroResentSendCode',
);
