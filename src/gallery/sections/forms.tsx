/*
 * Describes whole forms as trees of blocks, with inputs, a submit button and validation rules, all
 * as plain data. Inputs and rules are shared between the forms and are tied together by field
 * name. Each form sends its values to the same context, which the section's hooks answer after a
 * short wait.
 */
import type { BlockNode } from '@/framework/documents';

import type { Section } from '../Section';

/**
 * The message is the sole param here. Rules that take a limit put it first and the message second,
 * as min does with 8.
 */
const required = (message: string) => ({ type: 'required', params: [message] });

const email: BlockNode = {
  componentName: 'store-form.input',
  props: {
    name: 'email',
    placeholder: 'Correo electrónico',
    backText: 'nombre@correo.com',
    placeholderTextColor: '#595959',
    iconName: 'email',
    keyboardType: 'email-address',
    autoComplete: 'email',
    style: 'form-field',
  },
};
const password: BlockNode = {
  componentName: 'store-form.input',
  props: {
    name: 'password',
    placeholder: 'Contraseña',
    iconName: 'lock',
    isPassword: true,
    autoComplete: 'current-password',
    style: 'form-field',
  },
};
/**
 * Spreads the password's props and then changes the name and placeholder, so it stays hidden text
 * with the same look. The order matters: the new name must come last.
 */
const repeated: BlockNode = {
  componentName: 'store-form.input',
  props: { ...password.props, name: 'repeated', placeholder: 'Repite la contraseña' },
};
const submit = (buttonText: string): BlockNode => ({
  componentName: 'store-form.submit',
  props: { buttonText, style: 'store-form-submit' },
});

/**
 * The id has to equal the input's name. The email rule has no params, so it brings no message of
 * its own.
 */
const emailRules = {
  id: 'email',
  validationType: 'string',
  validations: [required('Escribe tu correo'), { type: 'email', params: [] }],
};
/**
 * The pattern travels as text: in the source '/\\d/' is the four characters /\d/, slashes
 * included.
 */
const passwordRules = {
  id: 'password',
  validationType: 'string',
  validations: [
    required('Escribe tu contraseña'),
    { type: 'min', params: [8, 'Usa mínimo 8 caracteres'] },
    { type: 'matches', params: ['/\\d/', 'Usa al menos un número'] },
  ],
};
/**
 * The ref names the password field, so the comparison is with what is typed there and not with the
 * word itself.
 */
const repeatedRules = {
  id: 'repeated',
  validationType: 'string',
  validations: [
    {
      type: 'oneOf',
      params: [{ type: 'ref', params: ['password'] }, 'Las contraseñas no coinciden'],
    },
  ],
};

/**
 * The names in braces are those of the inputs. The repeated password is not listed, as it serves
 * the check alone.
 */
const form = {
  parseInput: { to: { login: '{email}', password: '{password}' } },
  context: 'useSlowAnswer',
  style: 'store-form',
};

/**
 * The last form sits in a box 200 high, lower than its fields, and asks for scrollView. It has no
 * rules.
 */
export const forms: Section = {
  title: 'Formularios',
  pieces: {
    'store-form, entrar': {
      componentName: 'store-form',
      props: { ...form, schemaValidation: [emailRules, passwordRules] },
      children: [email, password, submit('Entrar')],
    },
    'store-form, con datos y validación al escribir': {
      componentName: 'store-form',
      props: {
        ...form,
        mode: 'onChange',
        defaultValues: { email: 'camila.rojas@correo.com' },
        schemaValidation: [emailRules, passwordRules, repeatedRules],
      },
      children: [email, password, repeated, submit('Crear cuenta')],
    },
    'store-form, en un lugar más bajo que sus campos': {
      style: { height: 200 },
      children: [
        {
          componentName: 'store-form',
          props: { ...form, scrollView: true },
          children: [{ style: { gap: 8 }, children: [email, password, submit('Entrar')] }],
        },
      ],
    },
  },
  hooks: {
    // Two seconds leave time to see the form while it waits; the key must match the form's
    // context.
    useSlowAnswer: () => new Promise((resolve) => setTimeout(() => resolve(null), 2000)),
  },
};
