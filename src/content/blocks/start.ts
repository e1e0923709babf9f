/*
 * Describes the splash screen and the walkthrough, which offers three ways into the app.
 */
import { notifyOnMessage } from './furniture';
import type { ContentBlock } from './types';

export const splash: ContentBlock = {
  importContext: [
    'useAppSettings',
    'useExChangenTokenVtexAuthCero',
    'useRefreshTokenAuthTwo',
    'useValidateCredentialVtex',
    'useCustomer',
  ],
  children: [{ componentName: 'splash-view' }, notifyOnMessage],
};

/**
 * Each way has a switch, a text and an address: signing in, signing up from the first step, or
 * going straight to `/home` as a guest. The addresses have to match the app's routes.
 */
export const walkthrough: ContentBlock = {
  importContext: ['useTopSearches', 'useAppSettings'],
  children: [
    {
      componentName: 'walkthrough-view',
      props: {
        style: 'walkthrough-buttons',
        continue: true,
        continueText: 'Iniciar sesión',
        continueUrl: '/auth/signin/vtex-auth',
        signup: true,
        signupText: 'Registrarme',
        signupUrl: '/auth/signup/vtex-auth/step-first',
        guest: true,
        guestText: 'Iniciar sesión más tarde',
        guestUrl: '/home',
      },
    },
    notifyOnMessage,
  ],
};
