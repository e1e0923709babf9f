import { settings } from '@/device/settings';

/** Tells the outside identity provider which app asks. */
const providerClient = {
  client_id: settings.NORVANTA_CLIENT_ID,
  client_secret: settings.NORVANTA_CLIENT_SECRET,
};

/** The fields of a request to the outside identity provider for a code by e-mail. */
export const providerCode = { ...providerClient, connection: 'email', send: 'code' };

/** The fields of a request to it for tokens in exchange for the code. */
export const providerTokens = {
  ...providerClient,
  grant_type: settings.NORVANTA_GRANT_TYPE,
  realm: 'email',
  scope: 'openid profile email offline_access',
};
