import { useEffectEvent, useLayoutEffect, useRef } from 'react';

/**
 * Does something before the screen is painted: once, or once for each thing that it is about. A layout effect would do
 * it again whenever other screens no longer cover this one.
 */
export function useBeforePaint(act: () => void, about: string | number = ''): void {
  const actNow = useEffectEvent(act);
  const done = useRef<string | number>(undefined);
  useLayoutEffect(() => {
    if (done.current === about) return;
    done.current = about;
    actNow();
  }, [about]);
}
