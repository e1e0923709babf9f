/*
 * Describes the two screens that replace a forgotten password: the first asks for the address, the
 * second takes the mailed code together with the new password. Both share one title, and the total
 * of steps is given twice, as the argument 2 and in the second subtitle.
 */
import type { HookName } from '../../hooks';
import type { ContentNode } from '../types';
import { askForEmail, entersWithPassword, newPassword, step } from './page';

/** Replacing a forgotten password: the address, and the code with another one. */

const title = 'Recuperar contraseña';

/**
 * The account check comes first in the list of hooks, and the caller adds the one that sends its
 * code.
 */
export const recoveryEmailStep = (
  componentName: ContentNode['componentName'],
  steps: number,
  importContext: HookName[],
  more?: object,
) =>
  step({
    title,
    subTitle: `Paso 1 de ${steps}`,
    text: 'Te enviamos un código a tu correo para que elijas otra contraseña.',
    importContext: ['useValidateExistAccount', ...importContext],
    children: [askForEmail(componentName, more)],
  });

export const recoveryEmail = recoveryEmailStep('auth-two-recovery-password-email', 2, [
  'useAuthVtexRecoveryPassword',
]);

/**
 * The button's text follows the spread of newPassword, so it wins over one set there.
 */
export const recoveryCode = step({
  title,
  subTitle: 'Paso 2 de 2',
  text: 'Escribe el código que te enviamos y una contraseña con una mayúscula y un número.',
  importContext: [...entersWithPassword, 'useAuthVtexRecoveryResendOtp'],
  children: [
    {
      componentName: 'auth-two-recovery-password-otp',
      props: { ...newPassword, buttonText: 'Cambiar contraseña' },
    },
    { componentName: 'auth-two-recovery-resend-otp', props: { style: 'resend-code' } },
  ],
});
