import { use, useEffect, useState } from 'react';

import { useIsSeen } from '@/framework/navigation/useIsSeen';

import { TouchContext } from './Touch';

/**
 * Whether what has come by itself takes its place on a page. It would push away what a thumb is about to press: once
 * the page was touched, it waits until the customer comes back to it.
 */
export function useArrival(hasCome: boolean): boolean {
  const touch = use(TouchContext);
  const isSeen = useIsSeen();
  const [isTouched, setTouched] = useState(false);
  const [hasJoined, setJoined] = useState(hasCome);
  useEffect(() => touch.watch(() => setTouched(true)), [touch]);

  if (isTouched && !isSeen) setTouched(false);
  const isHeldBack = hasCome && isTouched;
  if (hasJoined !== hasCome && !isHeldBack) setJoined(hasCome);
  return hasJoined;
}
