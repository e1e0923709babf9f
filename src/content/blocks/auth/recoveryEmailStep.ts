import type { HookName } from '../../hooks';
import type { ContentNode } from '../types';
import { askForEmail, step } from './page';

export const recoveryTitle = 'Recuperar contraseña';

/** The first step of replacing a forgotten password: the e-mail address that the code goes to. */
export const recoveryEmailStep = (
  componentName: ContentNode['componentName'],
  steps: number,
  importContext: HookName[],
  more?: object,
) =>
  step({
    title: recoveryTitle,
    subTitle: `Paso 1 de ${steps}`,
    text: 'Te enviamos un código a tu correo para que elijas otra contraseña.',
    importContext: ['useValidateExistAccount', ...importContext],
    children: [askForEmail(componentName, more)],
  });
