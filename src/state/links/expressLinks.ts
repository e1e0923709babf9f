import { create } from 'zustand';

import { navigation } from '@/framework/navigation/linkTo';

import { expressHome, isExpressActive } from '../store/activeSalesChannel';

/** The link into the express store that a customer has followed who has still to enter it. */
export const useExpressLink = create<{ path?: string }>(() => ({}));

/** What the express store has a tab of its own for. There the main store's would only lead back to a second home. */
const mainTabs = /^\/?home(?=\/?(\?|$)|\/(categories|lists|my-profile)\b)/;

/**
 * The path that a link opens. A link, as in a campaign or a bookmark, can name a screen of the express store while the
 * customer is in the main one. Then the same list of the main store opens, or its home, and `ExpressLinks` takes them
 * over from there. The home doesn't open over other screens, where they may be paying or filling something in.
 */
export function placeInStore(path: string): string | undefined {
  const [isExpress, place = ''] = /^\/?vrumo(?:[/?](.*))?$/.exec(path) ?? [];
  if (isExpress === undefined || isExpressActive()) {
    // Another link that was followed since replaces the earlier one.
    if (useExpressLink.getState().path) useExpressLink.setState({ path: undefined });
    return isExpressActive() ? path.replace(mainTabs, expressHome) : path;
  }
  useExpressLink.setState({ path });
  if (place.startsWith('plp-search')) return `/${place}`;
  const isAmidst = navigation.isReady() && navigation.getRootState()!.routes.length > 1;
  return isAmidst ? undefined : '/home';
}
