import { useEffect, useEffectEvent, useState } from 'react';

import { useIsExpress } from '@/state/store/useIsExpress';

import { useStoreSwitch } from './useStoreSwitch';

/** Has buttons of the main store open something in the express store, once the customer is there. */
export function useWayToExpress(open: () => void) {
  const isExpress = useIsExpress();
  const [isTaken, setIsTaken] = useState(false);
  return {
    /**
     * Whether the button is drawn. The express store doesn't need it, but one that was pressed stays until the change
     * of stores has ended.
     */
    isOffered: !isExpress || isTaken,
    take: () => setIsTaken(true),
    /** What is to be drawn beside the button. */
    cover: isTaken ? <Crossing open={open} onEnd={() => setIsTaken(false)} /> : null,
  };
}

/** Mounted only from a tap to the end of the change of stores, since lists draw many of these buttons. */
function Crossing({ open, onEnd }: { open: () => void; onEnd: () => void }) {
  const { enterStore, cover } = useStoreSwitch();
  const cross = useEffectEvent(() => enterStore(true, open).finally(onEnd));
  useEffect(() => void cross(), []);
  return cover;
}
