import { useLayoutEffect } from 'react';
import { create } from 'zustand';

import { systemName } from '../platform';

/** How many are wanted, and how many are open that make way for them. */
const useWindows = create(() => ({ wanted: 0, yielding: 0 }));

/**
 * Whether a modal that is wanted can open. One that makes way does so only while nothing else is wanted: an iPhone
 * would never open the second, and elsewhere it would lie over what the customer is busy with.
 */
export function useWay(isWanted: boolean, makesWay = false): boolean {
  const isFree = useWindows((windows) => windows[makesWay ? 'wanted' : 'yielding'] === 0);
  const isOpen = isWanted && isFree;
  const kind = makesWay ? 'yielding' : 'wanted';
  const counts = makesWay ? isOpen : isWanted;

  useLayoutEffect(() => {
    if (!counts) return undefined;
    add(kind, 1);
    return () => {
      // An iPhone opens nothing while it still closes something.
      if (systemName === 'ios') setTimeout(add, 400, kind, -1);
      else add(kind, -1);
    };
  }, [counts, kind]);
  return isOpen;
}

const add = (kind: 'wanted' | 'yielding', number: number) =>
  useWindows.setState((windows) => ({ [kind]: windows[kind] + number }));
