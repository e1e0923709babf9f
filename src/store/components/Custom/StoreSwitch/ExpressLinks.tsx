import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { linkTo } from '@/framework/navigation/linkTo';
import { useExpressLink } from '@/state/links/expressLinks';

import { useStoreSwitch } from './useStoreSwitch';

/** Takes a customer whom a link has called into the express store there, if they can and want to. */
export function ExpressLinks() {
  const { enterStore, cover } = useStoreSwitch();
  const { path } = useExpressLink();
  const isFocused = useIsFocused();
  const open = useEffectEvent((link: string) => {
    // Another link may have come meanwhile.
    if (isFocused) linkTo(link, { replace: true });
  });
  const follow = useEffectEvent((link: string) => {
    useExpressLink.setState({ path: undefined });
    enterStore(true, () => open(link));
  });

  useEffect(() => {
    if (path && isFocused) follow(path);
  }, [path, isFocused]);

  return cover;
}
