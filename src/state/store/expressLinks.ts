import { create } from 'zustand';

import { navigation } from '@/framework/navigation/linkTo';

import { activeHome, isExpressActive } from './activeSalesChannel';

/** The link into the express store that a customer has followed who has still to enter it. */
export const useExpressLink = create<{ path?: string }>(() => ({}));

/**
 * Links can name a screen of the express store while the customer is in the main one: in a campaign, on a web page,
 * in a browser's bookmark. They get to see the same of the main store, and from there they are taken over. To its home
 * nobody is led away from what they may be paying or filling in: they are asked where they are.
 */
export function placeInStore(path: string): string | undefined {
  const [isExpress, place = ''] = /^\/?vrumo(?:[/?](.*))?$/.exec(path) ?? [];
  if (isExpress === undefined || isExpressActive()) {
    // Who has followed another link since wants to be there.
    if (useExpressLink.getState().path) useExpressLink.setState({ path: undefined });
    // The main store's home would only lead back to the express store's, to a second one.
    return /^\/?home\/?(\?|$)/.test(path) ? activeHome() : path;
  }
  useExpressLink.setState({ path });
  if (place.startsWith('plp-search')) return `/${place}`;
  const isAmidst = navigation.isReady() && navigation.getRootState()!.routes.length > 1;
  return isAmidst ? undefined : '/home';
}
