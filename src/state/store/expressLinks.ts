import { create } from 'zustand';

import { activeHome, isExpressActive } from './activeSalesChannel';

/** The link into the express store that a customer has followed who has still to enter it. */
export const useExpressLink = create<{ path?: string }>(() => ({}));

/**
 * Links can name a screen of the express store while the customer is in the main one: in a campaign, on a web page,
 * in a browser's bookmark. They get to see the same of the main store, and from there they are taken over.
 */
export function placeInStore(path: string): string {
  const [isExpress, place = ''] = /^\/?vrumo(?:[/?](.*))?$/.exec(path) ?? [];
  if (isExpress === undefined || isExpressActive()) {
    // Who has followed another link since wants to be there.
    if (useExpressLink.getState().path) useExpressLink.setState({ path: undefined });
    // The main store's home would only lead back to the express store's, to a second one.
    return /^\/?home\/?(\?|$)/.test(path) ? activeHome() : path;
  }
  useExpressLink.setState({ path });
  return place.startsWith('plp-search') ? `/${place}` : '/home';
}
