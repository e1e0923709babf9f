import { useLinkTo } from '../navigation/useLinkTo';
import { handleRouteRedirect } from './handleRouteRedirect';
import { parseDeepLink } from './parseDeepLink';
import { useUrlSources } from './useUrlSources';

/** Opens what links name, for screens that come before the home. */
export function useDeepLinks(): void {
  const linkTo = useLinkTo();
  useUrlSources((url) => handleRouteRedirect(parseDeepLink(url), linkTo));
}
