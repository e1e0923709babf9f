import { useCommons } from '@/framework/commerce/useCommons';
import { useDeepLinkHandler } from '@/framework/links/useDeepLinkHandler';

import { useFirebaseDeepLink } from '../PushMessages/useFirebaseDeepLink';
import { ExpressLinks } from '../StoreSwitch/ExpressLinks';

/** Follows whatever has called the customer from outside the app: a link or a push message. */
export function Arrivals() {
  // Not on the splash, which is about to lead to another screen.
  return useCommons().Navigation.route()?.name === 'splash' ? null : <Followed />;
}

function Followed() {
  const { getRouteFirebaseDeepLink, cover } = useFirebaseDeepLink();
  useDeepLinkHandler({ getRouteFirebaseDeepLink });
  return (
    <>
      {cover}
      <ExpressLinks />
    </>
  );
}
