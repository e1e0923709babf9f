import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { linkTo } from '@/framework/navigation/linkTo';
import { useExpressLink } from '@/state/links/expressLinks';
import { watchForChoice } from '@/state/store/admitToExpress';

import { useStoreSwitch } from './useStoreSwitch';

/** Takes a customer whom a link has called into the express store there, if they can and want to. */
export function ExpressLinks() {
  const { enterStore, cover } = useStoreSwitch();
  const { path } = useExpressLink();
  const isFocused = useIsFocused();
  /** The last link, and whether its customer went to choose an address for it: they were told that it takes one. */
  const last = useRef<{ link: string; hasChosen: () => boolean }>(undefined);
  const open = useEffectEvent((link: string) => {
    last.current = undefined;
    // Another link may have come meanwhile.
    if (isFocused) linkTo(link, { replace: true });
  });
  const follow = useEffectEvent((link: string) => {
    useExpressLink.setState({ path: undefined });
    last.current = { link, hasChosen: watchForChoice() };
    enterStore(true, () => open(link));
  });

  useEffect(() => {
    const wanted = path ?? (last.current?.hasChosen() ? last.current.link : undefined);
    if (wanted && isFocused) follow(wanted);
  }, [path, isFocused]);

  return cover;
}
