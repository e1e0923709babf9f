/*
 * Builds the first two of the sign-up screens, which the flows complete with a code step of their
 * own. The address step leads on to a form with personal data, filled in beforehand from what the
 * user context holds. That form is one shared object, so a change to its fields, rules or
 * agreements reaches each flow that uses signUpDataStep.
 */
import type { HookName } from '../../hooks';
import type { ContentNode } from '../types';
import { field, required, rules, submit } from './formParts';
import { askForEmail, link, step } from './page';

/** The first steps of every sign-up: the customer's e-mail address, and who they are. */

const text = (id: string, message: string, ...more: object[]) =>
  rules(id, required(message), ...more);
/**
 * The type is an array because an agreement is an options list with multi switched on, where
 * ticked options are gathered as a list. The id has to equal the name given to agreement, as with
 * 'terms' and 'dataUse'.
 */
const consent = (id: string, message: string) => ({
  id,
  validationType: 'array',
  validations: [required(message)],
});

/** Something to agree to, and where it can be read. */
const agreement = (name: string, title: string, page: string, href: string): ContentNode => ({
  componentName: 'grid',
  children: [
    {
      componentName: 'store-form.input',
      props: {
        name,
        variant: 'options-list',
        multi: true,
        list: [{ title, value: name }],
        style: 'sign-up-consent',
      },
    },
    {
      componentName: 'link',
      props: { href, style: 'sign-up-consent-page' },
      children: [
        { componentName: 'rich-text', props: { text: page, style: 'sign-up-consent-page' } },
      ],
    },
  ],
});

/** The fields of who signs up, which begin with what they have said before. */
const personalData = {
  props: {
    context_state: 'authentication',
    defaultValues: {
      firstName: '{context.user.firstName}',
      lastName: '{context.user.lastName}',
      document: '{context.user.document}',
      homePhone: '{context.user.homePhone}',
      birthDate: '{context.user.birthDate}',
    },
    schemaValidation: [
      text('firstName', 'Escribe tus nombres'),
      text('lastName', 'Escribe tus apellidos'),
      text('document', 'Escribe el número de tu documento', {
        type: 'matches',
        params: ['/^([.\\s]*\\d){6,15}$/', 'Usa solo números, entre 6 y 15'],
      }),
      text('homePhone', 'Escribe tu número de celular', {
        type: 'matches',
        // Phones copy a number with dashes, brackets and invisible marks.
        params: ['/^\\D*(5\\D*7\\D*)?(\\d\\D*){10}$/', 'Escribe los 10 números de tu celular'],
      }),
      {
        id: 'birthDate',
        validationType: 'date',
        validations: [required('Elige tu fecha de nacimiento')],
      },
      consent('terms', 'AceptaTyCApp'),
      consent('dataUse', 'Para continuar autoriza el tratamiento de tus datos'),
    ],
    style: 'store-form',
  },
  children: [
    field('firstName', 'Nombres', { autoComplete: 'given-name' }),
    field('lastName', 'Apellidos', { autoComplete: 'family-name' }),
    {
      componentName: 'store-form.picker',
      props: {
        name: 'typeDocument',
        placeholder: 'Tipo de documento',
        options: [
          { value: 'CC', label: 'Cédula de ciudadanía' },
          { value: 'CE', label: 'Cédula de extranjería' },
        ],
        defaultValue: 'CC',
        iconColor: '#005CA9',
        style: 'form-field',
      },
    },
    field('document', 'Número de documento', { keyboardType: 'number-pad' }),
    field('homePhone', 'Celular', { variant: 'phone' }),
    {
      componentName: 'store-form.datepicker',
      props: {
        name: 'birthDate',
        placeholder: 'Fecha de nacimiento',
        placeholderInBox: 'Elige una fecha',
        style: 'form-field',
      },
    },
    agreement(
      'terms',
      'Acepto los términos y condiciones',
      'Leer los términos y condiciones',
      '/tyc_generales',
    ),
    agreement(
      'dataUse',
      'Autorizo el tratamiento de mis datos personales',
      'Leer la política de privacidad',
      '/data_privacy',
    ),
    submit('Continuar'),
  ],
} satisfies Partial<ContentNode>;

/**
 * Exported so that the code step, which is put together elsewhere, carries the same heading.
 */
export const signUpTitle = 'Registro';

/**
 * The route 'register' goes to the address form along with its button text, while signIn is the
 * path for those who already have an account. With the default of 3 the subtitle reads 'Paso 1 de
 * 3'; a flow of another length must pass the same total to signUpDataStep.
 */
export const signUpEmailStep = (
  componentName: ContentNode['componentName'],
  signIn: string,
  steps = 3,
) =>
  step({
    title: signUpTitle,
    subTitle: `Paso 1 de ${steps}`,
    text: 'Escribe tu correo. Con él entrarás a tu cuenta.',
    importContext: ['useValidateExistAccount'],
    children: [
      askForEmail(componentName, { route: 'register', buttonText: 'Continuar' }),
      link('Ya tengo una cuenta', signIn),
    ],
  });

/**
 * Lays the shared form under the component of the flow, which does the submitting with the hooks
 * given here. The document rule counts digits and lets dots or spaces stand before each:
 * '1.234.567' has 7 and passes, while a space at the end fails. The phone rule wants 10 digits
 * after an optional 57, whatever stands between them, so '+57 300-123-4567' passes and a number of
 * 9 digits does not.
 */
export const signUpDataStep = (
  componentName: ContentNode['componentName'],
  importContext: HookName[],
  steps = 3,
) =>
  step({
    title: signUpTitle,
    subTitle: `Paso 2 de ${steps}`,
    text: 'Con estos datos facturamos tus compras. Al continuar te enviamos un código a tu correo.',
    importContext,
    children: [{ componentName, ...personalData }],
  });
