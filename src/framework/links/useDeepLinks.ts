import { useEffect, useState } from 'react';

import { useLinkTo } from '../navigation/useLinkTo';
import { handleRouteRedirect } from './handleRouteRedirect';
import { isShortLink, parseDeepLink, type DeepLinkParams } from './parseDeepLink';
import { useUrlSources } from './useUrlSources';

/** Opens what links name, for screens that come before the home. */
export function useDeepLinks(enabled: boolean): void {
  const linkTo = useLinkTo();
  const [params, setParams] = useState<DeepLinkParams>([]);
  const [firstPass, setFirstPass] = useState(true);
  const [arrived, setArrived] = useState(false);

  useUrlSources((url) => {
    if (!url || isShortLink(url)) return;
    setParams(parseDeepLink(url));
    setFirstPass(true);
    setArrived(true);
  });

  useEffect(() => {
    if (!(enabled && firstPass) && !arrived) return;
    handleRouteRedirect(params, linkTo);
    setFirstPass(false);
    setArrived(false);
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [enabled, firstPass, arrived]);
}
