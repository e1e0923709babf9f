import type { CodeRequest } from '@/state/signIn/askForCode';
import { blocked } from '@/state/signIn/waysIn';

/** The chain's own service mails a code to who signs up. */
export const registerCode: CodeRequest = {
  hook: 'useAuthVtexResendAccessRegister',
  input: { locale: 'es-CO', parentAppI: 'vtex.login@2.66.0' },
  refusals: { 'El usuario está bloqueado temporalmente.': blocked },
};
