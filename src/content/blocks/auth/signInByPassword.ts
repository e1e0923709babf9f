import { link, step } from './page';

export const signInByPassword = step({
  title: 'Iniciar sesión',
  text: 'Entra con tu correo y tu contraseña de Norvanta.',
  importContext: ['useAuthVtexEmailAndPassword', 'useExChangenTokenVtexAuthCero', 'useCustomer'],
  children: [
    {
      componentName: 'auth-two-store-form',
      props: {
        style: 'store-form',
        // Who was told at the cart that they have an account needn't type their address again.
        context_state: 'authentication',
        defaultValues: { login: '{context.user.email}' },
        schemaValidation: [
          {
            id: 'login',
            validationType: 'string',
            validations: [
              { type: 'required', params: ['Escribe tu correo'] },
              // Keyboards put a blank behind a word that they complete.
              {
                type: 'matches',
                params: ['/^\\s*[^\\s@]+@[^\\s@]+\\.[^\\s@.]+\\s*$/', 'Debe ser un email válido'],
              },
            ],
          },
          {
            id: 'password',
            validationType: 'string',
            validations: [{ type: 'required', params: ['Escribe tu contraseña'] }],
          },
        ],
      },
      children: [
        {
          componentName: 'store-form.input',
          props: {
            name: 'login',
            placeholder: 'Correo electrónico',
            backText: 'nombre@correo.com',
            placeholderTextColor: '#808080',
            keyboardType: 'email-address',
            autoComplete: 'username',
            style: 'form-field',
          },
        },
        {
          componentName: 'store-form.input',
          props: {
            name: 'password',
            placeholder: 'Contraseña',
            isPassword: true,
            autoComplete: 'current-password',
            style: 'form-field',
          },
        },
        {
          componentName: 'store-form.submit',
          props: { buttonText: 'Entrar', style: 'store-form-submit' },
        },
      ],
    },
    link('¿Olvidaste tu contraseña?', '/auth/recover/vtex-auth-password'),
    link('Entrar con un código por correo', '/auth/signin/vtex-auth/with-otp'),
    link('¿Eres nuevo? Crea tu cuenta', '/auth/signup/vtex-auth/step-first'),
  ],
});
