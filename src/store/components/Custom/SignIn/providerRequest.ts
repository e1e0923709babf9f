import type { CodeRequest } from '@/state/signIn/askForCode';
import { providerCode } from '@/state/signIn/providerClient';

/** The outside identity provider mails a code to anybody. */
export const providerRequest: CodeRequest = { hook: 'useAuthCeroSendCode', input: providerCode };
