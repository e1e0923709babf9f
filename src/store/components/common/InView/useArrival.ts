import { use, useEffect, useState } from 'react';

import { useIsSeen } from '@/framework/navigation/useIsSeen';

import { TouchContext } from './Touch';

/**
 * Whether a part of a page that appears by itself may be shown. It would push away what a thumb is about to press: once
 * the page was touched, it waits until the customer comes back to the page.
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
