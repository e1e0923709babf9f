import { useId, useLayoutEffect } from 'react';
import { create } from 'zustand';

import { systemName } from '../platform';

interface Place {
  id: string;
}

/** In the order in which they came. */
interface Windows {
  /** Those that open whatever else is there. */
  wanted: Place[];
  /** Those that open only while none of the others is wanted. */
  patient: Place[];
  /** The one of these that is open. */
  yielding: Place[];
}

const useWindows = create<Windows>(() => ({ wanted: [], patient: [], yielding: [] }));

/**
 * Whether a modal that is wanted can open. One that makes way does so only while nothing else is wanted: an iPhone
 * would never open the second, and elsewhere it would lie over what the customer is busy with. Of several that make
 * way the first one stays, and comes back.
 */
export function useWay(isWanted: boolean, makesWay = false): boolean {
  const id = useId();
  const isFree = useWindows(({ wanted, patient, yielding }) => {
    if (yielding.some((place) => place.id !== id)) return false;
    return !makesWay || (wanted.length === 0 && patient[0]?.id === id);
  });
  const isOpen = isWanted && isFree;
  usePlace(makesWay ? 'patient' : 'wanted', id, isWanted);
  usePlace('yielding', id, makesWay && isOpen);
  return isOpen;
}

function usePlace(kind: keyof Windows, id: string, isTaken: boolean): void {
  useLayoutEffect(() => {
    if (!isTaken) return undefined;
    const place = { id };
    useWindows.setState((windows) => ({ [kind]: [...windows[kind], place] }));
    const leave = () =>
      useWindows.setState((windows) => ({
        [kind]: windows[kind].filter((each) => each !== place),
      }));
    // An iPhone opens nothing while it still closes something.
    const isClosing = systemName === 'ios' && kind !== 'patient';
    return () => void (isClosing ? setTimeout(leave, 400) : leave());
  }, [isTaken, kind, id]);
}
