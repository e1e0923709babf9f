import { settings } from '@/device/settings';

/** Tells the outside identity provider which app asks. */
const providerClient = {
  client_id: settings.NORVANTA_CLIENT_ID,
  client_secret: settings.NORVANTA_CLIENT_SECRET,
};

/** What has the outside identity provider mail a code. */
export const providerCode = { ...providerClient, connection: 'email', send: 'code' };

/** What has the outside identity provider give tokens for a code. */
export const providerTokens = {
  ...providerClient,
  grant_type: settings.NORVANTA_GRANT_TYPE,
  realm: 'email',
  scope: 'openid profile email offline_access',
};
