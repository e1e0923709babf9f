/*
 * Builds the screens that let a customer in, or sign one up, with nothing but a code from the
 * identity provider. Signing in takes an address and then the code; signing up puts a step with
 * personal data between the two.
 */
import { codeEmailStep, codeFields, codeStep } from './codeSteps';
import { codeText, step } from './page';
import { signUpDataStep, signUpEmailStep, signUpTitle } from './signUpSteps';

/** Ways into an account by the outside identity provider, whose code alone opens it. */

export const providerSignInByCode = codeEmailStep('auth-cero-send-code', 'useAuthCeroSendCode');
export const providerSignInCode = codeStep(
  'form-otp-auth-cero',
  'resent-otp-auth-cero',
  'useValidateOtpAuthCero',
  'useAuthCeroResentSendCode',
);

export const providerSignUpEmail = signUpEmailStep(
  'auth-cero-register-first-step',
  '/auth/signin/otp/auth-cero',
);
/**
 * The sending hook sits on this step because the code goes out once the data are handed in, as the
 * step's own text announces.
 */
export const providerSignUpData = signUpDataStep('auth-cero-register-data', [
  'useAuthCeroSendCode',
]);
/**
 * The total is written by hand here and must agree with the default of 3 that the two builders
 * above print.
 */
export const providerSignUpCode = step({
  title: signUpTitle,
  subTitle: 'Paso 3 de 3',
  text: codeText,
  importContext: ['useValidateOtpAuthCero', 'useAuthCeroResentSendCode', 'useCustomerSignup'],
  children: codeFields('form-otp-register-auth-cero', 'resent-otp-auth-cero', 'Crear cuenta'),
});
