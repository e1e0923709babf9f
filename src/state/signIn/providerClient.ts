import { settings } from '@/device/settings';

/** Tells the outside identity provider which app asks. */
const providerClient = {
  client_id: settings.NORVANTA_CLIENT_ID,
  client_secret: settings.NORVANTA_CLIENT_SECRET,
};

/** Has it mail a code. */
export const providerCode = { ...providerClient, connection: 'email', send: 'code' };

/** Has it give tokens for one. */
export const providerTokens = {
  ...providerClient,
  grant_type: settings.NORVANTA_GRANT_TYPE,
  realm: 'email',
  scope: 'openid profile email offline_access',
};
