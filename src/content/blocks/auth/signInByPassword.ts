/*
 * Describes the screen that takes an address and a password, with links to recovery, to entering
 * by code and to signing up for those who can't use the form.
 */
import { emailField, emailRules, passwordField, passwordRules, submit } from './formParts';
import { link, step } from './page';

/**
 * The name 'login' ties the default value, the rule and the field together, so it has to change in
 * all three places at once.
 */
export const signInByPassword = step({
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
