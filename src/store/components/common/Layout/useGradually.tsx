import { type ReactNode, startTransition, useEffect, useState } from 'react';

import { FirstScreen } from '../InView/WhenNear';

/** How many children come at once: about what a phone shows at first. */
const atOnce = 6;
const step = 4;
/** How long the others wait: by then what the first ones load is there, also on a slow phone. */
const firstPause = 1000;
const pause = 300;

/**
 * The first children at once, and soon the others: a long page doesn't hold up what people see of it
 * first.
 */
export function useGradually(children: ReactNode[]): ReactNode {
  const [count, setCount] = useState(atOnce);
  const isWhole = count >= children.length;

  useEffect(() => {
    if (isWhole) return;
    const timer = setTimeout(
      () => startTransition(() => setCount(count + step)),
      count === atOnce ? firstPause : pause,
    );
    return () => clearTimeout(timer);
  }, [count, isWhole]);

  return (
    <>
      <FirstScreen value={true}>{children.slice(0, atOnce)}</FirstScreen>
      {children.slice(atOnce, count)}
    </>
  );
}
