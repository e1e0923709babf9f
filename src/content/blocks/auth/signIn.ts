import { link, step } from './page';

/** Signing in with a code instead of a password. */

export const signInByCode = step({
  title: 'Código por correo',
  text: 'Te enviamos un código a tu correo para que entres sin contraseña.',
  importContext: ['useValidateExistAccount', 'useAuthVtexSendCodeOtp'],
  children: [
    {
      componentName: 'auth-two-send-code',
      props: {
        context: 'useValidateExistAccount',
        label: 'Correo electrónico',
        iconName: 'email',
        placeholderBox: 'nombre@correo.com',
        buttonText: 'Enviar código',
        style: 'sign-in-step',
      },
    },
    link('Entrar con contraseña', '/auth/signin/vtex-auth'),
  ],
});

export const signInCode = step({
  title: 'Código por correo',
  text: 'Escribe el código que te enviamos. Puede tardar un minuto en llegar.',
  importContext: [
    'useValidateOtpAuthTwo',
    'useAuthVtexReSendCodeOtp',
    'useExChangenTokenVtexAuthCero',
    'useCustomer',
  ],
  children: [
    {
      componentName: 'auth-two-validate-otp',
      props: {
        label: 'Código de acceso',
        placeholderBox: '6 dígitos',
        buttonText: 'Entrar',
        style: 'sign-in-step',
      },
    },
    { componentName: 'auth-two-resend-otp', props: { style: 'resend-code' } },
  ],
});
