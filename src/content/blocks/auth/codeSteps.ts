import type { HookName } from '../../hooks';
import type { ContentNode } from '../types';
import { askForEmail, codeText, link, step } from './page';

/** Signing in with a code instead of a password, as the chain's own service and the outside provider mail one. */

type Component = ContentNode['componentName'];

export const codeEmailStep = (componentName: Component, ...sendCode: HookName[]) =>
  step({
    title: 'Código por correo',
    text: 'Te enviamos un código a tu correo para que entres sin contraseña.',
    importContext: ['useValidateExistAccount', ...sendCode],
    children: [askForEmail(componentName), link('Entrar con contraseña', '/auth/signin/vtex-auth')],
  });

/** Takes the code that was mailed, and has another one mailed. */
export const codeFields = (
  componentName: Component,
  resend: Component,
  buttonText: string,
): ContentNode[] => [
  {
    componentName,
    props: {
      label: 'Código de acceso',
      placeholderBox: '6 dígitos',
      buttonText,
      style: 'sign-in-step',
    },
  },
  { componentName: resend, props: { style: 'resend-code' } },
];

export const codeStep = (
  componentName: Component,
  resend: Component,
  ...importContext: HookName[]
) =>
  step({
    title: 'Código por correo',
    text: codeText,
    importContext,
    children: codeFields(componentName, resend, 'Entrar'),
  });
