import { useEffect, useState } from 'react';

import { useIsSeen } from '@/framework/navigation/useIsSeen';

const endAfter = (seconds: number) => Date.now() + seconds * 1000;

/** Counts seconds down while its screen can be seen. It goes by the clock, since a phone that sleeps doesn't tick. */
export function useCountdown(
  seconds: number,
): [secondsLeft: number, restart: (from?: number) => void] {
  const isSeen = useIsSeen();
  const [secondsLeft, setSecondsLeft] = useState(seconds);
  const [end, setEnd] = useState(() => endAfter(seconds));
  const isOver = secondsLeft <= 0;
  useEffect(() => {
    if (!isSeen || isOver) return undefined;
    const tick = () => setSecondsLeft(Math.max(Math.round((end - Date.now()) / 1000), 0));
    tick();
    const timer = setInterval(tick, 1000);
    return () => clearInterval(timer);
  }, [end, isSeen, isOver]);

  function restart(from = seconds) {
    setSecondsLeft(from);
    setEnd(endAfter(from));
  }
  return [secondsLeft, restart];
}
