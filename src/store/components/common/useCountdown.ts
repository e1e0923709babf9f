import { useEffect, useState } from 'react';

import { since } from '@/device/clock';
import { useIsSeen } from '@/framework/navigation/useIsSeen';

/** Counts seconds down while its screen can be seen. It goes by the clock, since a phone that sleeps doesn't tick. */
export function useCountdown(
  seconds: number,
): [secondsLeft: number, restart: (from?: number) => void] {
  const isSeen = useIsSeen();
  const [secondsLeft, setSecondsLeft] = useState(seconds);
  const [start, setStart] = useState(() => ({ from: seconds, at: Date.now() }));
  const isOver = secondsLeft <= 0;
  useEffect(() => {
    if (!isSeen || isOver) return undefined;
    const { from, at } = start;
    const tick = () => setSecondsLeft(Math.max(Math.round(from - since(at) / 1000), 0));
    tick();
    const timer = setInterval(tick, 1000);
    return () => clearInterval(timer);
  }, [start, isSeen, isOver]);

  function restart(from = seconds) {
    setSecondsLeft(from);
    setStart({ from, at: Date.now() });
  }
  return [secondsLeft, restart];
}
