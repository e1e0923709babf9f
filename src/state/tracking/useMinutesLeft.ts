import { useSyncExternalStore } from 'react';

import { calculateTimeRemaining } from './promise';

/** The minutes within which an order that was begun at this time is promised, by the phone's clock. */
export const useMinutesLeft = (start: string): number =>
  useSyncExternalStore(eachMinute, () => calculateTimeRemaining(start));

function eachMinute(redraw: () => void): () => void {
  const timer = setInterval(redraw, 60_000);
  return () => clearInterval(timer);
}
