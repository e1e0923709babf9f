import { useId, useLayoutEffect } from 'react';
import { create } from 'zustand';

import { systemName } from '../platform';

interface Place {
  id: string;
}

interface Windows {
  /** Those that open whatever else is there. */
  wanted: Place[];
  /** Those that are open until one of the others is wanted. */
  yielding: Place[];
}

const useWindows = create<Windows>(() => ({ wanted: [], yielding: [] }));

/**
 * Whether a modal that is wanted can open. One that makes way does so only while nothing else is wanted: an iPhone
 * would never open the second, and elsewhere it would lie over what the customer is busy with. Of several that make
 * way the first one stays.
 */
export function useWay(isWanted: boolean, makesWay = false): boolean {
  const id = useId();
  const isFree = useWindows(
    ({ wanted, yielding: [first] }) =>
      (!first || first.id === id) && (!makesWay || wanted.length === 0),
  );
  const isOpen = isWanted && isFree;
  const kind = makesWay ? 'yielding' : 'wanted';
  const counts = makesWay ? isOpen : isWanted;

  useLayoutEffect(() => {
    if (!counts) return undefined;
    const place = { id };
    useWindows.setState((windows) => ({ [kind]: [...windows[kind], place] }));
    const leave = () =>
      useWindows.setState((windows) => ({
        [kind]: windows[kind].filter((each) => each !== place),
      }));
    // An iPhone opens nothing while it still closes something.
    return () => void (systemName === 'ios' ? setTimeout(leave, 400) : leave());
  }, [counts, kind, id]);
  return isOpen;
}
