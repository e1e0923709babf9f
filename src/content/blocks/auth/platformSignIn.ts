import { passwordRules as newPasswordRules } from '@/state/signIn/wrongPassword';

import type { HookName } from '../../hooks';
import type { ContentNode } from '../types';
import {
  emailField,
  emailRules,
  field,
  passwordField,
  passwordRules,
  required,
  rules,
  submit,
} from './formParts';
import { codeText, link, step } from './page';
import { recoveryEmailStep, recoveryTitle } from './recoveryEmailStep';
import { signUpDataStep, signUpEmailStep, signUpTitle } from './signUpSteps';

/**
 * Ways into an account by the platform's own identity service. The steps are forms: their hooks open the next screen,
 * and `error-message` says what the service has refused.
 */

const code = field('accesskey', 'Código de acceso', {
  backText: '6 dígitos',
  placeholderTextColor: '#808080',
  keyboardType: 'number-pad',
  autoComplete: 'one-time-code',
});
const codeRules = rules('accesskey', required('Por favor, ingresa el código OTP'), {
  type: 'matches',
  params: ['/^\\d{1,6}$/', 'Se requiere un código de acceso'],
});

const errorMessage = (name: 'login' | 'otp', more: object): ContentNode => ({
  componentName: 'error-message',
  props: { name, ...more, config: { machineName: 'authentication' }, style: 'sign-in-error' },
});

interface FormParts {
  /** The hook that takes the values. */
  context: HookName;
  /** The names under which that hook takes them. */
  to: Record<string, string>;
  schemaValidation: object[];
  children: ContentNode[];
  /** "onChange" judges while the customer types. */
  mode?: 'onChange';
}

const form = ({ context, to, schemaValidation, children, mode }: FormParts): ContentNode => ({
  componentName: 'store-form',
  props: {
    context,
    parseInput: { to },
    schemaValidation,
    context_state: 'authentication',
    defaultValues: { email: '{context.user.email}' },
    style: 'store-form',
    ...(mode && { mode }),
  },
  children,
});

export const platformSignInByPassword = step({
  title: 'Iniciar sesión',
  text: 'Entra con tu correo y tu contraseña.',
  importContext: [
    'useSignInWithEmailAndPasswordAuthentication',
    'useSignInWithEmailAndPassword',
    'useCreateSession',
  ],
  children: [
    form({
      context: 'useSignInWithEmailAndPasswordAuthentication',
      to: { email: '{email}', password: '{password}' },
      schemaValidation: [emailRules('email'), passwordRules],
      children: [
        emailField('email'),
        passwordField,
        errorMessage('login', { field: 'password' }),
        submit('Entrar', 'LoginScreen'),
      ],
    }),
    // This service would set a random password before the new one, and whoever stops in between has neither.
    link('¿Olvidaste tu contraseña?', '/auth/recover/vtex-auth-password'),
    link('Entrar con un código por correo', '/auth/signin/otp'),
  ],
});

export const platformSignInByCode = step({
  title: 'Código por correo',
  text: 'Te enviamos un código a tu correo para que entres sin contraseña.',
  importContext: ['useStartSigninWithOtp', 'useSendCodeSigninWithOtp'],
  children: [
    form({
      context: 'useStartSigninWithOtp',
      to: { input: '{email}' },
      schemaValidation: [emailRules('email')],
      children: [
        emailField('email'),
        errorMessage('otp', { description: '' }),
        submit('Enviar código'),
      ],
    }),
    link('Entrar con contraseña', '/auth/signin/classic'),
  ],
});

/** Leads who has come by a link, and was mailed no code, to the step that mails one. */
const givenAddress = (first: string): ContentNode => ({
  componentName: 'given-address',
  props: { first },
});

interface CodeStep {
  title: string;
  subTitle?: string;
  /** The step that asks for the address. */
  first: string;
  /** The hook that takes the code. */
  context: HookName;
  buttonText: string;
  importContext: HookName[];
}

const codeStep = ({ first, context, buttonText, importContext, ...screen }: CodeStep) =>
  step({
    ...screen,
    importContext: [context, ...importContext, 'useResendAccessKey', 'useSendAccessKey'],
    text: codeText,
    children: [
      givenAddress(first),
      form({
        context,
        to: { accesskey: '{accesskey}' },
        schemaValidation: [codeRules],
        children: [code, errorMessage('otp', { field: 'accesskey' }), submit(buttonText)],
      }),
      // It keeps the token of the code before, which holds on if no other can be had.
      {
        componentName: 'resend-otp-code',
        props: { context: 'useResendAccessKey', style: 'resend-code' },
      },
    ],
  });

export const platformSignInCode = codeStep({
  title: 'Código por correo',
  first: '/auth/signin/otp',
  context: 'useValidateCodeSigninWithOtp',
  buttonText: 'Entrar',
  importContext: ['useCreateSession'],
});

export const platformRecovery = recoveryEmailStep(
  'password-email-validate',
  3,
  ['useStartRecoverPasswordWithOTP', 'useSendCodeOTP'],
  { contextSendOTP: 'useStartRecoverPasswordWithOTP' },
);

export const platformRecoveryCode = codeStep({
  title: recoveryTitle,
  subTitle: 'Paso 2 de 3',
  first: '/auth/recover/password',
  context: 'useStartValidateCodeOTP',
  buttonText: 'Continuar',
  importContext: ['useValidateCodeOTP', 'useCreateSession'],
});

const newPassword = {
  isPassword: true,
  autoComplete: 'new-password',
  backText: 'Mínimo 8 caracteres',
  placeholderTextColor: '#808080',
};

/** The step after the code, which has set a random password: the customer chooses their own, and is in. */
const passwordStep = (title: string, subTitle: string, first: string, onShow?: HookName) =>
  step({
    title,
    subTitle,
    text: 'Elige la contraseña con la que entrarás desde ahora, con una mayúscula y un número.',
    importContext: ['useRedefinePassword', 'useCreateSession', ...(onShow ? [onShow] : [])],
    children: [
      givenAddress(first),
      form({
        mode: 'onChange',
        context: 'useRedefinePassword',
        to: { newPassword: '{newPassword}' },
        schemaValidation: [
          rules(
            'newPassword',
            required(newPasswordRules[0]![1]),
            ...newPasswordRules.slice(1).map(([pattern, message]) => ({
              type: 'matches',
              params: [String(pattern), message],
            })),
          ),
          rules('repeated', {
            type: 'oneOf',
            params: [{ type: 'ref', params: ['newPassword'] }, 'Las contraseñas no coinciden.'],
          }),
        ],
        children: [
          field('newPassword', 'Contraseña nueva', {
            ...newPassword,
            ...(onShow && { context: onShow }),
          }),
          field('repeated', 'Repite la contraseña', newPassword),
          submit('Guardar y entrar'),
        ],
      }),
    ],
  });

export const platformRecoveryPassword = passwordStep(
  recoveryTitle,
  'Paso 3 de 3',
  '/auth/recover/password',
);

export const platformSignUpEmail = signUpEmailStep(
  'form-email-validate',
  '/auth/signin/classic',
  4,
);

export const platformSignUpData = signUpDataStep(
  'sign-up-data',
  ['useUserDataSignUp', 'useSendAccessKey', 'useTyC'],
  4,
);

export const platformSignUpCode = codeStep({
  title: signUpTitle,
  subTitle: 'Paso 3 de 4',
  first: '/auth/signup/first-step',
  context: 'useValidateOTP',
  buttonText: 'Continuar',
  importContext: [],
});

/**
 * The last step of a sign-up. The customer's data go into the account at once: who leaves now has proved their address,
 * and may never choose a password.
 */
export const platformSignUpPassword = passwordStep(
  signUpTitle,
  'Paso 4 de 4',
  '/auth/signup/first-step',
  'useEditUserProfileSignup',
);
