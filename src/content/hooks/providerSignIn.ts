import { settings } from '@/device/settings';

import { template } from './template';

/**
 * The outside identity provider: it mails a code, and gives its own tokens for the right one. Its refusals come as it
 * writes them.
 */
const provider = (path: string) => ({
  fetchOptions: { url: `${settings.NORVANTA_IDENTITY_HOST}/${path}`, method: 'POST' },
  // It doesn't get the customer's session, even where it shares the store's origin.
  withCookies: false,
});

export const useAuthCeroSendCode = template({
  name: 'useAuthCeroSendCode',
  ...provider('passwordless/start'),
  exec: [{ name: 'useAuthCeroSendCode' }],
});

export const useAuthCeroResentSendCode = template({
  name: 'useAuthCeroResentSendCode',
  ...provider('passwordless/start'),
  exec: [{ name: 'useAuthCeroResentSendCode' }],
});

export const useValidateOtpAuthCero = template({
  name: 'useValidateOtpAuthCero',
  ...provider('oauth/token'),
  exec: [{ name: 'useValidateOtpAuthCero' }],
});
