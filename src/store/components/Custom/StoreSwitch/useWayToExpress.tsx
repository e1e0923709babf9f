import { useEffect, useEffectEvent, useState } from 'react';

import { useIsExpress } from '@/state/store/useIsExpress';

import { useStoreSwitch } from './useStoreSwitch';

/** Has buttons of the main store open something in the express store, once the customer is there. */
export function useWayToExpress(open: () => void) {
  const isExpress = useIsExpress();
  const [isTaken, setIsTaken] = useState(false);
  return {
    /**
     * Whether the button is there. Whoever is in that store already needs no way there; one that is taken stays until
     * its end.
     */
    isOffered: !isExpress || isTaken,
    take: () => setIsTaken(true),
    /** What is to be drawn beside the button. */
    cover: isTaken ? <Crossing open={open} onEnd={() => setIsTaken(false)} /> : null,
  };
}

/** Lists draw many buttons: what a change of stores takes exists only from a tap to its end. */
function Crossing({ open, onEnd }: { open: () => void; onEnd: () => void }) {
  const { enterStore, cover } = useStoreSwitch();
  const cross = useEffectEvent(() => enterStore(true, open).finally(onEnd));
  useEffect(() => void cross(), []);
  return cover;
}
