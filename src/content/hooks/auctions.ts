import { settings } from '@/device/settings';

import { template } from './template';

/** The first places of product lists are auctioned among advertisers, who pay for looks and taps. */
const auctionService = <const Name extends string>(name: Name, path: string, requires: string[]) =>
  template({
    name,
    fetchOptions: { url: `${settings.NORVANTA_AUCTION_HOST}/${path}`, method: 'POST' },
    headerOptions: {
      Accept: 'application/json',
      'Content-Type': 'application/json',
      Authorization: 'Bearer {auctionKey}',
    },
    // It doesn't get the customer's session, even where it shares the store's origin.
    withCookies: false,
    requires,
    exec: [{ name }],
  });

export const useCategoryOrSearchAuction = auctionService('useCategoryOrSearchAuction', 'auctions', [
  'results',
]);
export const useSendAuctionEventsImpressions = auctionService(
  'useSendAuctionEventsImpressions',
  'events',
  [],
);
export const useSendAuctionEventsClicks = auctionService(
  'useSendAuctionEventsClicks',
  'events',
  [],
);
export const useSendAuctionEventsPurchases = auctionService(
  'useSendAuctionEventsPurchases',
  'events',
  [],
);
