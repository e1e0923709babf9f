import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';

import { linkTo } from './linkTo';

/**
 * What the screen before has handed over. Anybody can write an address, so a screen that was opened by one, or that a
 * browser has loaded anew, gets nothing and leads on to `elsewhere`.
 */
export function useHandedOver<Params extends object>(elsewhere: string): Params | undefined {
  const { path, params } = useRoute();
  const given = path === undefined ? params : undefined;
  const isMissing = given === undefined;
  useEffect(() => {
    if (isMissing) linkTo(elsewhere, { replace: true });
  }, [isMissing, elsewhere]);
  return given as Params | undefined;
}
