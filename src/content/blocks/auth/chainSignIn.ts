import type { HookName } from '../../hooks';
import { codeEmailStep, codeStep } from './codeSteps';
import { emailField, emailRules, passwordField, passwordRules, submit } from './formParts';
import { link, step } from './page';
import { recoveryEmailStep, recoveryTitle } from './recoveryEmailStep';
import { signUpDataStep, signUpEmailStep, signUpTitle } from './signUpSteps';

/** Ways into an account by the chain's own service, with a password or a code. The walkthrough leads here. */

export const chainSignInByPassword = step({
  title: 'Iniciar sesión',
  text: 'Entra con tu correo y tu contraseña de Norvanta.',
  importContext: ['useAuthVtexEmailAndPassword'],
  children: [
    {
      componentName: 'auth-two-store-form',
      props: {
        style: 'store-form',
        // Who was told at the cart that they have an account needn't type their address again.
        context_state: 'authentication',
        defaultValues: { login: '{context.user.email}' },
        schemaValidation: [emailRules('login'), passwordRules],
      },
      children: [emailField('login'), passwordField, submit('Entrar')],
    },
    link('¿Olvidaste tu contraseña?', '/auth/recover/vtex-auth-password'),
    link('Entrar con un código por correo', '/auth/signin/vtex-auth/with-otp'),
    link('¿Eres nuevo? Crea tu cuenta', '/auth/signup/vtex-auth/step-first'),
  ],
});

export const chainSignInByCode = codeEmailStep(
  'auth-two-send-code',
  'useAuthVtexSendCodeOtp',
  // The platform's own service mails a code to who has only bought as a guest.
  'useStartSigninWithOtp',
  'useSendCodeSigninWithOtp',
);
export const chainSignInCode = codeStep(
  'auth-two-validate-otp',
  'auth-two-resend-otp',
  'useValidateOtpAuthTwo',
  'useAuthVtexReSendCodeOtp',
);

/** The hooks of the screens that take a code and a new password. */
const entersWithPassword: HookName[] = [
  'useAuthVtexRecoveryPasswordValidateOtp',
  // Signs in with the new password if the answer to the right code was lost.
  'useAuthVtexEmailAndPassword',
];

const newPasswordText =
  'Escribe el código que te enviamos y una contraseña con una mayúscula y un número.';

/** The fields for a code and the password that goes with it from now on. */
const newPassword = {
  label: 'Código de acceso',
  placeholderBox: '6 dígitos',
  labelPassword: 'Contraseña nueva',
  labelRepitPassword: 'Repite la contraseña',
  placeholderPassword: 'Mínimo 8 caracteres',
  style: 'sign-in-step',
};

export const chainRecoveryEmail = recoveryEmailStep('auth-two-recovery-password-email', 2, [
  'useAuthVtexRecoveryPassword',
  'useStartSigninWithOtp',
  'useSendCodeSigninWithOtp',
]);

export const chainRecoveryCode = step({
  title: recoveryTitle,
  subTitle: 'Paso 2 de 2',
  text: newPasswordText,
  importContext: [...entersWithPassword, 'useAuthVtexRecoveryResendOtp'],
  children: [
    {
      componentName: 'auth-two-recovery-password-otp',
      props: { ...newPassword, buttonText: 'Cambiar contraseña' },
    },
    { componentName: 'auth-two-recovery-resend-otp', props: { style: 'resend-code' } },
  ],
});

export const chainSignUpEmail = signUpEmailStep(
  'auth-two-register-email',
  '/auth/signin/vtex-auth',
);
export const chainSignUpData = signUpDataStep('auth-two-register-data', [
  'useAuthVtexResendAccessRegister',
]);

export const chainSignUpCode = step({
  title: signUpTitle,
  subTitle: 'Paso 3 de 3',
  text: newPasswordText,
  importContext: [
    ...entersWithPassword,
    'useAuthVtexResendAccessRegister',
    'useAuthVtexRedefinePassword',
    'useCustomerSignup',
  ],
  children: [
    {
      componentName: 'auth-two-register-password-otp',
      props: { ...newPassword, buttonText: 'Crear cuenta' },
    },
    { componentName: 'auth-two-register-resend-otp', props: { style: 'resend-code' } },
  ],
});
