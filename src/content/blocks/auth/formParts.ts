import type { ContentNode } from '../types';

/** What the forms of a sign-in, a sign-up and a forgotten password are made of. */

export const required = (message: string) => ({ type: 'required', params: [message] });

/** The rules for a text: the customer reads the message of the first that it breaks. */
export const rules = (id: string, ...validations: object[]) => ({
  id,
  validationType: 'string',
  validations,
});

export const field = (name: string, placeholder: string, more?: object): ContentNode => ({
  componentName: 'store-form.input',
  props: { name, placeholder, style: 'form-field', ...more },
});

export const emailField = (name: string, autoComplete = 'username'): ContentNode =>
  field(name, 'Correo electrónico', {
    backText: 'nombre@correo.com',
    placeholderTextColor: '#808080',
    keyboardType: 'email-address',
    autoComplete,
  });

export const emailRules = (name: string) =>
  rules(name, required('Escribe tu correo'), {
    type: 'email',
    params: ['Debe ser un email válido'],
  });

export const passwordField = field('password', 'Contraseña', {
  isPassword: true,
  autoComplete: 'current-password',
});

export const passwordRules = rules('password', required('Escribe tu contraseña'));

/** The button of a form. With the name of a `screen` its attempts are counted. */
export const submit = (buttonText: string, screen?: string): ContentNode => ({
  componentName: 'store-form.submit',
  props: { buttonText, style: 'store-form-submit', ...(screen && { screen }) },
});
