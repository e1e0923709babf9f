import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { watchValue } from '@/device/watchValue';
import { linkTo } from '@/framework/navigation/linkTo';
import { chosenAddress } from '@/state/address/chosenAddress';
import { useExpressLink } from '@/state/links/expressLinks';

import { useStoreSwitch } from './useStoreSwitch';

const watchAddress = () => watchValue(() => chosenAddress()?.geoCoordinates);

/** Takes a customer whom a link has called into the express store there, if they can and want to. */
export function ExpressLinks() {
  const { enterStore, cover } = useStoreSwitch();
  const { path } = useExpressLink();
  const isFocused = useIsFocused();
  /** The link whose customer has gone to choose an address for it. Who comes back without one doesn't follow it. */
  const waiting = useRef<{ link: string; hasChosen: () => boolean }>(undefined);
  const open = useEffectEvent((link: string) => {
    // Another link may have come meanwhile.
    if (isFocused) linkTo(link, { replace: true });
  });
  const follow = useEffectEvent((link: string) => {
    useExpressLink.setState({ path: undefined });
    const wait = () => {
      waiting.current = { link, hasChosen: watchAddress() };
    };
    enterStore(true, () => open(link), wait);
  });

  useEffect(() => {
    if (!isFocused) return;
    const { link, hasChosen } = waiting.current ?? {};
    waiting.current = undefined;
    const wanted = path ?? (hasChosen?.() ? link : undefined);
    if (wanted) follow(wanted);
  }, [path, isFocused]);

  return cover;
}
