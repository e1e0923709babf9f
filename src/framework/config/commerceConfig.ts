import { settings } from '@/device/settings';

export interface CommerceVariables {
  /** Base URL of the commerce account, without a trailing slash. */
  domain: string;
  'X-VTEX-API-AppKey'?: string;
  'X-VTEX-API-AppToken'?: string;
  /** The key to the auctions of sponsored products. */
  auctionKey?: string;
  locale?: string;
}

export interface CommerceConfig {
  variables: CommerceVariables;
}

export const commerceConfig: CommerceConfig = {
  variables: {
    domain: settings.NORVANTA_DOMAIN,
    'X-VTEX-API-AppKey': settings.NORVANTA_API_APP_KEY,
    'X-VTEX-API-AppToken': settings.NORVANTA_API_APP_TOKEN,
    auctionKey: settings.NORVANTA_AUCTION_KEY,
  },
};
